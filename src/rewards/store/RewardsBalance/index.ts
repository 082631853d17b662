export { RewardsBalance } from './RewardsBalance';
