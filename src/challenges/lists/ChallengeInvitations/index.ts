export { ChallengeInvitations } from './ChallengeInvitations';
