export { RewardTouchableItem } from './RewardTouchableItem';
