export { AchievementDetails } from './AchievementDetails';
