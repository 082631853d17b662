import { useEffect } from 'react';

import { actions as challenges, selectors as challengeSelectors } from '@/challenges/model';
import { actions as communities, selectors as communitySelectors } from '@/communities';
import { selectors as core } from '@/core';
import { MAX_COUNT } from '@/core/constants';
import { appEvents, type InAppDeepLink } from '@/core/eventBus';
import { LIST_AGE, useReturn } from '@/core/hooks/useReturn';
import { useTranslator } from '@/core/hooks/useTranslator';
import { withLogic } from '@/core/logic';
import { navigateFrom, type ScreenProps } from '@/core/navigationRef';
import { ROUTES } from '@/core/routes';
import { useAppDispatch, useAppSelector, type AppThunk } from '@/core/state';
import { actions as events, selectors as eventSelectors } from '@/events';
import { actions as onboarding } from '@/onboarding';
import { actions as rewardActions, selectors as rewards } from '@/rewards';
import { constants as session } from '@/session';
import { actions as settings, selectors as settingsSelectors } from '@/settings';
import { baseColors } from '@/theme';

const { corporateAccountLinkSuccess, corporateAccountLinkError } = session.CORPORATE_ACCOUNT_LINK;

/** The tab opens with one load, and not with another one as it comes into view. */
const MOMENT = 1000;

const page = { maxCount: MAX_COUNT, start: 0 };

const loadChallenges = (): AppThunk => (dispatch, getState) => {
  // The list of challenges shows the same rows, and keeps its length.
  const held = challengeSelectors.getMyChallenges(getState()).length;
  const query = { filter: 'attending', start: 0, maxCount: Math.max(MAX_COUNT, held) } as const;
  void dispatch(challenges.getChallengesList(query, true));
  // Home loads the goals, and may have failed.
  const hasGoals = challengeSelectors.getMyPersonalGoals(getState()).length > 0;
  if (!hasGoals && !challengeSelectors.isLoadingChallenges(getState())) {
    void dispatch(challenges.getOwnChallenges());
  }
};

const loadCompany = (): AppThunk => (dispatch, getState) => {
  const { companyId } = core.getCurrentUser(getState());
  if (!companyId) return;
  void dispatch(settings.getCompanyTasks(companyId));
  void dispatch(settings.getCompanyFeatures(companyId));
};

const loadMe = (): AppThunk => (dispatch, getState) => {
  const { userId } = core.getCurrentUser(getState());
  void dispatch(challenges.getChallengesList({ filter: 'uncompletedCarousel', ...page }, true));
  void dispatch(communities.getCommunities({ filter: 'attending', limit: 10, start: 0 }, true));
  if (userId) void dispatch(events.getUpcomingEvents(userId, 'myItems'));
  void dispatch(
    core.isFernwise(getState())
      ? challenges.getChallengeRecommendations()
      : challenges.getRecommendedGoals(),
  );
};

/** What the home tab loads first. */
const loadStanding = (): AppThunk => (dispatch, getState) => {
  void dispatch(challenges.getOwnChallenges());
  void dispatch(rewardActions.getUserLevels('week'));
  if (Number(core.getIsHealthSurveyEnabled(getState()))) {
    void dispatch(onboarding.getHealthSurveyResults());
  }
};

/** The bands end at whole scores, whatever the member's language makes of them. */
function getScoreColor(score: number): string {
  if (score < 50) return baseColors.dangerDarker;
  return score <= 61 ? baseColors.warnDarker : baseColors.successDarker;
}

export const WithMeBase = withLogic(function useMe({
  navigation,
}: Pick<ScreenProps, 'navigation'>) {
  const i18n = useTranslator();
  const dispatch = useAppDispatch();
  const isCompleted = useAppSelector(settingsSelectors.isHealthSurveyCompleted);
  const date = useAppSelector(settingsSelectors.getUpdatedFromNowTime);
  const myChallenges = useAppSelector(challengeSelectors.getMyRunningChallenges);
  const numHeld = useAppSelector(challengeSelectors.getMyChallenges).length;
  const total = useAppSelector(challengeSelectors.getMyChallengesCount);

  useEffect(() => {
    navigation.setOptions({ headerShown: false });
    dispatch(loadCompany());
    dispatch(loadMe());
    dispatch(loadChallenges());
  }, [dispatch, navigation]);
  useReturn(navigation, LIST_AGE, () => {
    dispatch(loadMe());
    dispatch(loadStanding());
  });
  useReturn(navigation, MOMENT, () => dispatch(loadChallenges()));

  useEffect(() => {
    const onLink = ({ link }: InAppDeepLink) => {
      if (link !== corporateAccountLinkSuccess && link !== corporateAccountLinkError) return;
      navigateFrom(navigation, ROUTES.me());
      navigation.push(ROUTES.linkAccounts());
    };
    appEvents.on('InAppDeepLink', onLink);
    return () => appEvents.off('InAppDeepLink', onLink);
  }, [navigation]);

  const open = (route: 'setPersonalGoal' | 'challenges') => () =>
    navigateFrom(navigation, ROUTES[route](), { myTab: myChallenges.length });
  return {
    i18n,
    goals: useAppSelector(challengeSelectors.getMyPersonalGoals),
    myChallenges,
    /** Only the first page may be here. */
    numChallenges: Math.max((Number(total) || 0) - numHeld, 0) + myChallenges.length,
    achievements: useAppSelector(rewards.getEarnedAchievements),
    communities: useAppSelector((state) => communitySelectors.getMyCommunities(state)),
    events: useAppSelector(eventSelectors.getMyEventsSelector),
    // Comes as 0 or 1.
    isScoreShown: Boolean(Number(useAppSelector(core.getIsHealthSurveyEnabled))),
    score: useAppSelector(settingsSelectors.getScore),
    scoreColor: getScoreColor(Number(useAppSelector(settingsSelectors.getProgress)?.score ?? 0)),
    updated: isCompleted && date ? i18n.t('wellbeing.lastUpdated', { date }) : undefined,
    goalsChallengesTitle: (list: readonly unknown[], isGoal: boolean) =>
      i18n.t(
        `me_page_titles.${isGoal ? 'goal' : 'challenge'}.${list.length === 1 ? 'singular' : 'plural'}`,
      ),
    openGoals: open('setPersonalGoal'),
    openChallenges: open('challenges'),
    openRow: (route: RowRoute) => navigateFrom(navigation, ROUTES[route](), { myTab: true }),
  };
});

export type RowRoute =
  | 'activityLog'
  | 'wellbeingScore'
  | 'profileEditor'
  | 'myAchievements'
  | 'communities'
  | 'eventsAll';
