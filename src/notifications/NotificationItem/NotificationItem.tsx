import { memo } from 'react';
import { Pressable, StyleSheet, View } from 'react-native';

import { baseColors, commonPadding, spacing, windowSize } from '@/theme';
import { Avatar, Icon, Image, Swipeout, Text } from '@/ui';

import { WithNotificationItemBase } from './useNotificationItem';

const IMAGE_SIZE = 50;
const BUTTON_WIDTH = windowSize.width / 4;

/** One notification: who or what, the message, its age, and a dot until it has been opened. */
export const NotificationItem = memo(
  WithNotificationItemBase(function NotificationItem(props) {
    const { i18n, info, clicked, notificationImage, hasBorderRadius, onNotificationPress } = props;
    const shape = [
      styles.picture,
      hasBorderRadius && [styles.outlined, { borderColor: baseColors.grey80 }],
      notificationImage && !hasBorderRadius && styles.whole,
    ];
    const readButton = (
      <View style={styles.read}>
        <Icon name="check" type="light" size={24} color={baseColors.white} />
        <Text size="smMedium" color={baseColors.white} numberOfLines={1}>
          {i18n.t('swipeReadNotification')}
        </Text>
      </View>
    );
    return (
      <Swipeout
        autoClose
        close
        disabled={clicked}
        backgroundColor={baseColors.white}
        buttonWidth={BUTTON_WIDTH}
        left={[{ component: readButton, backgroundColor: baseColors.secondary }]}
        onOpen={(_section, _row, side) => side && onNotificationPress()}
      >
        <Pressable
          accessibilityRole="button"
          testID={`notifications:id/${info.notificationId}`}
          onPress={onNotificationPress}
          style={({ pressed }) => [
            styles.row,
            { backgroundColor: baseColors.white },
            pressed && styles.pressed,
          ]}
        >
          {props.isImageSvg ? (
            <Image source={{ uri: notificationImage }} contentFit="contain" style={shape} />
          ) : (
            <Avatar
              url={notificationImage}
              name={props.notificationUserName}
              disablePress
              style={shape}
            />
          )}
          <View style={styles.texts}>
            {props.text && (
              <Text size="smRegular" color={clicked ? baseColors.grey40 : baseColors.grey20}>
                {props.text}
              </Text>
            )}
            <Text size="xsRegular" color={baseColors.grey40}>
              {props.getFormattedDate(info.dateTime)}
            </Text>
          </View>
          <View
            testID={clicked ? undefined : 'notifications:id/new'}
            style={[styles.dot, !clicked && { backgroundColor: baseColors.context }]}
          />
        </Pressable>
      </Swipeout>
    );
  }),
);

const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: spacing.s2,
    paddingHorizontal: commonPadding,
    paddingVertical: spacing.s2,
  },
  pressed: { opacity: 0.3 },
  picture: { width: IMAGE_SIZE, height: IMAGE_SIZE, borderRadius: IMAGE_SIZE / 2 },
  outlined: { borderWidth: 0.5 },
  whole: { borderRadius: 0, backgroundColor: 'transparent' },
  texts: { flex: 1, gap: spacing.s0 },
  dot: { width: spacing.s2, height: spacing.s2, borderRadius: spacing.s2 / 2 },
  read: { alignItems: 'center', gap: spacing.s0 },
});
