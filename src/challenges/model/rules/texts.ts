/*
 * Turns the state of a challenge, goal or team into the words that cards, toasts and dialogs show.
 * The functions take plain records, ask the predicates in `states` and `kinds` which case applies,
 * take day counts from `days` and look up the text through `t`. Nothing is stored here, but many
 * results depend on the current day and on the active locale, so the same record can read
 * differently later. Several functions return an empty string, an empty object, null or undefined
 * where there is nothing to say, and callers have to handle that.
 */
import dayjs, { type ConfigType } from 'dayjs';

import { ENTITIES } from '@/core/constants';
import { i18n, inSentence, t } from '@/i18n';

import {
  CHALLENGE_ENTITY_TYPES,
  CHALLENGE_TYPES,
  FREQUENCY,
  MAX_CARD_DISPLAY_ACTIVITIES,
} from '../constants';
import type { Challenge, DateText, TrackingApp } from '../types';

import { countDays, daysLeft, today } from './days';
import { isGoal, isGoalType, isPersonal, isTeamChallenge, type Given } from './kinds';
import {
  getDaysLeftToTrack,
  isAfterDeadline,
  isMember,
  isTeamSizeIncorrect,
  isUnstarted,
} from './states';

/**
 * The sign of the count picks the tense: 5 gives `startsInDays` with 5, while -3 gives
 * `startedDaysAgo` with 3, as the minus is taken off before the number reaches the text.
 */
export function daysUntilString(day: DateText): string {
  const days = countDays(today(), day);
  // A record without a date has no number of days.
  if (!days) return t('startsToday');
  if (days === 1) return t('startsInOneDay');
  if (days === -1) return t('startedADayAgo');
  return days > 0
    ? t('startsInDays', { dayCount: days })
    : t('startedDaysAgo', { dayCount: -days });
}

/**
 * Only 0 and 1 have a sentence of their own; other counts are joined from two translations, so 4
 * becomes the text of `ends_in` followed by that of `number_days`.
 */
export function endsInString(date?: ConfigType): string {
  const days = daysLeft(date);
  if (days === 0) return t('endsToday');
  if (days === 1) return t('endsInOneDay');
  return `${t('ends_in')} ${t('number_days', { num: days })}`;
}

export function challengeDateText(challenge: Challenge): string {
  if (isAfterDeadline(challenge)) return t('ended');
  // Someone who has not joined reads about the start even while the challenge runs; only a member
  // of a started challenge reads about its end. That end is counted to the day after the deadline,
  // so a deadline of 10 May is handed on as 11 May.
  const isAboutStart = isUnstarted(challenge) || !isMember(challenge);
  return isAboutStart
    ? daysUntilString(challenge.startDate)
    : endsInString(dayjs(challenge.challengeDeadline).add(1, 'day'));
}

const KINDS: string[] = [...Object.values(CHALLENGE_TYPES), ENTITIES.challenge];

/** A kind in the form that sentences take it: German adds the article. A word for it stays as it is. */
export const getKindInSentence = (kind: string): string =>
  KINDS.includes(kind) ? t(`core.entities.${kind}`) : kind;

/** Languages in which a name follows what it names: "Reto Northwind". */
const NAME_LAST = /^(es|fr|pt|th|vi)/;

/** What kind of challenge a card shows: "Company challenge", "Team challenge". */
export function getChallengeSubtitle(
  challenge: Challenge,
  programName = '',
  _unused?: unknown,
  language?: string,
): string {
  // Goals leave first, so none of the team and company wording below applies to them. A goal with
  // an instruction or a recommendation gets an empty subtitle.
  if (isGoal(challenge)) {
    const isExplained = challenge.challengeInstruction || challenge.isRecommended;
    return isExplained ? '' : t('challengeCardHeader.personal_goal');
  }
  const isTeam = isTeamChallenge(challenge) && Boolean(challenge.challengeSubentityType);
  // This fixed text comes before the check of `adminChallengeId`, so the programme's name is left
  // out here. `language` serves this line alone; the word order further down follows the current
  // locale.
  if (isTeam && language === 'fr_CA') return "Défi d'équipe";
  if (!challenge.adminChallengeId) {
    if (isTeam) return t('team_challenge');
    const isCompany = challenge.challengeEntityType === CHALLENGE_ENTITY_TYPES.company;
    return t(isCompany ? 'createChallenge.adminItemTitle' : 'challengeCardHeader.challenge');
  }
  const kind = t(isTeam ? 'team_challenge' : 'challengeCardHeader.challenge');
  if (!programName) return kind;
  return NAME_LAST.test(i18n.currentLocale())
    ? `${kind} ${programName}`
    : `${programName} ${inSentence(kind)}`;
}

export interface RemainingInfo {
  title?: string;
  text?: string;
}

/** The days that remain, to reach the deadline or to track what was missed before it. */
export function getRemainingInfo(challenge: Given<Challenge>): RemainingInfo {
  // An ended challenge counts the days for late tracking instead, and gives an empty object once
  // none are left.
  if (isAfterDeadline(challenge)) {
    const num = getDaysLeftToTrack(challenge);
    if (num === 0) return {};
    return {
      title: t(isGoalType(challenge) ? 'goal_ended' : 'challenge_ended'),
      text: num > 1 ? t('days_remaining_to_track', { num }) : t('day_remaining_to_track'),
    };
  }
  const num = daysLeft(challenge?.challengeDeadline);
  return { title: num > 1 ? t('number_days', { num }) : t('one_day'), text: t('remaining') };
}

