export { ChallengeInfo } from './ChallengeInfo';
