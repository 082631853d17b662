import type { Challenge, DateText } from '../types';

import { isCompanyGoal, isPersonal, isProgramGoal } from './kinds';
import { isUpcoming } from './states';

/** Orders by a day, earliest first; records of the same day keep their order. */
export const byDay =
  <K extends string>(field: K) =>
  (a: { [P in K]?: DateText }, b: { [P in K]?: DateText }): number => {
    const [first = '', second = ''] = [a[field], b[field]];
    return first === second ? 0 : first < second ? -1 : 1;
  };

const byDeadline = byDay('challengeDeadline');

export const filterProgramCompetitions = (challenges: Challenge[]): Challenge[] =>
  challenges.filter((one) => !isPersonal(one) && isProgramGoal(one) && isUpcoming(one));

export const filterCompetitions = (challenges: Challenge[]): Challenge[] =>
  challenges
    .filter(
      (one) => !isPersonal(one) && (isProgramGoal(one) ? !isUpcoming(one) : !isCompanyGoal(one)),
    )
    .sort(byDeadline);

export const filterPersonalGoals = (challenges: Challenge[]): Challenge[] =>
  challenges.filter(isPersonal).sort(byDeadline);

type Listed = Pick<Challenge, 'challengeId' | 'isSolo'>;

export const addIfNotPersonalFirst = (challenge: Listed, ids: number[] = []): number[] =>
  isPersonal(challenge) ? ids : [...new Set([challenge.challengeId, ...ids])];

export const addIfNotPersonal = (challenge: Listed, ids: number[] = []): number[] =>
  isPersonal(challenge) ? ids : [...new Set([...ids, challenge.challengeId])];

/** A count that isn't known yet stays unknown. */
export const addOneToCount = (count?: number): number | undefined =>
  count === undefined ? undefined : count + 1;
