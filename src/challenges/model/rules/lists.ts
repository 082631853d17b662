import type { Challenge, DateText } from '../types';

import { isCompanyGoal, isPersonal, isProgramGoal } from './kinds';
import { isUpcoming } from './states';

type WithDay<K extends string> = { [P in K]?: DateText };

const compareDays = (first: DateText = '', second: DateText = ''): number =>
  first === second ? 0 : first < second ? -1 : 1;

/** Orders by a day, earliest first; records of the same day keep their order. */
export const byDay =
  <K extends string>(field: K) =>
  (a: WithDay<K>, b: WithDay<K>): number =>
    compareDays(a[field], b[field]);

/** The same, latest first. */
export const byLatestDay =
  <K extends string>(field: K) =>
  (a: WithDay<K>, b: WithDay<K>): number =>
    compareDays(b[field], a[field]);

/** The list in pieces of one size, of which the last one holds the rest. */
export const cutIntoPieces = <T>(list: T[], size: number): T[][] =>
  Array.from({ length: Math.ceil(list.length / size) }, (_, piece) =>
    list.slice(piece * size, (piece + 1) * size),
  );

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
