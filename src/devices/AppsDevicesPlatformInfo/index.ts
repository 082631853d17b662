export { AppsDevicesPlatformInfo } from './AppsDevicesPlatformInfo';
