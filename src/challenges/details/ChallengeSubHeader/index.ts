export { ChallengeSubHeader } from './ChallengeSubHeader';
