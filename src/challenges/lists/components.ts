import { lazy, notBuilt } from '@/ui/lazy';

export const components = {
  // Screens
  Challenges: notBuilt,
  ChallengesByType: notBuilt,
  // Widgets
  ChallengeImage: lazy(() => import('./ChallengeImage'), 'ChallengeImage'),
  ChallengeListItem: lazy(() => import('./ChallengeListItem'), 'ChallengeListItem'),
  ChallengeProgressCircle: lazy(
    () => import('./ChallengeProgressCircle'),
    'ChallengeProgressCircle',
  ),
  ExploreChallenges: notBuilt,
  GoalsInfo: notBuilt,
  JoinChallengeByTeamId: notBuilt,
  PersonalGoals: notBuilt,
  RecommendedGoalsCarousel: notBuilt,
};
