export { DashboardProgressIndicator } from './DashboardProgressIndicator';
