export { RecommendedGoals } from './RecommendedGoals';
