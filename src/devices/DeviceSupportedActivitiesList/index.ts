export { DeviceSupportedActivitiesList } from './DeviceSupportedActivitiesList';
