/*
 * Table of screens and widgets that can be drawn without importing their modules up front. Each
 * entry gives lazy a function that imports the module, so nothing is requested until lazy calls
 * it, and the name of the component; path and name have to be changed together with the component.
 */
import { lazy } from '@/ui/lazy';

export const components = {
  // Screens
  Challenges: lazy(() => import('./Challenges'), 'Challenges'),
  ChallengesByType: lazy(() => import('./ChallengesByType'), 'ChallengesByType'),
  // Widgets
  ChallengeImage: lazy(() => import('./ChallengeImage'), 'ChallengeImage'),
  ChallengeListItem: lazy(() => import('./ChallengeListItem'), 'ChallengeListItem'),
  ChallengeProgressCircle: lazy(
    () => import('./ChallengeProgressCircle'),
    'ChallengeProgressCircle',
  ),
  ExploreChallenges: lazy(() => import('./ExploreChallenges'), 'ExploreChallenges'),
  GoalsInfo: lazy(() => import('./GoalsInfo'), 'GoalsInfo'),
  JoinChallengeByTeamId: lazy(() => import('./JoinChallengeByTeamId'), 'JoinChallengeByTeamId'),
  PersonalGoals: lazy(() => import('./PersonalGoals'), 'PersonalGoals'),
  PersonalGoalsList: lazy(() => import('./PersonalGoalsList'), 'PersonalGoalsList'),
  RecommendedGoalsCarousel: lazy(
    () => import('./RecommendedGoalsCarousel'),
    'RecommendedGoalsCarousel',
  ),
};
