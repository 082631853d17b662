import { notBuilt } from '@/ui/lazy';

export const components = {
  // Screens
  Challenges: notBuilt,
  ChallengesByType: notBuilt,
  // Widgets
  ChallengeImage: notBuilt,
  ChallengeListItem: notBuilt,
  ChallengeProgressCircle: notBuilt,
  ExploreChallenges: notBuilt,
  GoalsInfo: notBuilt,
  JoinChallengeByTeamId: notBuilt,
  PersonalGoals: notBuilt,
  RecommendedGoalsCarousel: notBuilt,
};
