export { PersonalGoalsList } from './PersonalGoalsList';
export type { SetGoal } from './useGoalCardButton';
