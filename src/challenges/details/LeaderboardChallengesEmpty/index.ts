export { LeaderboardChallengesEmpty } from './LeaderboardChallengesEmpty';
