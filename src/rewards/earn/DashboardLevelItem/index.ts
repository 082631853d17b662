export { DashboardLevelItem } from './DashboardLevelItem';
