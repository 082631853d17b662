/*
 * Maps the names under which other features use the cards to modules that are imported on demand.
 * Each entry pairs an import with the name of the export to take from it, so a renamed export has
 * to be changed here as well.
 */
import { lazy } from '@/ui/lazy';

/**
 * A key need not equal its export: Carousel takes ChallengesCarousel, and Card gathers its Header
 * from another module than its Container, Body and Footer.
 */
export const components = {
  // Screens
  JoinTeamsList: lazy(() => import('./JoinTeamsList'), 'JoinTeamsList'),
  // Widgets
  AboutChallenge: lazy(() => import('./AboutChallenge'), 'AboutChallenge'),
  BonusChallengeMark: lazy(() => import('./BonusChallengeMark'), 'BonusChallengeMark'),
  Card: {
    Container: lazy(() => import('./Card'), 'CardContainer'),
    Header: lazy(() => import('./CardHeader'), 'CardHeader'),
    Body: lazy(() => import('./Card'), 'CardBody'),
    Footer: lazy(() => import('./Card'), 'CardFooter'),
  },
  Carousel: lazy(() => import('./Carousel'), 'ChallengesCarousel'),
  ChallengeCard: lazy(() => import('./ChallengeCard'), 'ChallengeCard'),
  ChallengeCardHeaderIcon: lazy(() => import('./CardHeader'), 'ChallengeCardHeaderIcon'),
  ChallengeParticipants: lazy(() => import('./ChallengeParticipants'), 'ChallengeParticipants'),
  DatesSwiper: lazy(() => import('./DatesSwiper'), 'DatesSwiper'),
  GoalIcon: lazy(() => import('./GoalIcon'), 'GoalIcon'),
  GoalIconsSection: lazy(() => import('./RecommendedTiles'), 'GoalIconsSection'),
  GoalProgress: lazy(() => import('./GoalProgress'), 'GoalProgress'),
  GoalProgressInfo: lazy(() => import('./GoalProgressInfo'), 'GoalProgressInfo'),
  ProgressTitle: lazy(() => import('./ProgressTitle'), 'ProgressTitle'),
  WeeklyGoalTag: lazy(() => import('./WeeklyGoalTag'), 'WeeklyGoalTag'),
};
