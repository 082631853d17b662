import {
  CHALLENGE_ENTITY_TYPES,
  CHALLENGE_TYPES,
  COMPANY_ENTITIES,
  UNIT_TYPES,
} from '../constants';
import { toNumber } from '../numbers';
import type { Challenge, RecommendedGoal } from '../types';

/** A record of which any part will do; none at all reads as an empty one. */
export type Given<T> = Partial<T> | null | undefined;
type Question = (challenge: Given<Challenge>) => boolean;

const isOfEntity =
  (...types: string[]): Question =>
  (challenge) =>
    types.includes(String(challenge?.challengeEntityType));

const { user, group, company, partner, department, region } = CHALLENGE_ENTITY_TYPES;

/** A personal or a shared goal. */
export const isGoalType: Question = (challenge) =>
  challenge?.challengeType === CHALLENGE_TYPES.goal;
export const isGoal: Question = (challenge) => isGoalType(challenge) && challenge?.isSolo === 1;
export const isCompetition: Question = (challenge) =>
  challenge?.challengeType === CHALLENGE_TYPES.competition;
export const isPersonal: Question = (challenge) => Boolean(challenge?.isSolo);
export const isTeamChallenge = isOfEntity(group);
export const isRegionChallenge = isOfEntity(region);
export const isDepartmentChallenge = isOfEntity(department);
export const isRegionsOrDepartmentsChallenge = isOfEntity(region, department);
export const isUserCompanyPartner = isOfEntity(user, company, partner);
export const isCompanyGoal = isOfEntity(...COMPANY_ENTITIES);
/** Made from a challenge of the programme; only null says that it was not. */
export const isProgramGoal: Question = (challenge) => challenge?.adminChallengeId !== null;
export const isBonusChallenge: Question = (challenge) => Boolean(challenge?.isBonusChallenge);
export const isBonusRecommendedGoal = (goal: Given<RecommendedGoal>): boolean =>
  goal?.isBonusChallenge === '1';

/** Whether only connected devices can track it. */
export function isTrackByDevice(challenge: Given<Challenge>): boolean {
  const details = challenge?.activityUnitDetails ?? [];
  return (
    details.length > 0 &&
    details.every(
      ({ unit_type, show_in_tracker }) => unit_type === UNIT_TYPES.unit && show_in_tracker === '0',
    )
  );
}

/** A whole category counts as several activities. */
export function hasMultipleActivitiesToTrack(challenge: Given<Challenge>): boolean {
  const { activityUnitDetails, activities = [] } = challenge ?? {};
  if (!activityUnitDetails) return false;
  return (
    activities.length > 1 ||
    (activities.length === 1 && activities[0] === activityUnitDetails[0]?.activityCategory)
  );
}

/** Has a time at which it starts again. */
export const isRestarting: Question = (challenge) => Boolean(toNumber(challenge?.restartGoalTs));
/** A goal that starts again each period. */
export const isRestartGoal: Question = (challenge) =>
  isRestarting(challenge) || Boolean(challenge?.restartDay && challenge.restartDay !== 'none');

/** Nothing for a record that does not say. */
export function isSmartModeGoal(challenge: Given<Challenge>): boolean | undefined {
  const smartMode = challenge?.smartMode;
  return smartMode === undefined ? undefined : smartMode === '1' || smartMode === true;
}
