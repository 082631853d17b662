import { useEffect } from 'react';

import { useEffectEvent } from '@/core/hooks/useEffectEvent';
import type { OnRefreshable } from '@/core/hooks/useRefreshable';
import { useTranslator } from '@/core/hooks/useTranslator';
import { withLogic } from '@/core/logic';
import type { AppNavigation } from '@/core/navigationRef';
import { ROUTES } from '@/core/routes';
import { useAppDispatch, useAppSelector, type AppThunk } from '@/core/state';
import { tracker } from '@/core/tracker';

import {
  getContent,
  getContentAndShuffle,
  getContentTags,
  updateRecommendedContent,
} from '../actions';
import { CATEGORIES, PAGE, TYPES } from '../constants';
import * as selectors from '../selectors';
import type { ContentTag } from '../types';

export interface ContentOnFeedsPromotedProps {
  navigation: AppNavigation;
  viewAllText?: string;
  isFernwise?: boolean;
  /** Gets the block while it shows something, for the home tab to refresh it. */
  onRef?: OnRefreshable;
}

const { ALL } = CATEGORIES;

/** The library as the home and explore tabs show it. */
const loadContentData =
  (isFernwise: boolean): AppThunk =>
  (dispatch) => {
    if (isFernwise) {
      const { PROMOTED, RECOMMENDED } = TYPES;
      void dispatch(getContentAndShuffle(ALL, { filters: RECOMMENDED }, true, RECOMMENDED));
      void dispatch(getContent(ALL, { filters: PROMOTED }, true, PROMOTED));
      void dispatch(getContent(ALL, { maxCount: PAGE }, true));
    } else {
      void dispatch(updateRecommendedContent());
    }
    void dispatch(getContentTags());
  };

export const WithContentOnFeedsPromotedBase = withLogic(function useContentOnFeedsPromoted({
  navigation,
  isFernwise = false,
}: ContentOnFeedsPromotedProps) {
  const i18n = useTranslator();
  const dispatch = useAppDispatch();
  const tags = useAppSelector(selectors.getContentTags);
  const slides = useAppSelector(
    isFernwise ? selectors.getPromotedContentCarousel : selectors.getRecommendedContentCarousel,
  );
  const load = () => dispatch(loadContentData(isFernwise));
  const loadFirst = useEffectEvent(load);
  useEffect(() => void loadFirst(), []);

  return {
    title: i18n.t('recommendedContentTitle'),
    slides,
    tags,
    showTagFilterButtons: !isFernwise && tags.length > 0,
    loadContentData: load,
    goToAll() {
      tracker.logEvent('library', { event: 'goToAll', from: 'feeds' });
      navigation.push(ROUTES.content());
    },
    goToTag: (tag: ContentTag) =>
      navigation.navigate(ROUTES.content(), {
        selectedCategory: tag,
        activeTab: tag,
        scrollToContent: true,
      }),
  };
});
