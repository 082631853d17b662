/*
 * Supplies the reactions sheet with its rows, tabs and paging. The loaded reactions of all kinds
 * come from the store and the active tab only filters them, so the offset runs over all kinds
 * whichever tab is open. The tabs are built from the summaries passed on opening, with their
 * emojis matched by slug.
 */
import { useMemo, useState } from 'react';

import type { ReactionSummary } from '@/feed';
import { usePages } from '@/core/hooks/usePages';
import { useTranslator } from '@/core/hooks/useTranslator';
import { withLogic } from '@/core/logic';
import type { AppNavigation } from '@/core/navigationRef';
import { useAppDispatch, useAppSelector } from '@/core/state';

import { getReactions } from '../actions';
import * as selectors from '../selectors';
import type { Id, ItemKind } from '../types';

export interface ReactionsListProps {
  navigation: AppNavigation;
  likedItemType: ItemKind;
  likedItemId: Id;
  /** Of the post, as the sheet opens. */
  appliedReactions?: ReactionSummary[];
  reactionsCount?: number;
}

const ALL = 'ALL';
const NONE: Id[] = [];
const NO_SUMMARIES: ReactionSummary[] = [];

export const WithReactionsList = withLogic(function useReactionsList(props: ReactionsListProps) {
  const { likedItemType, likedItemId, reactionsCount } = props;
  const i18n = useTranslator();
  const dispatch = useAppDispatch();
  const kinds = useAppSelector(selectors.getAvailableReactions);
  const ids =
    useAppSelector((state) =>
      selectors.getReactionsByTypeAndId(state, likedItemType, likedItemId),
    ) ?? NONE;
  const reactions = useAppSelector((state) => selectors.getReactionsById(state, ids));
  // Taken on the first render only, so the tabs keep their counts and order while the sheet is
  // open.
  const [applied] = useState(props.appliedReactions ?? NO_SUMMARIES);
  const [activeTab, setActiveTab] = useState(ALL);
  const shown = reactions.filter(({ slug }) => activeTab === ALL || slug === activeTab);
  // The ALL tab has no summary, so its limit is Infinity and only reactionsCount sets the total.
  const count = applied.find(({ slug }) => slug === activeTab)?.count ?? Infinity;
  // Of 30 reactions with 2 in the active tab, the total is 30 until both are shown and 0 from then
  // on.
  const pages = usePages((offset) => dispatch(getReactions(likedItemType, likedItemId, offset)), {
    shown: shown.length,
    held: ids.length,
    // The pages hold all kinds; once a tab shows as many as it says, the others may wait.
    total: shown.length < count ? (reactionsCount ?? 0) : 0,
  });

  // Sorts by count, largest first. The sort is stable, so equal counts keep the reversed order: a,
  // b, c with 1, 3, 3 become c, b, a. The copy is needed because reverse would change the state's
  // array in place.
  const tabs = useMemo(
    () => [
      { id: ALL, label: i18n.t('all'), image: undefined },
      ...[...applied]
        .reverse()
        .sort((one, other) => Number(other.count) - Number(one.count))
        .map(({ slug, count }) => ({
          id: slug,
          label: String(count),
          image: kinds.find((kind) => kind.slug === slug)?.emoji,
        })),
    ],
    [applied, i18n, kinds],
  );
  return {
    reactions: shown,
    tabs,
    activeTab,
    onActiveTabChange: ({ id }: { id: Id }) => setActiveTab(String(id)),
    loadMoreReactions: pages.loadMore,
    isLoading: pages.isLoading || pages.isLoadingMore,
    hasFailed: pages.hasFailed,
    retry: pages.retry,
    closeText: i18n.t('close'),
  };
});
