import { toTyped } from '@/core/utils/quantity';
import { constants, services, type Challenge } from '@/challenges/model';

import type { ActivityTrackingModalProps } from './types';

const { CHALLENGE_TYPES, FREQUENCY, UNIT_TYPES } = constants;

type MaybeChallenge = Challenge | undefined;

const isDailyGoal = (challenge: MaybeChallenge): boolean =>
  challenge?.challengeType === CHALLENGE_TYPES.goal && challenge.frequency === FREQUENCY.daily;

function isOneUnitDailyGoal(challenge: MaybeChallenge): boolean {
  const detail = challenge?.activityUnitDetails?.[0];
  return (
    isDailyGoal(challenge) &&
    challenge?.activityUnitsIds?.length === 1 &&
    detail !== undefined &&
    detail.unit_type !== UNIT_TYPES.category
  );
}

/** One unit meets the day's goal, so there is nothing to type. */
export function isDailyGoalWithPoints(challenge: MaybeChallenge): boolean {
  const detail = challenge?.activityUnitDetails?.[0];
  const points = Number(detail?.points);
  return isDailyGoal(challenge) && points !== 0 && Number(detail?.amount) / points <= 1;
}

/** What the field holds as the modal opens: the entry's own quantity, or what is left of the day's goal. */
export function initActivityValue(
  { activity, progress }: Pick<ActivityTrackingModalProps, 'activity' | 'progress'>,
  challenge: MaybeChallenge,
  isFieldVisible: boolean,
): string {
  const existingQuantity = Number(activity.quantity);
  if (existingQuantity) return toTyped(existingQuantity);
  if (!isFieldVisible) return '1';
  if (!isOneUnitDailyGoal(challenge)) return '';
  const remaining = services.helper.getSingleTrackedActivityRemainingProgress(
    challenge,
    false,
    progress?.trackedQuantity,
  );
  return remaining > 0 ? toTyped(remaining) : '';
}
