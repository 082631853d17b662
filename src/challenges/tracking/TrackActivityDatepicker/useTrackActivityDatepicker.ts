/*
 * Holds the choice of days while the sheet is open and hands it to the form on OK. It starts from
 * the days the form has ticked and works on its own copy in state, so dismissing the sheet leaves
 * the form as it was. The tracked days come from the store, and the pages are built from today.
 */
import { useCallback, useMemo, useState } from 'react';

import { withLogic } from '@/core/logic';
import type { ScreenProps } from '@/core/navigationRef';
import { useAppSelector } from '@/core/state';
import { useTranslator } from '@/core/hooks/useTranslator';
import { selectors, type DateText } from '@/challenges/model';
import { useCloseOnce } from '@/ui/useCloseOnce';
import { useToday } from '@/core/hooks/useToday';

import { getMonthPages, INITIAL_MONTH_INDEX } from '../MonthCalendar';
import { useLogsOfDays } from '../useLogsOfDays';

export interface TrackActivityDatepickerParams {
  onDatepickerSubmit: (dates: DateText[]) => void;
  /** The days that the form has ticked. */
  checkedOffDates: DateText[];
}

const MOST_DATES = 7;

export const withTrackActivityDatepickerBase = withLogic(function useTrackActivityDatepicker(
  props: ScreenProps & TrackActivityDatepickerParams,
) {
  const { navigation, onDatepickerSubmit, checkedOffDates } = props;
  const i18n = useTranslator();
  const today = useToday();
  const activityLogs = useAppSelector(selectors.getPreparedActivityLogsForAllUnits);
  // The initial page is also the last one, so the right arrow is hidden there and the left one at
  // index 0.
  const [activeMonthIndex, setActiveMonthIndex] = useState(INITIAL_MONTH_INDEX);
  const [selectedDates, setSelectedDates] = useState(checkedOffDates);
  const close = useCloseOnce(navigation);

  const calendarData = useMemo(() => getMonthPages(today), [today]);
  // The first page is the earliest month, so the logs asked for reach from there to today.
  useLogsOfDays(calendarData[0]!.month, today);
  const trackedDates = useMemo(() => new Set(activityLogs.map(({ date }) => date)), [activityLogs]);

  return {
    calendarData,
    today,
    trackedDates,
    selectedDates,
    selectedText: `${selectedDates.length} ${i18n.t('selected')}`,
    areMaxDaysSelected: selectedDates.length >= MOST_DATES,
    isLeftArrowHidden: activeMonthIndex === 0,
    isRightArrowHidden: activeMonthIndex === INITIAL_MONTH_INDEX,
    onSwitchMonths: setActiveMonthIndex,
    onDatePress: useCallback(
      (date: DateText) =>
        setSelectedDates((dates) => {
          // This check comes first so that a day can still be dropped at the limit. With seven
          // chosen, an eighth returns the same array and nothing renders.
          if (dates.includes(date)) return dates.filter((one) => one !== date);
          return dates.length >= MOST_DATES ? dates : [...dates, date];
        }),
      [],
    ),
    dismissModal: () => void close(),
    onSubmit: () => {
      // The dates go over only if close() returns a truthy value, and after the sheet has been
      // told to close.
      if (close()) onDatepickerSubmit(selectedDates);
    },
  };
});
