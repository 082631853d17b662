import dayjs from 'dayjs';
import { useEffect, useState } from 'react';

import { DATE_FORMATS } from '@/core/constants';
import { useAppDispatch } from '@/core/state';
import { actions, services } from '@/challenges/model';

import { capitalized } from '@/core/utils/capitalized';
import { getMonthPages, INITIAL_MONTH_INDEX } from '../MonthCalendar';
import { useLogsOfDays } from '../useLogsOfDays';

const { formatDay, today } = services.helper;

/** The months of the calendar, of which the one in view and its neighbours have their logs loaded. */
export function useMonths() {
  const dispatch = useAppDispatch();
  // A month that begins while the calendar is open shows at the next opening.
  const [calendarData] = useState(() => getMonthPages(today()));
  const [page, setPage] = useState(INITIAL_MONTH_INDEX);

  useEffect(() => void dispatch(actions.clearActivityLogsExtended()), [dispatch]);
  const first = calendarData[Math.max(0, page - 1)]!.month;
  const last = calendarData[Math.min(INITIAL_MONTH_INDEX, page + 1)]!.month;
  useLogsOfDays(first, dayjs(last).endOf('month').format(DATE_FORMATS.full));

  return {
    calendarData,
    onSwitchMonths: setPage,
    focusedMonth: capitalized(formatDay(calendarData[page]!.month, DATE_FORMATS.monthFull)),
  };
}
