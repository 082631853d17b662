import { useTranslator } from '@/core/hooks/useTranslator';
import { withLogic } from '@/core/logic';
import type { AppNavigation } from '@/core/navigationRef';
import { useAppDispatch, useAppSelector } from '@/core/state';

import { getLikes } from '../actions';
import { getLikesByTypeAndId, isLoadingLikes } from '../selectors';
import type { Id, ItemKind } from '../types';
import { usePeoplePages } from '../usePeoplePages';

export interface LikesProps {
  navigation: AppNavigation;
  likedItemType: ItemKind;
  likedItemId: Id;
  /** How many the post has. */
  likeCount?: number;
}

const NONE: Id[] = [];

export const WithLikesBase = withLogic(function useLikes(props: LikesProps) {
  const { likedItemType, likedItemId, likeCount } = props;
  const i18n = useTranslator();
  const dispatch = useAppDispatch();
  const isLoading = useAppSelector(isLoadingLikes);
  const ids =
    useAppSelector((state) => getLikesByTypeAndId(state, likedItemType, likedItemId)) ?? NONE;
  const loadMoreLikes = usePeoplePages(
    (offset) => dispatch(getLikes(likedItemType, likedItemId, offset)),
    { held: ids.length, total: likeCount, isLoading },
  );
  return {
    likes: [...new Set(ids)],
    title: i18n.t('likesReceivedLabel'),
    closeText: i18n.t('close'),
    loadMoreLikes,
  };
});
