export { RecommendedGoalsCarousel } from './RecommendedGoalsCarousel';
