import dayjs from 'dayjs';
import { useCallback, useEffect, useRef, useState } from 'react';

import { selectors as core } from '@/core';
import type { OnRefreshable, Refreshable } from '@/core/hooks/useRefreshable';
import { useToday } from '@/core/hooks/useToday';
import { useTranslator } from '@/core/hooks/useTranslator';
import { withLogic } from '@/core/logic';
import { navigateFrom, type ScreenProps } from '@/core/navigationRef';
import { ROUTES } from '@/core/routes';
import { useAppDispatch, useAppSelector, type AppThunk } from '@/core/state';
import { dayOf } from '@/core/utils/days';
import { PromoterScoreService, selectors as feed } from '@/feed';
import { actions as notifications } from '@/notifications';
import { selectors as rewards } from '@/rewards';
import { actions as sessionActions, selectors as session } from '@/session';

import { actions as resources } from '../resources';

import { useOpenings } from './useOpenings';
import { useReturn } from './useReturn';

/** The cards leave their data alone when the app comes back sooner. */
const REFRESH_AFTER = 300000;
const DAYS_TO_KNOW_THE_PROGRAMME = 30;

/** The cards that load anew with the feed, by their places. */
export type Register = Record<'header' | 'challenges' | 'content' | 'findFriend', OnRefreshable>;

function createCards() {
  const cards = new Map<string, Refreshable>();
  const keep =
    (place: string): OnRefreshable =>
    (card) => {
      if (card) cards.set(place, card);
      else cards.delete(place);
    };
  return {
    refresh: () => cards.forEach((card) => card.refreshContent()),
    register: {
      header: keep('header'),
      challenges: keep('challenges'),
      content: keep('content'),
      findFriend: keep('findFriend'),
    } satisfies Register,
  };
}

/** Asks members who know the programme how they like it; the survey's service decides when. */
const showSurvey = (): AppThunk => (_dispatch, getState) => {
  const registered = core.getUserDateRegistered(getState());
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
  void dispatch(notifications.getUnreadCount());
  void dispatch(notifications.getAllNotifications());
};

export const WithFeedsBase = withLogic(function useFeeds({
  navigation,
}: Pick<ScreenProps, 'navigation'>) {
  const i18n = useTranslator();
  const dispatch = useAppDispatch();
  const [cards] = useState(createCards);
  const list = useRef<{ scrollTop: () => void } | null>(null);
  const refreshTime = useRef(0);
  useOpenings(navigation);

  // The feed stamps its next page as soon as the list below is there.
  const [areLinksDue] = useState(useAppSelector(feed.isRefreshAllowed));
  useEffect(() => {
    refreshTime.current = Date.now();
    dispatch(showSurvey());
    if (areLinksDue) void dispatch(resources.getResourceLinks());
  }, [areLinksDue, dispatch]);

  // Names of challenges, levels and links come from the platform, in the member's language.
  const language = useAppSelector(core.getCurrentUserLanguage);
  const shownLanguage = useRef(language);
  useEffect(() => {
    if (shownLanguage.current === language) return;
    shownLanguage.current = language;
    cards.refresh();
    void dispatch(resources.getResourceLinks());
  }, [cards, dispatch, language]);

  // What the cards call today ends at midnight, also while the app stays open.
  const day = useToday();
  useEffect(() => {
    if (dayOf(new Date(refreshTime.current)) === day) return;
    refreshTime.current = Date.now();
    cards.refresh();
  }, [cards, day]);

  useReturn(() => {
    dispatch(updateNotifications());
    if (Date.now() - refreshTime.current <= REFRESH_AFTER || !navigation.isFocused()) return;
    refreshTime.current = Date.now();
    cards.refresh();
  });

  useEffect(
    () =>
      navigation.getParent()?.addListener('tabPress', (event) => {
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
      list.current = handle;
    }, []),
    refreshContent() {
      dispatch(updateNotifications());
      cards.refresh();
    },
  };
});
