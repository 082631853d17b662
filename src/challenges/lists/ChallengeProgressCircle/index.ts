export { ChallengeProgressCircle } from './ChallengeProgressCircle';
export type { ChallengeProgressCircleProps } from './useChallengeProgressCircle';
