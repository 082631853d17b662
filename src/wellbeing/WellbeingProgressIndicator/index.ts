export { WellbeingProgressIndicator } from './WellbeingProgressIndicator';
