import dayjs from 'dayjs';
import { useEffect, useRef, useState } from 'react';

import { DATE_FORMATS } from '@/app/constants';
import { useAppDispatch } from '@/app/state';
import { actions, services } from '@/challenges/model';

import { capitalized } from '../capitalized';
import { getMonthPages, INITIAL_MONTH_INDEX } from '../MonthCalendar';

const { formatDay, today } = services.helper;

/** The months of the calendar, of which the one in view and its neighbours have their logs loaded. */
export function useMonths() {
  const dispatch = useAppDispatch();
  // A month that begins while the calendar is open shows at the next opening.
  const [calendarData] = useState(() => getMonthPages(today()));
  const [page, setPage] = useState(INITIAL_MONTH_INDEX);

  const onSwitchMonths = (index: number) => {
    setPage(index);
    const first = calendarData[Math.max(0, index - 1)]!.month;
    const last = calendarData[Math.min(INITIAL_MONTH_INDEX, index + 1)]!.month;
    const end = dayjs(last).endOf('month').format(DATE_FORMATS.full);
    void dispatch(actions.getActivityLogsExtended(first, end));
  };

  const open = useRef(() => {
    dispatch(actions.clearActivityLogsExtended());
    onSwitchMonths(INITIAL_MONTH_INDEX);
  });
  useEffect(() => open.current(), []);

  return {
    calendarData,
    onSwitchMonths,
    focusedMonth: capitalized(formatDay(calendarData[page]!.month, DATE_FORMATS.monthFull)),
  };
}
