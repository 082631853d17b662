export { ChallengeInstruction } from './ChallengeInstruction';
