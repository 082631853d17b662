import { StyleSheet, View } from 'react-native';

import { baseColors, spacing } from '@/theme';

import { AvatarList, type AvatarListProps } from './AvatarList';
import { Text } from './Text';

interface Props extends Pick<AvatarListProps, 'members' | 'sizeAvatar' | 'onPress'> {
  /** How many they are. */
  text: string;
  invitedByText?: string;
}

/** Who belongs to an event or a community, and who has invited the member to it. */
export const MembersStrip = ({ text, invitedByText, ...list }: Props) => (
  <AvatarList
    {...list}
    membersAvatarStyle={[styles.avatar, { borderColor: baseColors.white }]}
    supplementaryComponent={
      <View style={styles.texts}>
        <Text size="smRegular">{text}</Text>
        {invitedByText ? (
          <Text size="smRegular" color={baseColors.grey40}>
            {invitedByText}
          </Text>
        ) : null}
      </View>
    }
  />
);

const styles = StyleSheet.create({
  avatar: { marginLeft: -spacing.s1, borderWidth: 1 },
  texts: { marginLeft: spacing.s2 },
});
