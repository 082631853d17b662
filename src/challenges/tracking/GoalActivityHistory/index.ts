export { GoalActivityHistory } from './GoalActivityHistory';
