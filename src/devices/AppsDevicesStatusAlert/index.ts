export { AppsDevicesStatusAlert } from './AppsDevicesStatusAlert';
