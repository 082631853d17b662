/*
 * Draws one day of the calendar as a pressable checkbox, with a dot below when something was
 * tracked. Whether it can be pressed follows from the date and from how many days are chosen,
 * while the dimming of the other days runs on the shared animated ink. Because the component is
 * memoized, a change of the choice redraws just the days whose props have changed.
 */
import { memo } from 'react';
import { Animated, Pressable, StyleSheet, View } from 'react-native';

import { DATE_FORMATS } from '@/core/constants';
import { services, type DateText } from '@/challenges/model';
import { baseColors, spacing } from '@/theme';
import { Text } from '@/ui';

import { IS_SCREEN_SMALL } from '../screenSize';

/**
 * Used under a day and again in the sheet's legend, so both look the same.
 */
export const TrackedDot = () => (
  <View style={[styles.dot, { backgroundColor: baseColors.primary }]} />
);

interface Props {
  date: DateText;
  isSelected: boolean;
  isTracked: boolean;
  isToday: boolean;
  isFuture: boolean;
  /** No further day can be chosen. */
  isFull: boolean;
  /** From 1 to FADED as the last day is chosen. */
  ink: Animated.AnimatedInterpolation<number>;
  /**
   * Takes the date, so one function can serve all days and its identity doesn't defeat the memo.
   */
  onPress: (date: DateText) => void;
}

/** What is left of the dark grey of a day that can't be pressed. */
export const FADED = 0.45;

/** One day of the calendar. */
export const Day = memo(function Day(props: Props) {
  const { date, isSelected, isTracked, isToday, isFuture, isFull, ink, onPress } = props;
  // With the most days chosen, a chosen day can still be pressed, as that is how the member gives
  // one up; the unchosen ones are off.
  const isOff = isFuture || (isFull && !isSelected);
  // The last two characters are read as a number, which drops a leading zero: a date ending in 05
  // shows 5.
  const number = (
    <Text
      size={isToday ? 'mdBold' : 'mdRegular'}
      color={isToday ? baseColors.white : baseColors.grey20}
      maxFontSizeMultiplier={1.2}
    >
      {Number(date.slice(-2))}
    </Text>
  );
  // Today's badge drops to half opacity when off, without animation. Other days take FADED if they
  // are in the future, 1 if chosen, and otherwise the ink, which moves without a new render.
  return (
    <Pressable
      accessibilityRole="checkbox"
      accessibilityLabel={services.helper.formatDay(date, DATE_FORMATS.monthFullDayShort)}
      accessibilityState={{ disabled: isOff }}
      aria-checked={isSelected}
      disabled={isOff}
      onPress={() => onPress(date)}
      testID={`day/${date}`}
      style={({ pressed }) => [
        styles.cell,
        isSelected && { backgroundColor: baseColors.contextLightest },
        pressed && styles.pressed,
      ]}
    >
      {isToday ? (
        <View
          style={[styles.badge, { backgroundColor: baseColors.secondary }, isOff && styles.half]}
        >
          {number}
        </View>
      ) : (
        <Animated.View
          style={[styles.number, { opacity: isFuture ? FADED : isSelected ? 1 : ink }]}
        >
          {number}
        </Animated.View>
      )}
      {isTracked && <TrackedDot />}
    </Pressable>
  );
});

const DOT = 5;
/**
 * The badge and the plain number share this height, so the dot below them stands level in every
 * cell.
 */
const BADGE = 28;
/**
 * The full height of a row: the cell itself is 2 less and has a margin of 1 above and below.
 */
const CELL = IS_SCREEN_SMALL ? spacing.s9 : spacing.s10;

const styles = StyleSheet.create({
  cell: {
    width: IS_SCREEN_SMALL ? spacing.s8 : spacing.s9,
    height: CELL - 2,
    marginVertical: 1,
    alignItems: 'center',
    paddingTop: IS_SCREEN_SMALL ? 2 : 6,
    borderRadius: spacing.s1,
  },
  pressed: { opacity: 0.6 },
  badge: {
    minWidth: BADGE,
    height: BADGE,
    borderRadius: BADGE / 2,
    alignItems: 'center',
    justifyContent: 'center',
  },
  half: { opacity: 0.5 },
  number: { height: BADGE, justifyContent: 'center' },
  dot: { width: DOT, height: DOT, borderRadius: DOT / 2 },
});
