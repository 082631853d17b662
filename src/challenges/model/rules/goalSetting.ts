import dayjs from 'dayjs';

import {
  CHALLENGE_ENTITY_TYPES,
  CHALLENGE_REQUIREMENTS,
  CHALLENGE_TYPES,
  FREQUENCY,
} from '../constants';
import type { Id, RecommendedGoal } from '../types';

import { getGoalDuration } from './frequency';

/** What a goal asks for: a quantity of one unit, or points in a category. */
function getTargets({ activity, units, category, quantity = 0 }: RecommendedGoal) {
  if (activity && units) {
    return {
      comboPoints: quantity * (parseFloat(String(units.points)) || 0),
      activityQuantity: [{ activityUnitId: units.id, quantityUnits: quantity }],
      categoryQuantity: [],
    };
  }
  if (!category) return { comboPoints: 0 };
  return {
    comboPoints: quantity,
    categoryQuantity: [{ categoryId: category, quantityPoints: quantity }],
    activityQuantity: [],
  };
}

/** The body that sets a recommended goal as a personal one, from today on. */
export function formatGoalForSetting(goal: RecommendedGoal, userId: Id) {
  const { comboPoints, ...quantities } = getTargets(goal);
  return {
    challenger: String(userId),
    name: goal.goalName,
    description: goal.description,
    instruction: goal.instruction,
    frequency: (goal.frequency ?? FREQUENCY.daily).toLowerCase(),
    comboPoints,
    requirement: CHALLENGE_REQUIREMENTS.combo,
    type: CHALLENGE_TYPES.goal,
    duration: getGoalDuration(goal.duration ?? 0, goal.durationUnits),
    // The platform takes this date without leading zeros.
    start: dayjs().format('YYYY-M-D'),
    solo: 1,
    entity: CHALLENGE_ENTITY_TYPES.user,
    published: 0,
    public: 0,
    recommended: 1,
    imageURL: goal.imageUrl || null,
    iconURL: goal.icon_url ?? null,
    isBonusChallenge: goal.isBonusChallenge ?? 0,
    potentialBonusCurrency: goal.potentialBonusCurrency ?? 0,
    potentialBonusPoints: goal.potentialBonusPoints ?? 0,
    bonusAutoReward: goal.bonusAutoReward ?? 0,
    ...(goal.recommendedGoalsId ? { recommendedGoalsId: goal.recommendedGoalsId } : {}),
    ...(goal.restartDay ? { restartDay: goal.restartDay } : {}),
    ...quantities,
  };
}
