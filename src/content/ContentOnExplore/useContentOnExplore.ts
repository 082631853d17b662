import { useEffect } from 'react';

import { useEffectEvent } from '@/core/hooks/useEffectEvent';
import { useRefreshable, type OnRefreshable } from '@/core/hooks/useRefreshable';
import { useTranslator } from '@/core/hooks/useTranslator';
import { withLogic } from '@/core/logic';
import type { AppNavigation } from '@/core/navigationRef';
import { ROUTES } from '@/core/routes';
import { isFernwise } from '@/core/selectors';
import { useAppDispatch, useAppSelector } from '@/core/state';
import type { CarouselProps } from '@/ui/Carousel';

import { getRecommendedContent } from '../actions';
import type { CarouselItemProps } from '../CarouselItem/useCarouselItem';
import { CATEGORIES, TYPES } from '../constants';
import * as selectors from '../selectors';
import type { ContentItem } from '../types';

type Styles = Pick<
  CarouselProps<ContentItem>,
  | 'firstItem'
  | 'onSnapToItem'
  | 'mainContainerStyle'
  | 'separator'
  | 'viewAllText'
  | 'viewAllButtonStyle'
  | 'titleContainerStyle'
>;

export interface ContentOnExploreProps
  extends Styles, Pick<CarouselItemProps, 'imageStyle' | 'detailsContainer'> {
  navigation: AppNavigation;
  /** How far the explore tab is with its own loads. */
  exploreLoadingStatus?: { isLoadingAllExplore?: boolean; initialLoadDataComplete?: boolean };
  onRef?: OnRefreshable;
}

export const WithContentOnExploreBase = withLogic(function useContentOnExplore({
  navigation,
  exploreLoadingStatus = {},
  onRef,
}: ContentOnExploreProps) {
  const i18n = useTranslator();
  const dispatch = useAppDispatch();
  const isFern = useAppSelector(isFernwise);
  const isLoadingContent = useAppSelector(selectors.isLoadingContent);
  const isUnanswered = useAppSelector(selectors.isRecommendedContentUnanswered);
  const isLoadingRecommended = useAppSelector(selectors.isLoadingRecommendedContent);
  const items = useAppSelector(isFern ? selectors.getAllContent : selectors.getRecommendedContent);
  const { isLoadingAllExplore, initialLoadDataComplete } = exploreLoadingStatus;
  const load = () => {
    // There the home tab loads what is shown here.
    if (isFern) return;
    void dispatch(getRecommendedContent(CATEGORIES.ALL, TYPES.RECOMMENDED, {}, true));
  };
  const loadFirst = useEffectEvent(load);
  useEffect(() => loadFirst(), []);
  useRefreshable(onRef, load);
  return {
    title: i18n.t('contentTitle'),
    items,
    hasFailed: isUnanswered && !isLoadingRecommended,
    isLoading: Boolean(
      isLoadingAllExplore ||
      !initialLoadDataComplete ||
      isLoadingContent ||
      // Those that are held stay while they are loaded anew.
      (isLoadingRecommended && !items.length),
    ),
    goToContent: () => navigation.push(ROUTES.content()),
  };
});
