import { useEffect, useMemo, useRef, useState } from 'react';

import type { ReactionSummary } from '@/feed';
import { useEffectEvent } from '@/core/hooks/useEffectEvent';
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
/** So many rows are more than a screen shows. */
const SCREENFUL = 20;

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
  const pages = usePages((offset) => dispatch(getReactions(likedItemType, likedItemId, offset)), {
    held: ids.length,
    total: reactionsCount ?? 0,
  });
  const isLoading = pages.isLoading || pages.isLoadingMore;

  const [applied] = useState(props.appliedReactions ?? NO_SUMMARIES);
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
  const [activeTab, setActiveTab] = useState(ALL);
  const shown = reactions.filter(({ slug }) => activeTab === ALL || slug === activeTab);

  // A page may bring nobody of the chosen kind, and a list that doesn't grow asks for no other one.
  const wanted = useRef(SCREENFUL);
  const count = applied.find(({ slug }) => slug === activeTab)?.count ?? 0;
  const fill = useEffectEvent(() => {
    if (shown.length < Math.min(wanted.current, Number(count)) && !pages.hasFailed) {
      pages.loadMore();
    }
  });
  useEffect(() => fill(), [isLoading, activeTab]);

  return {
    reactions: shown,
    tabs,
    activeTab,
    onActiveTabChange({ id }: { id: Id }) {
      wanted.current = SCREENFUL;
      setActiveTab(String(id));
    },
    loadMoreReactions() {
      wanted.current = shown.length + 1;
      pages.loadMore();
    },
    isLoading,
    hasFailed: pages.hasFailed,
    retry: pages.retry,
    closeText: i18n.t('close'),
  };
});
