export { WellbeingTab } from './WellbeingTab';
