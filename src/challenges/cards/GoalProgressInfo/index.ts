export { GoalProgressInfo } from './GoalProgressInfo';