/** The sentence on the grace period in three pieces, of which the middle one stands out. */
export function inGracePeriodInfo(challenge: Given<Challenge>) {
  // The translation is filled with a line break in place of both the number and the unit, then cut
  // from the first break to the second. A sentence like "You have {n} {text} to track" falls into
  // "You have" and "to track", and the real "3 days" goes between them. Both placeholders must
  // stay on one line of the translation, or the split finds nothing and the whole sentence lands
  // in the first label.
  const days = getDaysLeftToTrack(challenge);
  const unit = inSentence(t(days > 1 ? 'days' : 'day'));
  const mark = '\n';
  const [before = '', after = ''] = t('trackActivity.gracePeriod', { n: mark, text: mark }).split(
    /\n.*\n/,
  );
  return {
    firstLabel: before.trim(),
    secondLabel: `${days} ${unit}`,
    thirdLabel: after.trim(),
  };
}

const PERIOD_UNITS: Record<string, string | undefined> = {
  [FREQUENCY.daily]: 'day',
  [FREQUENCY.weekly]: 'week',
  [FREQUENCY.monthly]: 'month',
};

/** The translation key of what a number of periods counts. */
export function getPeriodsUnit(frequency: string, count: number): string | null {
  const unit = PERIOD_UNITS[frequency];
  // Written as a negated comparison so that NaN is turned away along with 0 and negative counts.
  // With a weekly frequency, 1 gives "week" and 3 gives "weeks".
  if (!unit || !(count >= 1)) return null;
  return count === 1 ? unit : `${unit}s`;
}

type NamedActivity = NonNullable<Challenge['eligibleActivities']>[number];
/**
 * Test `isCategory` first: it decides whether `category` or `activities` exists on the value.
 */
export type EligibleActivities =
  | { isCategory: true; category: NamedActivity }
  | { isCategory: false; activities: NamedActivity[]; isSingleUnit: boolean };

export function getEligableActivities(challenge: Given<Challenge>): EligibleActivities {
  const activities = challenge?.eligibleActivities ?? [];
  const [first] = activities;
  // Only the first entry decides, so a category further down the list is treated as an ordinary
  // activity. An absent list gives an empty `activities`.
  if (first?.type.toLowerCase() === 'category') return { isCategory: true, category: first };
  const isSingleUnit = challenge?.activityUnitDetails?.length === 1;
  return { isCategory: false, activities, isSingleUnit };
}

/** The activities that a card names, and how many more there are. */
export function getActivitiesToDisplay(
  _challenge: unknown,
  eligible?: EligibleActivities,
): { string?: string; moreItemsNumber?: number } {
  if (eligible?.isCategory !== false) return {};
  const { activities } = eligible;
  // One activity too many shortens the list to a single name: where five exceed the maximum, the
  // first is named and `moreItemsNumber` is 4. Otherwise all are named and the number is 0 or
  // below, so only a positive one means that some were left out.
  const limit = activities.length > MAX_CARD_DISPLAY_ACTIVITIES ? 1 : MAX_CARD_DISPLAY_ACTIVITIES;
  const names = activities.slice(0, limit).map(({ name }) => name);
  return { string: names.join(', '), moreItemsNumber: activities.length - limit };
}

const nameOf = ({ displayName, name }: TrackingApp): string => displayName || name;

export function getConnectedDeviceName(challenge: Given<Challenge>): string | undefined {
  const connected = challenge?.recommendedTrackingApps?.find((app) => app.connected === true);
  return connected && nameOf(connected);
}

/** "Alpha, Beta or Gamma". */
export function getAllConnectedDevicesNames(
  challenge: Given<Challenge>,
): string | null | undefined {
  const apps = challenge?.recommendedTrackingApps;
  if (!apps) return null;
  // `filter` makes a new array, so sorting and popping leave the challenge's own list alone. With
  // no connected app `pop` gives undefined, which differs from the null for a missing list.
  const names = apps
    .filter(({ connected }) => connected)
    .map(nameOf)
    .sort();
  const last = names.pop();
  return names.length ? `${names.join(', ')} or ${last}` : last;
}

/** The question before a deletion; the bonus of a goal goes with it. */
export function getDeletionString(challenge: Given<Challenge>, asGoal = false): string {
  if (!isPersonal(challenge) && !asGoal) return t('delete_challenge_confirmation');
  const question = t('delete_goal_confirmation');
  return challenge?.isBonusChallenge ? `${question} ${t('deleteGoalBonusPoints')}` : question;
}

export const getTeamSizeIncorrectMessage = (
  challenge: Given<Challenge>,
  customPoints: string,
): string | null =>
  isTeamSizeIncorrect(challenge)
    ? t('teamSizeMessage', { min: challenge?.minTeamMembers, customPoints })
    : null;

export function getChallengeToastData(
  isTeam: boolean,
  title?: string | null,
  message?: string | null,
): { title: string; msg: string } {
  // An empty title or message also falls back to the translation, each on its own.
  const base = isTeam ? 'joiningTeamChallengeToast' : 'challenge_toast';
  return {
    title: title || t(`${base}.success.title`),
    msg: message || t(`${base}.success.message`),
  };
}

export function getSetGoalsString(count?: number): string {
  if (!count) return t('wellbeing.settedGoals.noGoals');
  return count === 1 ? t('wellbeing.settedGoals.one') : t('wellbeing.settedGoals.n', { count });
}
