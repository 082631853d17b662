/** Lists of challenges, and the screens on which members set goals. */
export { components } from './components';
export type { ChallengeImageProps } from './ChallengeImage';
export type { ChallengeListItemProps } from './ChallengeListItem';
export type { ChallengeProgressCircleProps } from './ChallengeProgressCircle';
