export { CreateChallengeActivities } from './CreateChallengeActivities';
