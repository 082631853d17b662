export { ChallengeRecommendedDevices } from './ChallengeRecommendedDevices';
