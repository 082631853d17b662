export { PlatformDevice } from './PlatformDevice';
