export { MyAchievements } from './MyAchievements';
