export { ReachGoal } from './ReachGoal';
