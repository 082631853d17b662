/*
 * Feeds the likes screen with the ids of one item's likes and fetches further ones by offset. What
 * a page brings reaches the screen through the store, not through the result of the dispatch.
 */
import { usePages } from '@/core/hooks/usePages';
import { useTranslator } from '@/core/hooks/useTranslator';
import { withLogic } from '@/core/logic';
import type { AppNavigation } from '@/core/navigationRef';
import { useAppDispatch, useAppSelector } from '@/core/state';

import { getLikes } from '../actions';
import { getLikesByTypeAndId } from '../selectors';
import type { Id, ItemKind } from '../types';

export interface LikesProps {
  navigation: AppNavigation;
  likedItemType: ItemKind;
  likedItemId: Id;
  /** How many the post has. */
  likeCount?: number;
}

/**
 * One shared array, so that an item without likes gets the same reference on each render.
 */
const NONE: Id[] = [];

export const WithLikesBase = withLogic(function useLikes(props: LikesProps) {
  const { likedItemType, likedItemId, likeCount } = props;
  const i18n = useTranslator();
  const dispatch = useAppDispatch();
  const ids =
    useAppSelector((state) => getLikesByTypeAndId(state, likedItemType, likedItemId)) ?? NONE;
  const pages = usePages((offset) => dispatch(getLikes(likedItemType, likedItemId, offset)), {
    shown: ids.length,
    held: ids.length,
    total: likeCount ?? 0,
  });
  // The Set keeps the list's keys unique. Paging counts the ids before that: 1, 2, 2 are three to
  // usePages but two rows.
  return {
    likes: [...new Set(ids)],
    title: i18n.t('likesReceivedLabel'),
    closeText: i18n.t('close'),
    loadMoreLikes: pages.loadMore,
    hasFailed: pages.hasFailed,
    retry: pages.retry,
  };
});
