export { ChallengesCarousel } from './ChallengesCarousel';
