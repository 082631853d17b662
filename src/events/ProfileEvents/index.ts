export { ProfileEvents } from './ProfileEvents';
