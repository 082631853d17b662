export { permissions } from './permissions';
export { getHealthKitData } from './reader';
export { uploadInBackground } from './upload';
export type { HealthStoreData } from './types';
