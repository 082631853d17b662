import { notBuilt } from '@/ui/lazy';

export const components = {
  // Screens
  JoinTeamsList: notBuilt,
  // Widgets
  BonusChallengeMark: notBuilt,
  Card: { Container: notBuilt, Header: notBuilt, Body: notBuilt, Footer: notBuilt },
  Carousel: notBuilt,
  ChallengeCardHeaderIcon: notBuilt,
  GoalIcon: notBuilt,
};
