export { EventsAll } from './EventsAll';
