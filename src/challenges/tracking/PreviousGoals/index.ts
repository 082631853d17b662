export { PreviousGoals } from './PreviousGoals';
