import { lazy } from '@/ui/lazy';

export const components = {
  // Screens
  ChallengeDetails: lazy(() => import('./ChallengeDetails'), 'ChallengeDetails'),
  ChallengeMembers: lazy(() => import('./ChallengeMembers'), 'ChallengeMembers'),
  CreateEditTeam: lazy(() => import('./CreateEditTeam'), 'CreateEditTeam'),
  LeaderboardChallengesEmpty: lazy(
    () => import('./LeaderboardChallengesEmpty'),
    'LeaderboardChallengesEmpty',
  ),
  Leaderboards: lazy(() => import('./Leaderboards'), 'Leaderboards'),
  TeamChallengeActionSheet: lazy(
    () => import('./TeamChallengeActionSheet'),
    'TeamChallengeActionSheet',
  ),
  TeamDetails: lazy(() => import('./TeamDetails'), 'TeamDetails'),
  // Widgets
  LeaderboardsFilters: lazy(() => import('./LeaderboardsFilters'), 'LeaderboardsFilters'),
};
