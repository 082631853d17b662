/** Lists of challenges, and the screens on which members set goals. */
export { components } from './components';
export * as services from './services';
export { toPlainText } from './plainText';
export type { ChallengeImageProps } from './ChallengeImage';
export type { ChallengeListItemProps } from './ChallengeListItem';
export type { ChallengeProgressCircleProps } from './ChallengeProgressCircle';
export type { JoinByTeamIdHandle } from './JoinChallengeByTeamId';
export type { PersonalGoalsHandle } from './PersonalGoals';
export { useCreation } from './useCreation';
