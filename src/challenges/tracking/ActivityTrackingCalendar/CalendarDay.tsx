/*
 * Draws one pressable day of a month: its number, a dot if the day has one, and a coloured border
 * if it is today. The parent passes the marking as plain values, and the memo compares these props
 * one by one, so a day whose date, dot, flags and handler stay the same is not drawn again with
 * its month. The dot's type picks both its colour and the words that follow the written-out date
 * in the accessibility label.
 */
import dayjs from 'dayjs';
import { memo } from 'react';
import { Pressable, StyleSheet, View } from 'react-native';

import { useTranslator } from '@/core/hooks/useTranslator';
import { services, type DateText } from '@/challenges/model';
import { baseColors, spacing } from '@/theme';
import { Text } from '@/ui';

/** The kinds of day dots, and what each one means. */
export const DOT_TYPES = Object.freeze({ tracked: 'tracked', pending: 'pending' } as const);
export type DotType = keyof typeof DOT_TYPES;

/**
 * Translation keys, not finished texts: the label puts them through `i18n.t`. As a record over
 * `DotType`, it does not compile until a new kind of dot has its key here.
 */
export const DOT_TEXTS: Record<DotType, string> = {
  tracked: 'activityTracking.dots.tracked',
  pending: 'activityTracking.dots.added',
};

export function Dot({ type }: { type: DotType }) {
  const { grey50, secondary } = baseColors;
  const backgroundColor = type === DOT_TYPES.pending ? secondary : grey50;
  return <View style={[styles.dot, { backgroundColor }]} />;
}

/** A day in the order of the member's language: "Monday, March 2, 2026". */
const describe = (date: DateText): string =>
  services.helper.formatDay(
    date,
    `dddd, ${dayjs.Ls[dayjs.locale()]?.formats?.LL ?? 'MMMM D, YYYY'}`,
  );

interface Props {
  date: DateText;
  dot?: DotType;
  isToday: boolean;
  isFuture: boolean;
  onPress: (date: DateText) => void;
}

export const CalendarDay = memo(function CalendarDay(props: Props) {
  // `date` has to end in a two-digit day, since the number shown is cut from its end: "2026-03-02"
  // gives "02", which `Number` turns into 2.
  const { date, dot, isToday, isFuture, onPress } = props;
  const i18n = useTranslator();
  return (
    <Pressable
      accessibilityRole="button"
      accessibilityLabel={[describe(date), dot && i18n.t(DOT_TEXTS[dot])]
        .filter(Boolean)
        .join(', ')}
      accessibilityState={{ selected: isToday, disabled: isFuture }}
      disabled={isFuture}
      onPress={() => onPress(date)}
      testID={`calendarDay:id/${date}`}
      style={({ pressed }) => [styles.target, pressed && styles.pressed]}
    >
      <View style={[styles.cell, isToday && { borderColor: baseColors.secondary }]}>
        <Text color={isFuture ? baseColors.grey40 : baseColors.black} maxFontSizeMultiplier={1.2}>
          {Number(date.slice(-2))}
        </Text>
        {dot && <Dot type={dot} />}
      </View>
    </Pressable>
  );
});

/**
 * The radius is half of this, which makes the 4 by 4 square a circle.
 */
const DOT = 4;

const styles = StyleSheet.create({
  target: { alignSelf: 'stretch', alignItems: 'center' },
  pressed: { opacity: 0.5 },
  cell: {
    width: 30,
    height: 45,
    alignItems: 'center',
    paddingTop: spacing.s1 - 2,
    gap: 2,
    borderWidth: 2,
    borderColor: 'transparent',
    borderRadius: 8,
  },
  dot: { width: DOT, height: DOT, borderRadius: DOT / 2 },
});
