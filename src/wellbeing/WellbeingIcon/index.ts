export { WellbeingIcon } from './WellbeingIcon';
