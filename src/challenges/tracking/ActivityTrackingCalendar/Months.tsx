/*
 * Shows the months side by side in a carousel and tells each day which dot it gets. Logs and
 * pending entries become one map from date to dot; `renderDay` reads the map and `renderMonth`
 * uses `renderDay`, so a new map renews both callbacks and the pages follow. A change of the press
 * handler alone does not run through this chain.
 */
import { useCallback, useMemo } from 'react';

import type { ActivityToTrack, DateText, PreparedActivityLog } from '@/challenges/model';
import { windowSize } from '@/theme';
import { Carousel } from '@/ui';
import { useToday } from '@/core/hooks/useToday';
import { useLatest } from '@/core/hooks/useLatest';

import { INITIAL_MONTH_INDEX, MonthCalendar, type MonthPage } from '../MonthCalendar';

import { CalendarDay, DOT_TYPES, type DotType } from './CalendarDay';

interface Props {
  calendarData: MonthPage[];
  allLogs: PreparedActivityLog[];
  pendingActivities: ActivityToTrack[];
  onSwitchMonths: (index: number) => void;
  onPressCalendarDate: (date: DateText) => void;
}

/** One dot a day: what waits to be sent goes before what is tracked. */
function getCalendarMarking(
  logs: PreparedActivityLog[],
  pending: ActivityToTrack[],
): Map<DateText, DotType> {
  // A map keeps the last value given for a key, so the order of the two spreads is the rule: a log
  // and a pending entry on 2026-03-02 leave one pair, with `pending`.
  return new Map<DateText, DotType>([
    ...logs.map(({ date }) => [date, DOT_TYPES.tracked] as const),
    ...pending.map(({ date }) => [date, DOT_TYPES.pending] as const),
  ]);
}

/** A page for each month, from one to the next by a swipe. */
export function Months(props: Props) {
  const { allLogs, pendingActivities, onPressCalendarDate } = props;
  // The days keep one handler, so that only those whose mark changes are drawn again.
  const latest = useLatest(onPressCalendarDate);
  // Reads `latest.current` at the press, not at the render, so the unchanging handler still
  // reaches the newest callback.
  const onPress = useCallback((date: DateText) => latest.current(date), [latest]);
  const today = useToday();
  const marking = useMemo(
    () => getCalendarMarking(allLogs, pendingActivities),
    [allLogs, pendingActivities],
  );
  // Dates are compared as text, which works because year, month and day stand in that order with
  // leading zeros: "2026-03-10" > "2026-03-09".
  const renderDay = useCallback(
    (date: DateText) => (
      <CalendarDay
        date={date}
        dot={marking.get(date)}
        isToday={date === today}
        isFuture={date > today}
        onPress={onPress}
      />
    ),
    [marking, today, onPress],
  );
  const renderMonth = useCallback(
    ({ item }: { item: MonthPage }) => (
      <MonthCalendar month={item.month} renderDay={renderDay} isoWeek isTitleHidden />
    ),
    [renderDay],
  );
  // Opens at the index that `useMonths` also starts from, so the month in view and the month in
  // the title agree before the first swipe.
  return (
    <Carousel
      items={props.calendarData}
      renderItem={renderMonth}
      firstItem={INITIAL_MONTH_INDEX}
      itemWidth={windowSize.width}
      sliderWidth={windowSize.width}
      activeSlideAlignment="center"
      dots={false}
      onSnapToItem={props.onSwitchMonths}
    />
  );
}
