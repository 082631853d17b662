/*
 * Draws one notification as a card: a header with icon, title and age, and a pressable body with
 * an optional picture and a message cut to two lines. The hook turns the raw record into title,
 * date and text, with a fallback for each missing field, and the view takes these along with the
 * record itself. A press unfolds the message and then hands the record to the parent's callbacks.
 */
import dayjs from 'dayjs';
import { useRef } from 'react';
import { Pressable, StyleSheet, View } from 'react-native';

import { useTranslator } from '@/core/hooks/useTranslator';
import { withLogic } from '@/core/logic';
import { fromNow } from '@/core/utils/fromNow';
import { parseNotificationMessage } from '@/core/utils/parsers';
import { Platform } from '@/platform/os';
import { appFonts, baseColors, BELL_ICON, cardBorderRadius, isIphoneX, spacing } from '@/theme';
import { Icon, Image, Text, TextSeeMore, type TextSeeMoreHandle } from '@/ui';

import type { NotificationRecord } from '../types';
import { Value } from '../Value';

export const TYPES = { TOAST: 'TOAST' } as const;

export interface PriorityNotificationItemProps {
  info: NotificationRecord;
  /**
   * TOAST adds a top margin on iOS where isIphoneX is false; elsewhere, or when left out, there is
   * none.
   */
  type?: keyof typeof TYPES;
  /**
   * Without it a press does nothing at all: the text stays folded and action is not called either.
   */
  onPress?: (item: NotificationRecord) => void;
  action?: (item: NotificationRecord) => void;
}

const WithPriorityNotificationItemBase = withLogic(function usePriorityNotificationItem({
  info,
}: PriorityNotificationItemProps) {
  const i18n = useTranslator();
  // A record without a message leaves template undefined, and the text is then null.
  const { template, values } = info.notificationMessage ?? {};
  // An empty name falls back to the translated title too, since || passes over '' where ?? would
  // keep it.
  return {
    title: info.notificationName || i18n.t('priorityAdminTitle'),
    date: info.dateTime ? fromNow(dayjs(info.dateTime)) : '',
    text: template ? parseNotificationMessage(template, values, Value).fullText : null,
  };
});

const ICON_SIZE = spacing.s3;
const PICTURE_SIZE = 40;

/** One important update: its title and age, and the message, which a press opens. */
export const PriorityNotificationItem = WithPriorityNotificationItemBase(
  function PriorityNotificationItem({ info, title, date, text, type, onPress, action }) {
    // Filled through onRef below and null until then, hence the optional call in press.
    const message = useRef<TextSeeMoreHandle>(null);
    const press = () => {
      if (!onPress) return;
      // The order matters to the toast: onPress marks the notification as clicked before action
      // takes the card away and opens its target.
      message.current?.toggleSeeMore();
      onPress(info);
      action?.(info);
    };
    return (
      <View
        style={[
          styles.card,
          { borderColor: baseColors.grey80 },
          type === TYPES.TOAST && styles.toast,
        ]}
      >
        <View style={[styles.header, { backgroundColor: baseColors.grey90 }]}>
          {info.notificationIcon ? (
            <Image source={{ uri: info.notificationIcon }} style={styles.icon} />
          ) : (
            <Icon name={BELL_ICON} type="light" size={ICON_SIZE} color={baseColors.grey40} />
          )}
          <Text size="smMedium" numberOfLines={1} style={styles.title}>
            {title}
          </Text>
          <Text size="xsRegular" color={baseColors.grey40}>
            {date}
          </Text>
        </View>
        <Pressable accessibilityRole="button" onPress={press} style={styles.body}>
          {info.imageUrl ? <Image source={{ uri: info.imageUrl }} style={styles.picture} /> : null}
          <TextSeeMore
            style={appFonts.smRegular}
            numberOfLines={2}
            lineHeight={appFonts.smRegular.lineHeight}
            containerStyle={styles.message}
            onRef={(handle) => {
              message.current = handle;
            }}
          >
            {text}
          </TextSeeMore>
        </Pressable>
      </View>
    );
  },
);

/**
 * The hidden overflow keeps the header's grey background inside the card's rounded corners.
 */
const styles = StyleSheet.create({
  card: { borderWidth: 1, borderRadius: cardBorderRadius, overflow: 'hidden' },
  toast: { marginTop: Platform.OS === 'ios' && !isIphoneX ? spacing.s4 : 0 },
  header: {
    height: spacing.s9,
    flexDirection: 'row',
    alignItems: 'center',
    gap: spacing.s1,
    paddingHorizontal: spacing.s3,
  },
  icon: { width: ICON_SIZE, height: ICON_SIZE },
  title: { flex: 1 },
  body: { flexDirection: 'row', gap: spacing.s2, padding: spacing.s3 },
  picture: { width: PICTURE_SIZE, height: PICTURE_SIZE, borderRadius: PICTURE_SIZE / 2 },
  message: { flex: 1 },
});
