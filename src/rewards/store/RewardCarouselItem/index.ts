export { RewardCarouselItem } from './RewardCarouselItem';
