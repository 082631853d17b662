export { RewardsLearn } from './RewardsLearn';
