export { BonusChallengeMark } from './BonusChallengeMark';
