export { GoalsInfo } from './GoalsInfo';
