export { GoalProgress } from './GoalProgress';
