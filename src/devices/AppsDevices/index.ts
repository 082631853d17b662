export { AppsDevices } from './AppsDevices';
