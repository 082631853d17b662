import { selectors, services } from '@/challenges/model';

import type { RouteParams } from '@/core/navigationRef';
import type { RouteKey } from '@/core/routes';
import type { AppState } from '@/core/state';

/** A way from the place of a screen to come into a finished one. */
interface Opening {
  route: RouteKey;
  /** The key of its name. */
  text: string;
  /** What the screen needs; without it there is no way in. */
  getParams?: (state: AppState) => RouteParams | undefined;
}

/** The activity that the member tracked last, or any, for today. */
function toTrackToday(state: AppState): RouteParams | undefined {
  const units = selectors.getVisibleActivityUnits(state);
  const recent = selectors.getPreparedRecentActivities(state)[0]?.activityUnitId;
  const unit = units.find(({ unitId }) => String(unitId) === String(recent)) ?? units[0];
  return unit && { activity: { ...unit, date: services.helper.today() }, challengeId: 'calendar' };
}

/** The challenge or goal that the member has begun first. */
function toFirstChallenge(state: AppState): RouteParams | undefined {
  const [first] = selectors.getMyIsMemberChallengesFiltered(state);
  return first && { challengeId: first.challengeId };
}

/** A team challenge that the member may join. */
function toTeamChallenge(state: AppState): RouteParams | undefined {
  const found = Object.values(state.challenges.items).find(
    (one) => services.helper.isTeamChallenge(one) && services.helper.isInvite(one),
  );
  return found && { challengeId: found.challengeId };
}

export const OPENINGS: Opening[] = [
  { route: 'content', text: 'contentTitle' },
  { route: 'streams', text: 'shareAPost' },
  { route: 'settings', text: 'settings' },
  { route: 'profileEditor', text: 'myWellbeingProfile' },
  { route: 'feedback', text: 'feedback' },
  { route: 'legals', text: 'legal', getParams: () => ({ legalType: 'policy' }) },
  { route: 'trackActivityForm', text: 'trackActivity.text' },
  { route: 'activityTrackingModal', text: 'track', getParams: toTrackToday },
  { route: 'activityTrackingCalendar', text: 'activityTracking.activityTracking' },
  { route: 'activityLog', text: 'activityLog' },
  { route: 'competitionActivityHistory', text: 'progressDetails', getParams: toFirstChallenge },
  { route: 'previousGoals', text: 'previousGoalsTitle' },
  { route: 'myAchievements', text: 'my_achievements' },
  { route: 'howToEarn', text: 'dashboard.howToEarn' },
  { route: 'earnPartnersList', text: 'viewAllPartners' },
  { route: 'rewards', text: 'rewards' },
  { route: 'challenges', text: 'challenges' },
  { route: 'leaderboard', text: 'leaderboard' },
  { route: 'teamChallengeActionSheet', text: 'teams.findTeam', getParams: toTeamChallenge },
  { route: 'setPersonalGoal', text: 'goalGallery' },
  { route: 'linkAccounts', text: 'accountUnlinkingToast.danger.title' },
  { route: 'changePassword', text: 'changePasswordTitle' },
  { route: 'account', text: 'account' },
  { route: 'communities', text: 'communities' },
  { route: 'findFriendsAndFamily', text: 'invitation.findFriendsAndFamily' },
];
