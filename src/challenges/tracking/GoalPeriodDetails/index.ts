export { GoalActivityHistoryDetails } from './GoalActivityHistoryDetails';
