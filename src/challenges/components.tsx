import { lazy, Suspense, type ComponentType } from 'react';

type AnyProps = Record<string, unknown>;

/**
 * A component whose module is evaluated when it is first drawn, so that features whose components show
 * each other can load in any order.
 */
export function lazyComponent<Name extends string, Props extends object>(
  load: () => Promise<{ [K in Name]: ComponentType<Props> }>,
  name: Name,
): ComponentType<Props> {
  const Loaded = lazy(async () => ({
    default: (await load())[name] as ComponentType<object>,
  }));
  function LazyComponent(props: Props) {
    return (
      <Suspense fallback={null}>
        <Loaded {...props} />
      </Suspense>
    );
  }
  LazyComponent.displayName = name;
  return LazyComponent;
}

/** Stands in the place of a component to come, and draws nothing. */
function notBuilt(name: string): ComponentType<AnyProps> {
  const NotBuilt = () => null;
  NotBuilt.displayName = `NotBuilt(${name})`;
  return NotBuilt;
}

/** The screens and widgets of the challenges, for the features that show them inside their own. */
export const components = {
  Carousel: notBuilt('Carousel'),
  GoalsInfo: notBuilt('GoalsInfo'),
  RecentActivityLog: notBuilt('RecentActivityLog'),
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
  ActivityTrackingModal: notBuilt('ActivityTrackingModal'),
  GoalIcon: notBuilt('GoalIcon'),
  ChallengeImage: notBuilt('ChallengeImage'),
  ChallengeListItem: notBuilt('ChallengeListItem'),
  CreateChallenge: notBuilt('CreateChallenge'),
  /** The same wizard, entered at the step of the personal goal. */
  CreateChallengePersonalGoal: notBuilt('CreateChallenge'),
  ActivityTrackingCalendar: notBuilt('ActivityTrackingCalendar'),
  ActivityLog: notBuilt('ActivityLog'),
  ActivityLogModal: notBuilt('ActivityLogModal'),
  CreateEditTeam: notBuilt('CreateEditTeam'),
  JoinTeamsList: notBuilt('JoinTeamsList'),
  TrackActivityForm: notBuilt('TrackActivityForm'),
  ChooseActivityList: notBuilt('ChooseActivityList'),
  TrackActivityDatepicker: notBuilt('TrackActivityDatepicker'),
  ActivityTrackingList: notBuilt('ActivityTrackingList'),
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
  OverTrackingModal: notBuilt('OverTrackingModal'),
  TeamChallengeActionSheet: notBuilt('TeamChallengeActionSheet'),
  Card: {
    Container: notBuilt('Card.Container'),
    Header: notBuilt('Card.Header'),
    Body: notBuilt('Card.Body'),
    Footer: notBuilt('Card.Footer'),
  },
};
