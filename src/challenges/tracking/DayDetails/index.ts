export { DayActivities } from './ActivityHistoryDetailsItem';
export { CompetitionActivityHistoryDetails } from './CompetitionActivityHistoryDetails';
