import { useCallback, useLayoutEffect, useMemo, useState } from 'react';

import { MAX_COUNT } from '@/core/constants';
import { LIST_AGE, useReturn } from '@/core/hooks/useReturn';
import { useTranslator } from '@/core/hooks/useTranslator';
import { withLogic } from '@/core/logic';
import type { AppNavigation, ScreenProps } from '@/core/navigationRef';
import { useAppDispatch, useAppSelector, type AppThunk } from '@/core/state';
import { actions, constants, selectors } from '@/challenges/model';

import { useCreation } from '../useCreation';

import { MADE_BY_MEMBERS, useListPages } from './useListPages';

const { ATTENDED, ON_AND_UPCOMING } = constants.DISPLAY_TYPES;
const TABS = [
  { id: ON_AND_UPCOMING, label: 'onAndUpcoming' },
  { id: ATTENDED, label: 'yourChallenges' },
] as const;
type TabId = (typeof TABS)[number]['id'];

export interface ChallengesProps extends ScreenProps<{ myTab?: unknown }> {
  /** The tab to open on. */
  activeTab?: string;
}

const getFirstTab = ({ activeTab, route }: ChallengesProps): TabId =>
  route.params?.myTab || activeTab === ATTENDED ? ATTENDED : ON_AND_UPCOMING;

const RUNNING = { isEnded: 0 };

type ListType = Parameters<typeof actions.getChallengesList>[0]['filter'];

/** What each tab lists: without an answer for these, nobody knows whether there is something to show. */
const LISTS: Record<TabId, ListType[]> = {
  [ON_AND_UPCOMING]: ['company', 'recent', 'user'],
  [ATTENDED]: ['attending', 'completed'],
};

const countHeld =
  (filter: ListType): AppThunk<number> =>
  (_dispatch, getState) =>
    getState().challenges[filter].ids.length;

/** Every list that the screen, or the explore tab behind it, shows; answers which of them have come. */
function useFirstPages(navigation: AppNavigation) {
  const dispatch = useAppDispatch();
  const [answers, setAnswers] = useState<Partial<Record<ListType, boolean>>>({});
  const load = useCallback(
    (isSilent: boolean) => {
      const loadFirst = async (filter: ListType, query = {}) => {
        // A list that has grown keeps its length.
        const maxCount = isSilent ? Math.max(MAX_COUNT, dispatch(countHeld(filter))) : MAX_COUNT;
        const page = await dispatch(
          actions.getChallengesList({ filter, maxCount, start: 0, ...query }, true),
        );
        if (page || !isSilent) setAnswers((others) => ({ ...others, [filter]: Boolean(page) }));
      };
      if (!isSilent) setAnswers({});
      // In its days of grace a challenge is neither running nor completed, and can still be tracked for.
      void loadFirst('attending');
      void loadFirst('all', RUNNING);
      void loadFirst('invites', RUNNING);
      dispatch(actions.getInvitations());
      void loadFirst('company', RUNNING);
      void loadFirst('recommended', { isMember: 0, ...RUNNING });
      void loadFirst('recent', RUNNING);
      void loadFirst('completed');
      void loadFirst('user', MADE_BY_MEMBERS);
    },
    [dispatch],
  );
  // Before the first drawing is seen, or it would show that there is nothing.
  useLayoutEffect(() => load(false), [load]);
  useReturn(navigation, LIST_AGE, () => load(true));
  return { answers, loadAll: () => load(false) };
}

export const WithChallengesBase = withLogic(function useChallenges(props: ChallengesProps) {
  const i18n = useTranslator();
  const [activeId, setActiveId] = useState<TabId>(() => getFirstTab(props));
  const { answers, loadAll } = useFirstPages(props.navigation);
  const isMissing = (type: ListType) => answers[type] === undefined;
  const attendingPages = useListPages('attending', !isMissing('attending'));
  const completedPages = useListPages('completed', !isMissing('completed'));
  const userPages = useListPages('user', !isMissing('user'));

  const company = useAppSelector(selectors.getCompanyChallenges);
  const hasRecent = useAppSelector(selectors.getRecentChallenges).length > 0;
  const topChallenge = company.find(({ isFeatured }) => Number(isFeatured));

  const attending = attendingPages.records;
  const completed = completedPages.records;
  const user = userPages.records;
  // What is completed stands below, and waits for the running ones: their next page would push it down.
  const isAttendingWhole = !isMissing('attending') && attendingPages.isWhole;
  // Whoever has left a challenge keeps it in the list that the platform counts, until the next load.
  const own = useMemo(
    () => [
      ...new Set([
        ...attending.filter(({ isMember }) => isMember !== 0),
        ...(isAttendingWhole ? completed : []),
      ]),
    ],
    [attending, completed, isAttendingWhole],
  );

  // The list was loaded before, and the platform may have the new one on a later page.
  const created = useAppSelector(selectors.getLastCreatedChallenge);
  const byMembers = useMemo(
    () => (!created || created.isSolo || user.includes(created) ? user : [created, ...user]),
    [created, user],
  );

  const isOwnTab = activeId === ATTENDED;
  const ownPages = isAttendingWhole ? completedPages : attendingPages;
  const pages = isOwnTab ? ownPages : userPages;
  const rows = isOwnTab ? own : byMembers;
  const isEmpty = isOwnTab ? !own.length : !hasRecent;
  const held: Partial<Record<ListType, unknown>> = {
    company: company.length,
    recent: hasRecent,
    user: user.length,
    attending: attending.length,
    completed: completed.length,
  };
  const shown = LISTS[activeId];
  const isLoading = (isEmpty || !rows.length) && shown.some(isMissing);
  const hasFailed = shown.some((type) => answers[type] === false && !held[type]);
  return {
    i18n,
    title: i18n.t('challenges'),
    subtitle: i18n.t('challengesSubtitle').trim(),
    tabs: TABS.map(({ id, label }) => ({ id, label: i18n.t(label) })),
    activeId,
    isOwnTab,
    handleChange: ({ id }: { id: TabId }) => setActiveId(id),
    challengeItemsToRender: rows,
    isLoadingMore: pages.isLoadingMore,
    loadMore: pages.loadMore,
    hasPageFailed: pages.hasFailed,
    retryPage: pages.retry,
    emptyMessage: isEmpty && !isLoading && !hasFailed ? i18n.t('nothing_to_show') : undefined,
    isLoading,
    /** Until the first of all lists has come. */
    isOpening: !Object.keys(answers).length,
    hasFailed: hasFailed && !isLoading,
    reload: loadAll,
    invitations: useAppSelector(selectors.getActiveInvites),
    topChallenge,
    companyChallenges: company.filter((one) => one !== topChallenge),
    hasRecent,
    onCreate: useCreation(props.navigation, { dismissModal: true }),
  };
});
