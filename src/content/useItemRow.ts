import type { AppNavigation } from '@/core/navigationRef';
import { ROUTES } from '@/core/routes';
import { hideKeyboardBeforePush } from '@/core/utils/modals';
import { getSecureImageUrl } from '@/core/utils/parsers';

import { getImage, getTitle, isVideoItem, secondsIntoTime } from './services';
import type { ContentItem } from './types';

export interface ItemRowProps {
  item: ContentItem;
  navigation: AppNavigation;
}

/** What a row shows of an item, on the home tab and in the library. */
export const useItemRow = ({ item, navigation }: ItemRowProps) => ({
  image: getSecureImageUrl(getImage(item)),
  title: getTitle(item),
  isVideo: isVideoItem(item),
  videoDuration: secondsIntoTime(item.reading_time),
  openItemDetails: () =>
    hideKeyboardBeforePush(ROUTES.contentDetails(), { id: item.id }, navigation),
});
