export * as PushService from './pushService';
export { performAction } from './performAction';
