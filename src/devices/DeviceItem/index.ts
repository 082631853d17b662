export { DeviceItem } from './DeviceItem';
