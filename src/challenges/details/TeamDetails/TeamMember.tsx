import { StyleSheet } from 'react-native';

import type { AppNavigation } from '@/core/navigationRef';
import { baseColors } from '@/theme';
import { Avatar, ListItem, Text } from '@/ui';

import type { MemberRow } from './useMemberRows';

const FORMER: number = require('../../../../assets/pictures/former-member.png');

interface Props {
  member: MemberRow;
  navigation: AppNavigation;
}

/** Somebody who is in the team, or was. */
export function TeamMember({ member, navigation }: Props) {
  const { id, title, subtitle, name, picture, score, isViewer, isFormer } = member;
  const size = isViewer ? 'mdBold' : 'mdRegular';
  return (
    <ListItem
      leftIcon={
        <Avatar
          size="small"
          url={picture}
          name={name}
          id={id}
          navigation={navigation}
          defaultImage={isFormer ? FORMER : undefined}
          disablePress={isFormer}
        />
      }
      title={
        <Text
          size={size}
          numberOfLines={1}
          color={isFormer ? baseColors.grey50 : undefined}
          style={[styles.title, isFormer && styles.former]}
        >
          {title}
        </Text>
      }
      subtitle={subtitle}
      subtitleNumberOfLines={1}
      rightElement={
        score === undefined ? undefined : (
          <Text size={size} color={isFormer ? baseColors.grey50 : undefined}>
            {score}
          </Text>
        )
      }
      hideChevron
      containerStyle={styles.row}
    />
  );
}

const styles = StyleSheet.create({
  row: { paddingHorizontal: 0 },
  title: { flexShrink: 1 },
  former: { fontStyle: 'italic' },
});
