export { AppsDevicesList } from './AppsDevicesList';
