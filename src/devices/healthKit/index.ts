export { permissions } from './permissions';
export { getHealthKitData } from './reader';
export { hasNothing, uploadInBackground } from './upload';
export type { HealthStoreData } from './types';
