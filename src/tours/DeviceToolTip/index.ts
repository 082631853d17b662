export { DeviceToolTip } from './DeviceToolTip';
