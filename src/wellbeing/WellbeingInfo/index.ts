export { WellbeingInfo } from './WellbeingInfo';
