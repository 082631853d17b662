import { memo } from 'react';
import { StyleSheet, View } from 'react-native';

import { PARTICIPANTS_NUMBER_AVATARS } from '@/core/constants';
import { useTranslator } from '@/core/hooks/useTranslator';
import { baseColors, IS_SMALL_SCREEN, spacing } from '@/theme';

import { AvatarList, type AvatarListMember } from './AvatarList';
import { Text } from './Text';

/** Five pictures would leave a small screen no room for the count beside them. */
const MOST_AVATARS = IS_SMALL_SCREEN ? 3 : PARTICIPANTS_NUMBER_AVATARS;

export interface ExploreItemMembersProps {
  members?: AvatarListMember[];
  /** The full count, where the members are a sample. */
  numParticipants?: number | string;
  isEvent?: boolean;
  isChallenge?: boolean;
  isCommunity?: boolean;
  whiteText?: boolean;
  noTopMargin?: boolean;
}

/** Who takes part, on an explore card. */
export const ExploreItemMembers = memo(function ExploreItemMembers(props: ExploreItemMembersProps) {
  const { members = [], numParticipants, isEvent, isCommunity, whiteText } = props;
  const i18n = useTranslator();
  const num = numParticipants ?? members.length;
  if (!members.length && !Number(num)) return null;
  const participants = Number(num) === 1 ? 'oneParticipant' : 'numberOfParticipants';
  const text = isCommunity
    ? i18n.t('communityMembers', { numberOfMembers: num })
    : i18n.t(isEvent ? 'numberOfAttendees' : participants, { num });
  return (
    <View style={!props.noTopMargin && styles.spaced}>
      <AvatarList
        members={members.slice(0, MOST_AVATARS)}
        sizeAvatar="xmsmall"
        membersAvatarStyle={[styles.avatar, { borderColor: baseColors.white }]}
        supplementaryComponent={
          <Text
            size="smRegular"
            numberOfLines={1}
            color={whiteText ? baseColors.white : baseColors.grey40}
            style={members.length > 0 && styles.count}
          >
            {text}
          </Text>
        }
      />
    </View>
  );
});

const styles = StyleSheet.create({
  spaced: { marginTop: spacing.s1 },
  avatar: { marginLeft: -6, borderWidth: 1 },
  count: { marginLeft: spacing.s1 },
});
