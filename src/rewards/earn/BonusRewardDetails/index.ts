export { BonusRewardDetails } from './BonusRewardDetails';
