export { ChallengeImage } from './ChallengeImage';
export type { ChallengeImageProps } from './useChallengeImage';
