import dayjs from 'dayjs';

import { DATE_FORMATS } from '@/core/constants';
import type { DateText } from '@/challenges/model';

export interface MonthPage {
  id: number;
  /** The first day of the month. */
  month: DateText;
}

const MONTHS = 4;
/** The page of the current month, which shows first. */
export const INITIAL_MONTH_INDEX = MONTHS - 1;

/** The months in which a member can track: the current one, last, and the three before it. */
export const getMonthPages = (today: DateText): MonthPage[] =>
  Array.from({ length: MONTHS }, (_, index) => ({
    id: index + 1,
    month: dayjs(today)
      .startOf('month')
      .subtract(INITIAL_MONTH_INDEX - index, 'month')
      .format(DATE_FORMATS.full),
  }));
