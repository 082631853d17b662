export { DashboardShopPointsItem } from './DashboardShopPointsItem';
