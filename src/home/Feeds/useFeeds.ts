/*
 * Holds the logic of the home tab: what is loaded when it opens, when the member returns to it,
 * when the language changes and when the app comes to the front. The cards register themselves in
 * `cards`, and one `cards.refresh()` reloads those that did. The feed's list is kept in a ref,
 * because only the handler of the tab press needs it and a change of it should draw nothing.
 */
import dayjs from 'dayjs';
import { useCallback, useEffect, useRef, useState } from 'react';
import { AppState } from 'react-native';

import { selectors as core } from '@/core';
import { LIST_AGE, useReturn } from '@/core/hooks/useReturn';
import { useTranslator } from '@/core/hooks/useTranslator';
import { withLogic } from '@/core/logic';
import { navigateFrom, type ScreenProps } from '@/core/navigationRef';
import { ROUTES } from '@/core/routes';
import { useAppDispatch, useAppSelector, type AppThunk } from '@/core/state';
import { tracker } from '@/core/tracker';
import { PromoterScoreService, selectors as feed } from '@/feed';
import { actions as notifications } from '@/notifications';
import { actions as onboarding } from '@/onboarding';
import { selectors as rewards } from '@/rewards';
import { actions as sessionActions, selectors as session } from '@/session';

import { createCards } from '../cards';
import { actions as resources } from '../resources';

import { useOpenings } from './useOpenings';

const DAYS_TO_KNOW_THE_PROGRAMME = 30;

/**
 * Passed to `useState` as a function, so the cards are created once per mount. `Register` is
 * derived from it, which lets the compiler check the names used in `FeedsHeader`.
 */
const createHomeCards = () => createCards('header', 'challenges', 'content', 'findFriend');
export type Register = ReturnType<typeof createHomeCards>['register'];

/** Asks members who know the programme how they like it; the survey's service decides when. */
const showSurvey = (): AppThunk => (_dispatch, getState) => {
  const registered = core.getUserDateRegistered(getState());
  // The settings are given before the survey is enabled. `diff` counts whole days: 30 days since
  // registration are enough, 29 days and 23 hours count as 29 and are not. Without a registration
  // date the answer is false.
  PromoterScoreService.configure({
    user: core.getCurrentUser(getState()),
    isWootricEnabled: session.getCompanyConfiguration(getState()).isWootricEnabled,
    isMonthOrMoreOnPlatform:
      Boolean(registered) && dayjs().diff(registered, 'day') >= DAYS_TO_KNOW_THE_PROGRAMME,
  });
  PromoterScoreService.enableSurvey();
};

const updateNotifications = (): AppThunk => (dispatch, getState) => {
  // The platform may have failed to say at the sign-in who the member is.
  if (!core.getCurrentUserId(getState())) void dispatch(sessionActions.loadInitData());
  // Not awaited: the requests run side by side, and neither waits for the sign-in data above.
  void dispatch(notifications.getUnreadCount());
  void dispatch(notifications.getAllNotifications());
};

export const WithFeedsBase = withLogic(function useFeeds({
  navigation,
}: Pick<ScreenProps, 'navigation'>) {
  const i18n = useTranslator();
  const dispatch = useAppDispatch();
  const [cards] = useState(createHomeCards);
  const list = useRef<{ scrollTop: () => void } | null>(null);
  useOpenings(navigation);

  // The feed stamps its next page as soon as the list below is there.
  const [areLinksDue] = useState(useAppSelector(feed.isRefreshAllowed));
  // `areLinksDue` is the answer from the first render, held in state. It does not change when the
  // feed later updates its refresh time, so this effect runs once per mount.
  useEffect(() => {
    dispatch(showSurvey());
    if (areLinksDue) void dispatch(resources.getResourceLinks());
  }, [areLinksDue, dispatch]);

  // Names of challenges, levels and links come from the platform, in the member's language.
  const language = useAppSelector(core.getCurrentUserLanguage);
  // Remembers the language the content was loaded in. The first run of the effect finds both equal
  // and does nothing, so opening the tab causes no second load.
  const shownLanguage = useRef(language);
  useEffect(() => {
    if (shownLanguage.current === language) return;
    shownLanguage.current = language;
    cards.refresh();
    void dispatch(resources.getResourceLinks());
  }, [cards, dispatch, language]);

  // What the cards call today ends at midnight, too.
  useReturn(navigation, LIST_AGE, () => {
    // The tasks are dispatched separately because their card is not registered in `cards`.
    cards.refresh();
    void dispatch(onboarding.getUserTasks());
  });
  useEffect(() => {
    // A repeated report of the same state is skipped. Going from active to background and back
    // logs two events but updates the notifications once, on the return.
    let last = AppState.currentState;
    const listener = AppState.addEventListener('change', (nextAppState) => {
      if (nextAppState === last) return;
      last = nextAppState;
      if (nextAppState === 'active') dispatch(updateNotifications());
      tracker.logEvent('app_state_change', { nextAppState });
    });
    return () => listener.remove();
  }, [dispatch]);

  useEffect(
    () =>
      navigation.getParent()?.addListener('tabPress', (event) => {
        // Stops the navigator's own reaction to the press, so both cases have to be handled here:
        // scroll to the top when this screen is in front, otherwise go to the feeds.
        event.preventDefault();
        if (list.current && navigation.isFocused()) list.current.scrollTop();
        else navigateFrom(navigation, ROUTES.feeds());
      }),
    [navigation],
  );

  return {
    register: cards.register,
    areRecommendationsShown: useAppSelector(rewards.isEarnPartnersEnabled),
    emptyListMessage: i18n.t('feeds.emptyListHomePage'),
    keepList: useCallback((handle: typeof list.current) => {
      // The callback around this never changes, so the list does not see a new `onRef` on each
      // render.
      list.current = handle;
    }, []),
    // Covers what lies outside the posts, the notifications and the registered cards.
    refreshContent() {
      dispatch(updateNotifications());
      cards.refresh();
    },
  };
});
