import { useState, type ReactElement, type Ref } from 'react';
import type { FlatListProps } from 'react-native';

import { useTranslator } from '@/core/hooks/useTranslator';
import { withLogic } from '@/core/logic';
import type { AppNavigation } from '@/core/navigationRef';
import { getCurrentUser, isFernwise } from '@/core/selectors';
import { useAppDispatch, useAppSelector } from '@/core/state';

import { getContent } from '../actions';
import { CATEGORIES, PAGE, SMALL_PAGE } from '../constants';
import type { Search } from '../ContentSearch';
import { getContentByPath, getContentCountByPath, getHeldCountByPath } from '../selectors';
import { getContentEmptyListParams, getLimitParams, getRequestParams } from '../services';
import type { ContentItem, Id, ListPath, ListType } from '../types';
import { isOnItsWay, type LoadStage } from '../useListLoads';

export interface ItemListHandle {
  scrollToOffset: (place: { offset: number; animated?: boolean }) => void;
}

export interface ItemListProps extends Pick<
  FlatListProps<ContentItem>,
  'onScroll' | 'onScrollBeginDrag' | 'onContentSizeChange'
> {
  navigation: AppNavigation;
  category: Id;
  type: ListType;
  /** How far the first page is. */
  stage?: LoadStage;
  /** Asks for the first page again. */
  onRetry: () => void;
  search: Search;
  /** The company's own items. */
  isMoreTab?: boolean;
  /** What scrolls with the rows. */
  header: ReactElement;
  listRef?: Ref<ItemListHandle>;
}

interface Page {
  key: string;
  /** How many rows there were before it. */
  held: number;
  stage: 'loading' | 'failed' | 'empty';
}

/** Further pages of a list. One that fails or brings nothing new ends the asking. */
function useFurtherPages(props: ItemListProps, path: ListPath) {
  const { category, isMoreTab } = props;
  const { search, stage: searchStage } = props.search;
  const dispatch = useAppDispatch();
  const isFern = useAppSelector(isFernwise);
  const held = useAppSelector((state) => getHeldCountByPath(state, path));
  const count = useAppSelector((state) => getContentCountByPath(state, path));
  const [page, setPage] = useState<Page>();
  const key = [...path, search].join('/');
  const isOwn = page?.key === key;
  const isBusy = search ? searchStage !== 'ready' : props.stage === 'loading';

  const load = async () => {
    setPage({ key, held, stage: 'loading' });
    const params =
      isMoreTab && !search
        ? { clientExternalOnly: 1 as const, ...getLimitParams(held, SMALL_PAGE) }
        : // The results of a search go on as they began: by category, also where the chips are tags.
          getRequestParams(path[1], category, held, PAGE, search, !isFern && !search);
    const answer = await dispatch(
      getContent(path[0], params, false, path[1], undefined, Boolean(search)),
    );
    const now = dispatch((_, getState) => getHeldCountByPath(getState(), path));
    setPage(answer && now !== held ? undefined : { key, held, stage: answer ? 'empty' : 'failed' });
  };
  return {
    isLoadingMore: isOwn && page.stage === 'loading',
    hasPageFailed: isOwn && page.stage === 'failed',
    retryPage: () => void load(),
    loadMoreContent() {
      const hasMore = held < count;
      if (hasMore && !isBusy && !(isOwn && page.held === held)) void load();
    },
  };
}

export const WithItemListBase = withLogic(function useItemList(props: ItemListProps) {
  const { category, type, stage, isMoreTab } = props;
  const { search, stage: searchStage } = props.search;
  const i18n = useTranslator();
  const path: ListPath = search ? [CATEGORIES.SEARCH, props.search.type] : [category, type];
  const found = useAppSelector((state) => getContentByPath(state, path));
  const companyName = useAppSelector((state) => getCurrentUser(state).companyName);
  const isWaiting = search ? searchStage === 'waiting' : isOnItsWay(stage);
  return {
    i18n,
    ...useFurtherPages(props, path),
    /** What is left of an earlier search says nothing of this one. */
    items: search && (searchStage === 'waiting' || searchStage === 'failed') ? NONE : found,
    isWaiting,
    isSearching: Boolean(search) && searchStage !== 'ready' && searchStage !== 'failed',
    hasFailed: search ? searchStage === 'failed' : stage === 'failed',
    retry: search ? props.search.retry : props.onRetry,
    emptyList: getContentEmptyListParams(category, search),
    addedBy: isMoreTab && companyName ? i18n.t('addedBy', { companyName }) : undefined,
  };
});

const NONE: ContentItem[] = [];
