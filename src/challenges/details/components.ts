import { notBuilt } from '@/ui/lazy';

export const components = {
  // Screens
  ChallengeDetails: notBuilt,
  ChallengeMembers: notBuilt,
  CreateEditTeam: notBuilt,
  LeaderboardChallengesEmpty: notBuilt,
  Leaderboards: notBuilt,
  TeamChallengeActionSheet: notBuilt,
  TeamDetails: notBuilt,
  // Widgets
  LeaderboardsFilters: notBuilt,
};
