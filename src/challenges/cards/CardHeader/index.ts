export { CardHeader } from './CardHeader';
export { ChallengeCardHeader } from './ChallengeCardHeader';
export { ChallengeCardHeaderIcon } from './ChallengeCardHeaderIcon';
