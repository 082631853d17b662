import { useTranslator } from '@/core/hooks/useTranslator';
import { withLogic } from '@/core/logic';
import type { AppNavigation } from '@/core/navigationRef';
import { useAppSelector } from '@/core/state';

import { getRecommendedContent } from '../selectors';

import { ContentOnFeeds } from './ContentOnFeeds';

interface Props {
  navigation: AppNavigation;
}

const WithContentOnFeedsRecommendedBase = withLogic((_props: Props) => ({
  infoText: useTranslator().t('selectionsFromLibrary'),
  itemsCount: useAppSelector((state) => getRecommendedContent(state).length),
}));

/** The member's recommendations, between two posts. */
export const ContentOnFeedsRecommended = WithContentOnFeedsRecommendedBase(
  function ContentOnFeedsRecommended({ itemsCount, infoText, navigation }) {
    return itemsCount ? <ContentOnFeeds infoText={infoText} navigation={navigation} /> : null;
  },
);
