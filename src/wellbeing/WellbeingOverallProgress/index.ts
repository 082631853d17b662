export { WellbeingOverallProgress } from './WellbeingOverallProgress';
