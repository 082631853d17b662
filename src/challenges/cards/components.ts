import { lazy, notBuilt } from '@/ui/lazy';

export const components = {
  // Screens
  JoinTeamsList: notBuilt,
  // Widgets
  BonusChallengeMark: lazy(() => import('./BonusChallengeMark'), 'BonusChallengeMark'),
  Card: {
    Container: lazy(() => import('./Card'), 'CardContainer'),
    Header: notBuilt,
    Body: lazy(() => import('./Card'), 'CardBody'),
    Footer: lazy(() => import('./Card'), 'CardFooter'),
  },
  Carousel: notBuilt,
  ChallengeCardHeaderIcon: notBuilt,
  GoalIcon: lazy(() => import('./GoalIcon'), 'GoalIcon'),
  GoalProgress: lazy(() => import('./GoalProgress'), 'GoalProgress'),
  GoalProgressInfo: lazy(() => import('./GoalProgressInfo'), 'GoalProgressInfo'),
  ProgressTitle: lazy(() => import('./ProgressTitle'), 'ProgressTitle'),
  WeeklyGoalTag: lazy(() => import('./WeeklyGoalTag'), 'WeeklyGoalTag'),
};
