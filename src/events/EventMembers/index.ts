export { EventMembers } from './EventMembers';
