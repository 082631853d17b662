export { DeviceDetails } from './DeviceDetails';
