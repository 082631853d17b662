export { TeamDetails } from './TeamDetails';
