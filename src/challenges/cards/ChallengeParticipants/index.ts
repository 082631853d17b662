export { ChallengeParticipants } from './ChallengeParticipants';
export { numMembersText } from './numMembersText';
