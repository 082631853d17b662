/*
 * Gives other features one map of challenge components, whether or not a component exists yet.
 * lazyComponent wraps a dynamic import in React's lazy and its own Suspense, so the module loads
 * at the first drawing; notBuilt fills the remaining names with components that draw nothing. Both
 * run once, while the map is built, and so each entry keeps one identity for as long as the app
 * runs.
 */
import { lazy, Suspense, type ComponentType } from 'react';

/**
 * Lets a placeholder accept whatever props its callers already pass.
 */
type AnyProps = Record<string, unknown>;

/**
 * A component whose module is evaluated when it is first drawn, so that features whose components show
 * each other can load in any order.
 */
function lazyComponent<Name extends string, Props extends object>(
  load: () => Promise<{ [K in Name]: ComponentType<Props> }>,
  name: Name,
): ComponentType<Props> {
  // React's lazy wants a module with a default export, so the named export is put in that place.
  // Call lazyComponent outside of rendering: each call makes a new component type, and React would
  // mount it afresh and lose its state.
  const Loaded = lazy(async () => ({
    default: (await load())[name] as ComponentType<object>,
  }));
  // The boundary belongs to the component itself, so while the module loads only this spot stays
  // empty and the screen around it remains. A failed import is not caught here; it is thrown to
  // the nearest error boundary.
  function LazyComponent(props: Props) {
    return (
      <Suspense fallback={null}>
        <Loaded {...props} />
      </Suspense>
    );
  }
  // Without this, each wrapper would appear under the same name, LazyComponent, in React's tools
  // and warnings.
  LazyComponent.displayName = name;
  return LazyComponent;
}

/** Stands in the place of a component to come, and draws nothing. */
function notBuilt(name: string): ComponentType<AnyProps> {
  const NotBuilt = () => null;
  // The name tells a placeholder from a real component that happens to draw nothing.
  NotBuilt.displayName = `NotBuilt(${name})`;
  return NotBuilt;
}

/** The screens and widgets of the challenges, for the features that show them inside their own. */
export const components = {
  Carousel: notBuilt('Carousel'),
  GoalsInfo: notBuilt('GoalsInfo'),
  RecentActivityLog: lazyComponent(
    () => import('./tracking/RecentActivityLog'),
    'RecentActivityLog',
  ),
  ExploreChallenges: notBuilt('ExploreChallenges'),
  Challenges: notBuilt('Challenges'),
  ChallengesByType: notBuilt('ChallengesByType'),
  ChallengeDetails: notBuilt('ChallengeDetails'),
  RecommendedGoalsCarousel: notBuilt('RecommendedGoalsCarousel'),
  LeaderboardsFilters: notBuilt('LeaderboardsFilters'),
  Leaderboards: notBuilt('Leaderboards'),
  JoinChallengeByTeamId: notBuilt('JoinChallengeByTeamId'),
  ChallengeCardHeaderIcon: notBuilt('ChallengeCardHeaderIcon'),
  ChallengeProgressCircle: notBuilt('ChallengeProgressCircle'),
  PersonalGoals: notBuilt('PersonalGoals'),
  ActivityTrackingModal: lazyComponent(
    () => import('./tracking/ActivityTrackingModal'),
    'ActivityTrackingModal',
  ),
  GoalIcon: notBuilt('GoalIcon'),
  ChallengeImage: notBuilt('ChallengeImage'),
  ChallengeListItem: notBuilt('ChallengeListItem'),
  CreateChallenge: notBuilt('CreateChallenge'),
  /** The same wizard, entered at the step of the personal goal. */
  CreateChallengePersonalGoal: notBuilt('CreateChallenge'),
  ActivityTrackingCalendar: lazyComponent(
    () => import('./tracking/ActivityTrackingCalendar'),
    'ActivityTrackingCalendar',
  ),
  ActivityLog: lazyComponent(() => import('./tracking/ActivityLog'), 'ActivityLog'),
  ActivityLogModal: lazyComponent(() => import('./tracking/ActivityLogModal'), 'ActivityLogModal'),
  CreateEditTeam: notBuilt('CreateEditTeam'),
  JoinTeamsList: notBuilt('JoinTeamsList'),
  TrackActivityForm: lazyComponent(
    () => import('./tracking/TrackActivityForm'),
    'TrackActivityForm',
  ),
  ChooseActivityList: lazyComponent(
    () => import('./tracking/ChooseActivityList'),
    'ChooseActivityList',
  ),
  TrackActivityDatepicker: lazyComponent(
    () => import('./tracking/TrackActivityDatepicker'),
    'TrackActivityDatepicker',
  ),
  ActivityTrackingList: lazyComponent(
    () => import('./tracking/ActivityTrackingList'),
    'ActivityTrackingList',
  ),
  ChallengeMembers: notBuilt('ChallengeMembers'),
  TeamDetails: notBuilt('TeamDetails'),
  CompetitionActivityHistory: notBuilt('CompetitionActivityHistory'),
  CompetitionActivityHistoryDetails: notBuilt('CompetitionActivityHistoryDetails'),
  GoalInfo: notBuilt('GoalInfo'),
  PreviousGoals: notBuilt('PreviousGoals'),
  EditChallengeImage: notBuilt('EditChallengeImage'),
  GoalActivityHistory: notBuilt('GoalActivityHistory'),
  GoalActivityHistoryDetails: notBuilt('GoalActivityHistoryDetails'),
  CongratsFirstTrackChallenge: notBuilt('CongratsFirstTrackChallenge'),
  BonusChallengeMark: notBuilt('BonusChallengeMark'),
  LeaderboardChallengesEmpty: notBuilt('LeaderboardChallengesEmpty'),
  OverTrackingModal: lazyComponent(
    () => import('./tracking/OverTrackingModal'),
    'OverTrackingModal',
  ),
  TeamChallengeActionSheet: notBuilt('TeamChallengeActionSheet'),
  Card: {
    Container: notBuilt('Card.Container'),
    Header: notBuilt('Card.Header'),
    Body: notBuilt('Card.Body'),
    Footer: notBuilt('Card.Footer'),
  },
};
