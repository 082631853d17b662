export { smartModeIcon, WeeklyGoalTag } from './WeeklyGoalTag';
