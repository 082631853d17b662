export { ChallengeCard } from './ChallengeCard';
