import { DATE_FORMATS } from '@/core/constants';
import { capitalized } from '@/core/utils/capitalized';
import { t } from '@/i18n';
import { services, type Challenge } from '@/challenges/model';

const { countDays, dateRange, formatDay, isRestartGoal, isUnstarted, today } = services.helper;

/** From so many days left on, their number stands out. */
const DANGER_DAYS = 3;

export interface DateInfo {
  /** From when to when. */
  duration?: string | null;
  details?: string;
  isDanger?: boolean;
}

/** The days of a challenge, and how many are left, today among them; nothing for a goal that starts anew. */
export function getDateInfo(challenge: Challenge): DateInfo {
  if (isRestartGoal(challenge)) return {};
  const { startDate, challengeDeadline } = challenge;
  if (isUnstarted(challenge)) {
    const days = countDays(today(), startDate);
    const details = days === 1 ? t('startsTomorrow') : t('startsInDays', { dayCount: days });
    return { duration: dateRange(challenge), details };
  }
  const left = countDays(today(), challengeDeadline) + 1;
  if (left <= 0) {
    const day = formatDay(challengeDeadline, DATE_FORMATS.monthFullDayShortYearFull);
    return { details: `${capitalized(t('endedOn'))} ${day}` };
  }
  return {
    duration: dateRange(challenge),
    details: `${left} ${t(left === 1 ? 'deadlineDayLeft' : 'deadlineDaysLeft')}`,
    isDanger: left <= DANGER_DAYS,
  };
}
