export { AchievementsCarousel } from './AchievementsCarousel';
