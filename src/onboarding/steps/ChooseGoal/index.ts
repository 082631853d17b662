export { ChooseGoal } from './ChooseGoal';
