import { useLayoutEffect, useMemo, useState } from 'react';

import { MAX_COUNT } from '@/core/constants';
import { useRequestEnd } from '@/core/hooks/useRequestEnd';
import { useTranslator } from '@/core/hooks/useTranslator';
import { withLogic } from '@/core/logic';
import type { ScreenProps } from '@/core/navigationRef';
import { useAppDispatch, useAppSelector } from '@/core/state';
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

const FIRST_PAGE = { maxCount: MAX_COUNT, start: 0 };
const RUNNING = { isEnded: 0 };

/** Every list that the screen, or the explore tab behind it, shows. */
function useFirstPages(): void {
  const dispatch = useAppDispatch();
  // Before the first drawing is seen, or it would show that there is nothing.
  useLayoutEffect(() => {
    const load = (filter: Parameters<typeof actions.getChallengesList>[0]['filter'], query = {}) =>
      void dispatch(actions.getChallengesList({ filter, ...FIRST_PAGE, ...query }, true));
    load('attending', RUNNING);
    load('all', RUNNING);
    load('invites', RUNNING);
    dispatch(actions.getInvitations());
    load('company', RUNNING);
    load('recommended', { isMember: 0, ...RUNNING });
    load('recent', RUNNING);
    load('completed');
    load('user', MADE_BY_MEMBERS);
  }, [dispatch]);
}

export const WithChallengesBase = withLogic(function useChallenges(props: ChallengesProps) {
  const i18n = useTranslator();
  const [activeId, setActiveId] = useState<TabId>(() => getFirstTab(props));
  const [isLoading, setLoading] = useState(true);
  const { records, isLoadingList, loadMoreContent } = useListPages();
  useFirstPages();
  useRequestEnd(isLoadingList, () => setLoading(false));

  const company = useAppSelector(selectors.getCompanyChallenges);
  const hasRecent = useAppSelector(selectors.getRecentChallenges).length > 0;
  const topChallenge = company.find(({ isFeatured }) => Number(isFeatured));

  const { attending, completed, user } = records;
  // Whoever has left a challenge keeps it in the list that the platform counts, until the next load.
  const own = useMemo(
    () => [...new Set([...attending.filter(({ isMember }) => isMember !== 0), ...completed])],
    [attending, completed],
  );

  const isOwnTab = activeId === ATTENDED;
  const isEmpty = isOwnTab ? !own.length : !hasRecent;
  return {
    i18n,
    title: i18n.t('challenges'),
    subtitle: i18n.t('challengesSubtitle').trim(),
    tabs: TABS.map(({ id, label }) => ({ id, label: i18n.t(label) })),
    activeId,
    isOwnTab,
    handleChange: ({ id }: { id: TabId }) => setActiveId(id),
    challengeItemsToRender: isOwnTab ? own : user,
    loadMore: () =>
      isOwnTab ? loadMoreContent('attending', 'completed') : loadMoreContent('user'),
    emptyMessage: !isLoadingList && isEmpty ? i18n.t('nothing_to_show') : undefined,
    isLoading,
    invitations: useAppSelector(selectors.getActiveInvites),
    topChallenge,
    companyChallenges: company.filter((one) => one !== topChallenge),
    hasRecent,
    onCreate: useCreation(props.navigation, { dismissModal: true }),
  };
});
