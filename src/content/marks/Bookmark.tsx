import { useTranslator } from '@/core/hooks/useTranslator';
import { withLogic } from '@/core/logic';
import { useAppDispatch } from '@/core/state';
import { baseColors } from '@/theme';
import { Icon } from '@/ui';

import { bookmarkContent } from '../actions';
import type { ContentItem } from '../types';

const ICON_SIZE = 16;

const WithBookmarkBase = withLogic(function useBookmark({ item }: { item: ContentItem }) {
  const i18n = useTranslator();
  const dispatch = useAppDispatch();
  const isBookmarked = item.bookmarked === '1';
  return {
    label: i18n.t('saved'),
    isBookmarked,
    toggleBookmark: () => void dispatch(bookmarkContent(item, !isBookmarked)),
  };
});

/** Marks a saved item; a press takes it off the saved ones. */
export const Bookmark = WithBookmarkBase(function Bookmark(props) {
  return props.isBookmarked ? (
    <Icon
      name="bookmark"
      type="solid"
      size={ICON_SIZE}
      color={baseColors.secondary}
      accessibilityLabel={props.label}
      testID="library:id/saved"
      onPress={props.toggleBookmark}
    />
  ) : null;
});
