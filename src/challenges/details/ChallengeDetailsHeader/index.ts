export { ChallengeDetailsHeader } from './ChallengeDetailsHeader';
