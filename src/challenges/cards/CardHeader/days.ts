import { DATE_FORMATS } from '@/core/constants';
import { capitalized } from '@/core/utils/capitalized';
import { numberWithCommas } from '@/core/utils/numbers';
import { services, type Challenge } from '@/challenges/model';
import { inSentence, t } from '@/i18n';

const { helper: rules } = services;

/** Days in which the end is near. */
const LAST_DAYS = 3;

const countOf = (count: number): string =>
  `${numberWithCommas(count)} ${inSentence(t(count === 1 ? 'day' : 'days'))}`;

/** How soon a challenge starts, and how long it goes on: "3 days", "4 weeks". */
export function challengeDuration(challenge: Challenge) {
  const { startDate, challengeDeadline, frequency, totalPeriods = 0 } = challenge;
  const unit = rules.getPeriodsUnit(frequency, totalPeriods);
  return {
    startsIn: countOf(Math.max(rules.countDays(rules.today(), startDate), 1)),
    durationCount: unit
      ? `${numberWithCommas(totalPeriods)} ${inSentence(t(unit))}`
      : countOf(rules.countDays(startDate, challengeDeadline) + 1),
  };
}

export interface DateInfo {
  /** The days that are left, or when it starts or has ended. */
  details?: string;
  showDateRange: boolean;
  isDanger: boolean;
}

const CALM = { showDateRange: true, isDanger: false };

const startText = (startDate: string): string =>
  rules.countDays(rules.today(), startDate) === 1
    ? t('startsTomorrow')
    : rules.daysUntilString(startDate);

export function dateInfoDetails(challenge: Challenge, isRestartGoal: boolean): DateInfo {
  const { startDate, challengeDeadline } = challenge;
  if (isRestartGoal) return CALM;
  if (rules.isUnstarted(challenge)) return { ...CALM, details: startText(startDate) };
  // Today and the last day count.
  const left = rules.countDays(rules.today(), challengeDeadline) + 1;
  if (left <= 0) {
    const day = rules.formatDay(challengeDeadline, DATE_FORMATS.monthFullDayShortYearFull);
    const details = `${capitalized(t('endedOn'))} ${day}`;
    return { details, showDateRange: false, isDanger: false };
  }
  const words = t(left === 1 ? 'deadlineDayLeft' : 'deadlineDaysLeft');
  return {
    details: `${numberWithCommas(left)} ${words}`,
    showDateRange: true,
    isDanger: left <= LAST_DAYS,
  };
}
