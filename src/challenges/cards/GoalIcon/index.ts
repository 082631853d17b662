export { GoalIcon } from './GoalIcon';
export type { GoalIconProps } from './useGoalIcon';
