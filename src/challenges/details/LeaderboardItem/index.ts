export { LeaderboardItem } from './LeaderboardItem';
