export { ChallengesByType } from './ChallengesByType';
