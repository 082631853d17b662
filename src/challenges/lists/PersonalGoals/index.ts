export { PersonalGoals } from './PersonalGoals';
export type { PersonalGoalsHandle } from './usePersonalGoals';
