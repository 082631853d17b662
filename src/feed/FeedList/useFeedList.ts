import { useEffect, useRef, type ComponentType, type ReactElement } from 'react';
import type { ScrollViewProps, StyleProp, ViewStyle } from 'react-native';

import { selectors as core } from '@/core';
import { useLatest } from '@/core/hooks/useLatest';
import { usePages } from '@/core/hooks/usePages';
import { LIST_AGE, useReturn } from '@/core/hooks/useReturn';
import { withLogic } from '@/core/logic';
import type { AppNavigation } from '@/core/navigationRef';
import { useAppDispatch, useAppSelector } from '@/core/state';
import type { Id } from '@/core/types';
import type { ListHandle } from '@/ui';

import * as actions from '../actions';
import * as selectors from '../selectors';
import type { FeedKind } from '../types';

/** A row that stands before the post at a place of the feed, from 0 on. */
export interface Recommendation {
  index: number;
  component: ComponentType<never>;
  /** Names the row. */
  name: string;
  /** The component also gets `navigation`. */
  props?: object;
}

export interface FeedListHandle {
  scrollTop: () => void;
}

export interface FeedListProps {
  entityType: FeedKind;
  entityId: Id;
  navigation: AppNavigation;
  /** Lets the list ask for further pages. */
  canLoadContent?: boolean;
  /** Scrolls with the posts: the rest of the host's page. */
  renderHeader?: ReactElement | (() => ReactElement | null) | null;
  /** Called after a pull has asked for the first page. */
  refreshContent?: () => void;
  recommendations?: Recommendation[] | null;
  ListEmptyComponent?: ReactElement | null;
  /** Draws no post, as for somebody who isn't a member. */
  hideFeeds?: boolean;
  /** The end of the list alone shows that something loads. */
  footerRefresh?: boolean;
  hideFooterLoader?: boolean;
  /** A value of the host's whose change redraws the rows. */
  extraData?: unknown;
  onScroll?: ScrollViewProps['onScroll'];
  /** Gets the list when it is there, and nothing when it goes. */
  onRef?: (list: FeedListHandle | null) => void;
  containerStyle?: StyleProp<ViewStyle>;
}

/** A feed's pages: anew for each audience and order, and further ones until nothing new comes. */
export const WithFeedListBase = withLogic(function useFeedList(props: FeedListProps) {
  const { entityType, entityId, navigation, canLoadContent = true, refreshContent } = props;
  const dispatch = useAppDispatch();
  const feeds = useAppSelector((state) =>
    selectors.getFeedsByTypeAndId(state, entityType, entityId),
  );
  const isLoading = useAppSelector(selectors.isLoadingStreams);
  const isLoadingMore = useAppSelector(selectors.isLoadingMoreStreams);
  const filterId = useAppSelector(selectors.getFilterId);
  const { id: order } = useAppSelector(selectors.getDisableStreamsWeights);
  const pages = usePages(
    (start) => {
      const idLessThan = start ? feeds.at(-1) : undefined;
      return dispatch(
        actions.getStreams(idLessThan, undefined, entityId, entityType, filterId, order),
      );
    },
    { shown: feeds.length, held: feeds.length, total: canLoadContent ? undefined : 0 },
  );

  // What the platform itself writes in posts is in the member's language.
  const language = useAppSelector(core.getCurrentUserLanguage);
  const feed = `${entityType}/${entityId}/${language}`;
  const question = { feed, filterId, order, canLoadContent };
  const asked = useRef(question);
  useEffect(() => {
    const last = asked.current;
    asked.current = question;
    const isOther = last.feed !== feed || last.order !== order;
    const isOpened = canLoadContent && !last.canLoadContent;
    const isFiltered = last.filterId !== filterId || isOpened;
    // Without a filter, the posts of the last one stay.
    if (isOther || (Number(filterId) !== 0 && isFiltered)) void pages.reload();
  });

  const list = useRef<ListHandle<Id>>(null);
  /** The first page would take the place of what somebody reads further down. */
  const isReading = () => {
    const shown = list.current;
    return Boolean(shown && shown.getAbsoluteLastScrollOffset() > shown.getFirstItemOffset());
  };
  const isOld = useRef(false);
  const loadTop = async (isWanted: () => boolean) => {
    // A second press waits for the first one's answer.
    isOld.current = false;
    const posts = await dispatch(
      actions.getStreams(undefined, undefined, entityId, entityType, filterId, order, isWanted),
    );
    isOld.current = !posts;
    if (posts) pages.restart(posts);
  };
  useReturn(navigation, LIST_AGE, () => {
    isOld.current = isReading();
    if (isOld.current) return false;
    if (canLoadContent) void loadTop(() => !isReading());
    return true;
  });

  return {
    list,
    /** For whoever goes back to the top of posts that were left alone. */
    loadIfOld: useLatest(() => {
      if (isOld.current) void loadTop(() => true);
    }),
    feeds,
    isLoading,
    isLoadingMore,
    isRefreshing: pages.isLoading,
    hasFailed: pages.hasFailed,
    isUnanswered: pages.isUnanswered,
    retry: pages.retry,
    loadContent: () => void pages.reload(),
    // Another try for the first page would take the place of the old posts that somebody has read to the end.
    loadMoreContent: pages.isUnanswered && feeds.length ? undefined : pages.loadMore,
    refreshContent() {
      void pages.reload();
      refreshContent?.();
    },
  };
});
