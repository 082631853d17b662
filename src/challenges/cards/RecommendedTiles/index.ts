export { GoalIconsSection } from './GoalIconsSection';
export { RecommendedChallengesCard } from './RecommendedChallengesCard';
export { RecommendedGoalsCard } from './RecommendedGoalsCard';
