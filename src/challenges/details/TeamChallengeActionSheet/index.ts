export { TeamChallengeActionSheet } from './TeamChallengeActionSheet';
