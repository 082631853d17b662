export { ChallengeMembers } from './ChallengeMembers';
