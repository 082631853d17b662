import { type ReactElement, type Ref } from 'react';
import type { ScrollViewProps } from 'react-native';

import { usePages } from '@/core/hooks/usePages';
import { useTranslator } from '@/core/hooks/useTranslator';
import { withLogic } from '@/core/logic';
import type { AppNavigation } from '@/core/navigationRef';
import { getCurrentUser, isFernwise } from '@/core/selectors';
import { useAppDispatch, useAppSelector } from '@/core/state';
import type { ListHandle } from '@/ui';

import { getContent } from '../actions';
import { CATEGORIES, PAGE, SMALL_PAGE } from '../constants';
import type { Search } from '../ContentSearch';
import { getContentByPath, getContentCountByPath, getHeldCountByPath } from '../selectors';
import { getContentEmptyListParams, getLimitParams, getRequestParams } from '../services';
import type { ContentItem, Id, ListPath, ListType } from '../types';
import { isOnItsWay, type LoadStage } from '../useListLoads';

export interface ItemListProps extends Pick<
  ScrollViewProps,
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
  listRef?: Ref<ListHandle<ContentItem>>;
}

/** Further pages of a list; the first one is its host's, or the search's. */
function useFurtherPages(props: ItemListProps, path: ListPath, items: ContentItem[]) {
  const { category, isMoreTab } = props;
  const { search, stage: searchStage } = props.search;
  const dispatch = useAppDispatch();
  const isFern = useAppSelector(isFernwise);
  const held = useAppSelector((state) => getHeldCountByPath(state, path));
  const count = useAppSelector((state) => getContentCountByPath(state, path));
  const isBusy = search ? searchStage !== 'ready' : props.stage === 'loading';

  const pages = usePages(
    async (start) => {
      if (!start) return items;
      const params =
        isMoreTab && !search
          ? { clientExternalOnly: 1 as const, ...getLimitParams(start, SMALL_PAGE) }
          : // The results of a search go on as they began: by category, also where the chips are tags.
            getRequestParams(path[1], category, start, PAGE, search, !isFern && !search);
      const answer = await dispatch(
        getContent(path[0], params, false, path[1], undefined, Boolean(search)),
      );
      return answer?.response;
    },
    { shown: items.length, question: [path, search, isBusy], held, total: isBusy ? 0 : count },
  );
  return {
    isLoadingMore: pages.isLoadingMore,
    hasPageFailed: pages.hasFailed,
    retryPage: pages.retry,
    loadMoreContent: pages.loadMore,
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
    ...useFurtherPages(props, path, found),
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
