export { GoalInfo } from './GoalInfo';
