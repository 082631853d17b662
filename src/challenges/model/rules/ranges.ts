import { DATE_FORMATS } from '@/core/constants';
import { formatDays } from '@/i18n';

import type { DateText } from '../types';

import { formatDay } from './days';

const MONTH = 'YYYY-MM'.length;

/** Two days of the same month of the same year. */
export const isSameMonth = (first: DateText, second: DateText): boolean =>
  first.slice(0, MONTH) === second.slice(0, MONTH);

interface Range {
  startDate?: DateText;
  challengeDeadline?: DateText;
}

/** "Mar 3-9" or "Mar 28 - Apr 3"; nothing for a goal that starts again, whose dates move. */
export function dateRange(
  challenge?: Range | null,
  isRestarting = false,
  isEnded = false,
): string | null {
  if (!challenge || isRestarting) return null;
  const { startDate = '', challengeDeadline = '' } = challenge;
  const start = formatDay(startDate, DATE_FORMATS.monthDay);
  const end = formatDay(challengeDeadline, DATE_FORMATS.monthDay);
  if (startDate === challengeDeadline) return start;
  if (isEnded) return end;
  if (!isSameMonth(startDate, challengeDeadline)) return `${start} - ${end}`;
  return formatDays(startDate, formatDay(challengeDeadline, DATE_FORMATS.dayShort));
}
