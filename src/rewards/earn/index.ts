/** The row that the store's lists have in common with the ways to earn. */
export { RewardTouchableItem } from './RewardTouchableItem';
