import { memo } from 'react';
import { Pressable, StyleSheet, View } from 'react-native';

import { withLogic } from '@/core/logic';
import { useTranslator } from '@/core/hooks/useTranslator';
import { baseColors, spacing } from '@/theme';

import { Avatar } from './Avatar';
import { Icon } from './Icon';
import { Text } from './Text';

export interface Inviter {
  image?: string | null;
  name?: string;
  /** The whole line. */
  string?: string;
}

export interface AttendeeItemProps {
  id: number | string;
  title: string;
  description?: string | null;
  imageUrl?: string | null;
  onPress?: (id: number | string) => void;
  /** Stands for members who hid themselves. */
  isPrivate?: boolean;
  shouldShowInvitedBy?: boolean;
  invitedBy?: Inviter | null;
  hasChevron?: boolean;
  isInviter?: boolean;
}

export const WithAttendeeItemBase = withLogic(function useAttendeeItem(_: AttendeeItemProps) {
  return {
    i18n: useTranslator(),
  };
});

/** One person, or one team, in the list of those who belong to something. */
export const AttendeeItem = memo(
  WithAttendeeItemBase(function AttendeeItem(props) {
    const { id, title, description, isPrivate, onPress, invitedBy } = props;
    const canPress = Boolean(onPress) && !isPrivate;
    return (
      <Pressable
        accessibilityRole={canPress ? 'button' : undefined}
        onPress={canPress ? () => onPress?.(id) : undefined}
        style={[styles.row, { borderBottomColor: baseColors.grey80 }]}
      >
        {isPrivate ? (
          <View style={[styles.hidden, { backgroundColor: baseColors.grey80 }]}>
            <Icon name="user" type="light" size={spacing.s4} />
          </View>
        ) : (
          <Avatar size="small" url={props.imageUrl} name={title} disablePress />
        )}
        <View style={styles.texts}>
          <Text size="mdMedium">{title}</Text>
          {description ? (
            <Text size="smRegular" color={baseColors.grey40} style={styles.description}>
              {description}
            </Text>
          ) : null}
          {props.shouldShowInvitedBy && invitedBy ? (
            <View style={styles.inviter}>
              <Avatar
                size="xsmall"
                url={invitedBy.image}
                name={invitedBy.name}
                disablePress
                style={styles.inviterPicture}
              />
              <Text size="smRegular" color={baseColors.grey40} style={styles.inviterText}>
                {invitedBy.string}
              </Text>
            </View>
          ) : null}
        </View>
        {props.hasChevron && (
          <Icon name="chevron-right" size={spacing.s3} color={baseColors.grey40} />
        )}
      </Pressable>
    );
  }),
);

const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    padding: spacing.s3,
    borderBottomWidth: 1,
  },
  // Larger than a picture by its rim, which must not push the texts aside.
  hidden: { padding: spacing.s2, marginHorizontal: -2, borderRadius: spacing.s7 },
  texts: { flex: 1, marginLeft: spacing.s3 },
  description: { paddingRight: spacing.s3, paddingTop: spacing.s0 },
  inviter: { flexDirection: 'row', alignItems: 'center', paddingTop: spacing.s0 },
  inviterPicture: { width: spacing.s3, height: spacing.s3 },
  inviterText: { flexShrink: 1, paddingLeft: spacing.s0 },
});
