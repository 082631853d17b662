export { PlatformUserItem } from './PlatformUserItem';
