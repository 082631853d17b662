/*
 * Maps component names to lazy wrappers, so that reading the map loads none of the modules behind
 * it. Each import stands inside a function that the wrapper can call later, and the second
 * argument names the export to take from the loaded module. Screens and the smaller widgets that
 * they are built from share the one map.
 */
import { lazy } from '@/ui/lazy';

/**
 * Each key equals its export name, but two differ from their module:
 * CompetitionActivityHistoryDetails comes from DayDetails, and GoalActivityHistoryDetails from
 * GoalPeriodDetails. The paths stay literal strings because the bundler resolves them at build
 * time, so they cannot be built from the keys.
 */
export const components = {
  // Screens
  ActivityLog: lazy(() => import('./ActivityLog'), 'ActivityLog'),
  ActivityLogModal: lazy(() => import('./ActivityLogModal'), 'ActivityLogModal'),
  ActivityTrackingCalendar: lazy(
    () => import('./ActivityTrackingCalendar'),
    'ActivityTrackingCalendar',
  ),
  ActivityTrackingList: lazy(() => import('./ActivityTrackingList'), 'ActivityTrackingList'),
  ActivityTrackingModal: lazy(() => import('./ActivityTrackingModal'), 'ActivityTrackingModal'),
  ChooseActivityList: lazy(() => import('./ChooseActivityList'), 'ChooseActivityList'),
  OverTrackingModal: lazy(() => import('./OverTrackingModal'), 'OverTrackingModal'),
  TrackActivityDatepicker: lazy(
    () => import('./TrackActivityDatepicker'),
    'TrackActivityDatepicker',
  ),
  TrackActivityForm: lazy(() => import('./TrackActivityForm'), 'TrackActivityForm'),
  CompetitionActivityHistory: lazy(
    () => import('./CompetitionActivityHistory'),
    'CompetitionActivityHistory',
  ),
  CompetitionActivityHistoryDetails: lazy(
    () => import('./DayDetails'),
    'CompetitionActivityHistoryDetails',
  ),
  CongratsFirstTrackChallenge: lazy(
    () => import('./CongratsFirstTrackChallenge'),
    'CongratsFirstTrackChallenge',
  ),
  GoalActivityHistory: lazy(() => import('./GoalActivityHistory'), 'GoalActivityHistory'),
  GoalActivityHistoryDetails: lazy(
    () => import('./GoalPeriodDetails'),
    'GoalActivityHistoryDetails',
  ),
  GoalInfo: lazy(() => import('./GoalInfo'), 'GoalInfo'),
  PreviousGoals: lazy(() => import('./PreviousGoals'), 'PreviousGoals'),
  // Widgets
  ActivityList: lazy(() => import('./ActivityList'), 'ActivityList'),
  ActivityListSearch: lazy(() => import('./ActivityListSearch'), 'ActivityListSearch'),
  ActivityLogItem: lazy(() => import('./ActivityLogItem'), 'ActivityLogItem'),
  ActivityLogList: lazy(() => import('./ActivityLogList'), 'ActivityLogList'),
  ActivityTrackItem: lazy(() => import('./ActivityTrackItem'), 'ActivityTrackItem'),
  RecentActivityLog: lazy(() => import('./RecentActivityLog'), 'RecentActivityLog'),
};
