export { DashboardEarnPointsInfo } from './DashboardEarnPointsInfo';
