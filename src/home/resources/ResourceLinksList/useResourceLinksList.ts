import { MAX_COUNT } from '@/core/constants';
import { usePages } from '@/core/hooks/usePages';
import { useTranslator } from '@/core/hooks/useTranslator';
import { withLogic } from '@/core/logic';
import type { AppNavigation } from '@/core/navigationRef';
import { useAppDispatch, useAppSelector } from '@/core/state';

import * as actions from '../actions';
import { getResourceLinks, getResourceLinksCount } from '../selectors';

interface Props {
  navigation: AppNavigation;
  /** Stands on its own, under its title. */
  isPage?: boolean;
}

export const WithResourceLinksListBase = withLogic(function useResourceLinksList(_: Props) {
  const i18n = useTranslator();
  const dispatch = useAppDispatch();
  const items = useAppSelector(getResourceLinks);
  const count = useAppSelector(getResourceLinksCount);
  const pages = usePages(
    (offset) => dispatch(actions.getResourceLinks({ offset, maxCount: MAX_COUNT }, offset === 0)),
    { shown: items.length, total: count ?? 0 },
  );
  return {
    items,
    isLoading: pages.isLoading || pages.isLoadingMore,
    loadMoreContent: pages.loadMore,
    hasFailed: pages.hasFailed,
    retry: pages.retry,
    title: i18n.t('quickLinkTitle'),
    emptyListMessage: i18n.t('noResources'),
  };
});
