import { toTyped } from '@/core/utils/quantity';
import { services, type ActivityUnit, type NewChallenge } from '@/challenges/model';

/** An activity that counts. A competition's has no quantity; a goal's is as the member typed it. */
export type ChosenActivity = ActivityUnit & { quantity?: string };

const { frequencyToMultiplier } = services.helper;

/** The most points that a goal asks for in a day without a word of warning. */
const POINTS_PER_DAY_LIMIT = 1500;

const pointsOf = ({ unitPoints }: ActivityUnit, quantity?: string): number =>
  Number(unitPoints) * Number(quantity);

export const isWorthPoints = (unit: ActivityUnit, quantity?: string): boolean =>
  Math.floor(pointsOf(unit, quantity)) > 0;

/** What was chosen on an earlier visit. A goal's activity is nothing without a quantity. */
export const readChosen = (
  { activityQuantity = [] }: NewChallenge,
  units: ActivityUnit[],
  isCompetition: boolean,
): ChosenActivity[] =>
  activityQuantity.flatMap(({ activityUnitId, quantityUnits }) => {
    const unit = units.find((one) => one.activityUnitId === activityUnitId);
    if (!unit || !(quantityUnits || isCompetition)) return [];
    return { ...unit, quantity: quantityUnits ? String(quantityUnits) : undefined };
  });

/** The smallest whole quantity that is worth a point. */
export function getMinimumQuantity({ unitPoints }: ActivityUnit): number {
  const minimum = Math.ceil(1 / Number(unitPoints));
  return minimum > 0 && Number.isFinite(minimum) ? minimum : 1;
}

/** The points that all activities together bring in a period; a competition has no target. */
function getComboPoints(chosen: ChosenActivity[], isCompetition: boolean): number {
  if (isCompetition) return 0;
  const sum = chosen.reduce((total, one) => total + pointsOf(one, one.quantity), 0);
  return Number(sum.toFixed(2));
}

/** A goal that runs as one period is never too much. */
export const isTooMuch = (comboPoints: number, frequency?: string): boolean =>
  comboPoints / (frequencyToMultiplier(frequency) ?? Infinity) > POINTS_PER_DAY_LIMIT;

/** What the new challenge takes of the choice. */
export const toData = (chosen: ChosenActivity[], isCompetition: boolean): NewChallenge => ({
  activityQuantity: chosen.map(({ activityUnitId, quantity }) => ({
    activityUnitId,
    quantityUnits: quantity,
  })),
  categoryQuantity: [],
  comboPoints: getComboPoints(chosen, isCompetition),
});

/** "8 glasses", or "glasses" without a quantity. */
export const toAmount = (one: ChosenActivity): string =>
  [
    one.quantity && toTyped(one.quantity),
    services.activitiesHelper.getActivityUnitName(one, Number(one.quantity)),
  ]
    .filter(Boolean)
    .join(' ');
