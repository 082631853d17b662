export { EditChallengeImage } from './EditChallengeImage';
