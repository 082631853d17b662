/*
 * Lays the months out in a carousel and lays the two arrows over it. Each page draws its days
 * through renderDay, which turns the hook's lists and dates into plain flags for a single day.
 * Presses go back to the hook, as does the index of the month snapped to, from which the hook
 * decides which arrow is hidden.
 */
import { useCallback, useRef } from 'react';
import { StyleSheet, View, type Animated } from 'react-native';

import type { ViewProps } from '@/core/logic';
import { useTranslator } from '@/core/hooks/useTranslator';
import type { DateText } from '@/challenges/model';
import { baseColors, commonPadding, spacing, windowSize } from '@/theme';
import { Carousel, Icon, type CarouselHandle } from '@/ui';

import { INITIAL_MONTH_INDEX, MonthCalendar, type MonthPage } from '../MonthCalendar';

import { Day } from './Day';
import type { withTrackActivityDatepickerBase } from './useTrackActivityDatepicker';

interface Props extends ViewProps<typeof withTrackActivityDatepickerBase> {
  /**
   * Passed on to the days as one object, so they can fade together without being rendered again.
   */
  ink: Animated.AnimatedInterpolation<number>;
}

/** Four months side by side, the current one first in view. */
export function Months(props: Props) {
  const { selectedDates, trackedDates, today, areMaxDaysSelected, onDatePress, ink } = props;
  const i18n = useTranslator();
  // Filled by the carousel's onRef; an arrow pressed while it is null does nothing.
  const carousel = useRef<CarouselHandle>(null);

  // A new choice gives a new renderDay and so a new renderMonth, which is how the pages learn of
  // it. Each day gets booleans and not the lists themselves, so the memo of Day can skip those
  // that stay as they were. The comparison with today is one of texts and needs dates whose text
  // order is their order in time.
  const renderDay = useCallback(
    (date: DateText) => (
      <Day
        date={date}
        isSelected={selectedDates.includes(date)}
        isTracked={trackedDates.has(date)}
        isToday={date === today}
        isFuture={date > today}
        isFull={areMaxDaysSelected}
        ink={ink}
        onPress={onDatePress}
      />
    ),
    [areMaxDaysSelected, ink, onDatePress, selectedDates, today, trackedDates],
  );
  const renderMonth = useCallback(
    ({ item }: { item: MonthPage }) => <MonthCalendar month={item.month} renderDay={renderDay} />,
    [renderDay],
  );
  // What both arrows have in common; the name, label, side and action are given at each.
  const arrow = { type: 'light', size: spacing.s5, color: baseColors.secondary } as const;
  return (
    <View>
      <Carousel
        items={props.calendarData}
        renderItem={renderMonth}
        itemWidth={windowSize.width}
        firstItem={INITIAL_MONTH_INDEX}
        onSnapToItem={props.onSwitchMonths}
        onRef={(handle) => {
          carousel.current = handle;
        }}
        removeClippedSubviews={false}
        dots={false}
        style={styles.strip}
      />
      {!props.isLeftArrowHidden && (
        <Icon
          {...arrow}
          name="angle-left"
          accessibilityLabel={i18n.t('back')}
          onPress={() => carousel.current?.snapToPrev()}
          containerStyle={[styles.arrow, styles.left]}
          testID="datepicker:id/previous"
        />
      )}
      {!props.isRightArrowHidden && (
        <Icon
          {...arrow}
          name="angle-right"
          accessibilityLabel={i18n.t('next')}
          onPress={() => carousel.current?.snapToNext()}
          containerStyle={[styles.arrow, styles.right]}
          testID="datepicker:id/next"
        />
      )}
    </View>
  );
}

/**
 * The arrows are placed against the outer view and not in a page, so they stay put while the
 * months slide beneath them.
 */
const styles = StyleSheet.create({
  strip: { paddingBottom: 0 },
  arrow: { position: 'absolute', top: 10 },
  left: { left: commonPadding },
  right: { right: commonPadding },
});
