export { WellbeingCategoryProgress } from './WellbeingCategoryProgress';
