export { GuardedPage } from './GuardedPage';
