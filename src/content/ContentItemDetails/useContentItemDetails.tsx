import { useEffect } from 'react';

import { ICON_CATEGORIES } from '@/core/constants';
import { useTranslator } from '@/core/hooks/useTranslator';
import { withLogic } from '@/core/logic';
import { ROUTES } from '@/core/routes';
import { isFernwise } from '@/core/selectors';
import { useAppDispatch, useAppSelector } from '@/core/state';
import { getAttributes } from '@/core/utils/accessibilityHelper';
import { getSecureImageUrl } from '@/core/utils/parsers';
import { webView } from '@/core/utils/webView';
import { baseColors, spacing } from '@/theme';
import { Button, Icon } from '@/ui';

import { bookmarkContent, markAsReadWatched } from '../actions';
import {
  getImage,
  getPreview,
  isVideoItem,
  isVideoMP4,
  itemIsCMSContent,
  secondsIntoTime,
} from '../services';

import { useItem, type ItemProps } from './useItem';

export const WithContentItemDetailsBase = withLogic(function useContentItemDetails(
  props: ItemProps,
) {
  const { navigation } = props;
  const i18n = useTranslator();
  const dispatch = useAppDispatch();
  const { item, hasFailed, retry } = useItem(props);
  const isFern = useAppSelector(isFernwise);
  const isBookmarked = item?.bookmarked === '1';
  const image = item && getSecureImageUrl(getImage(item));
  const isVideo = Boolean(item && isVideoItem(item));

  useEffect(() => {
    const onToggleBookmark = () => item && void dispatch(bookmarkContent(item, !isBookmarked));
    navigation.setOptions({
      headerRight: () => (
        <Button
          type="text"
          isNavigationButton
          {...getAttributes(i18n.t('saved'), 'library:id/bookmark', 'button', true)}
          accessibilityState={{ selected: isBookmarked }}
          aria-pressed={isBookmarked}
          onPress={onToggleBookmark}
          icon={
            <Icon
              name="bookmark"
              type={isBookmarked ? 'solid' : 'regular'}
              size={spacing.s5}
              color={baseColors.secondary}
            />
          }
        />
      ),
    });
  }, [dispatch, i18n, isBookmarked, item, navigation]);

  const { reading_time: readingTime, category_slug: slug = '', tagsArr = [] } = item ?? {};
  return {
    i18n,
    item,
    hasFailed,
    retry,
    itemIsCMSContent: itemIsCMSContent(item),
    image,
    isVideo,
    videoDuration: secondsIntoTime(readingTime),
    timeToReadLabel: readingTime ? i18n.t('content.min_read', { readingTime }) : undefined,
    labels: isFern ? [item?.category] : tagsArr.length > 1 ? tagsArr : [item?.tags],
    categoryColor: isFern
      ? (ICON_CATEGORIES[slug]?.bgr ?? baseColors.grey40)
      : baseColors.secondary,
    buttonText: i18n.t('readArticle'),
    /** Opens the page or the video of an item that the app doesn't show itself. */
    onPress() {
      if (!item) return;
      if (isVideo) void dispatch(markAsReadWatched(item.id));
      const videoUrl = isVideo && isVideoMP4(getPreview(item));
      const url = item.redirect_url || item.url;
      if (videoUrl) navigation.navigate(ROUTES.videoPlayer(), { videoUrl, posterUrl: image });
      else if (url) webView(navigation, { url, urlToCheck: item.url });
    },
  };
});
