export { AppsDevicesDashboardStatus } from './AppsDevicesDashboardStatus';
