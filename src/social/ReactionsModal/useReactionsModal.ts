import { withLogic } from '@/core/logic';
import type { AppNavigation } from '@/core/navigationRef';
import { useAppDispatch, useAppSelector } from '@/core/state';

import { addReaction } from '../actions';
import { LIKES_ENTITY_TYPES } from '../constants';
import { getAvailableReactions } from '../selectors';
import type { Id, ItemKind, ReactionEmoji } from '../types';

export interface ReactionsModalProps {
  navigation: AppNavigation;
  likedItemId: Id;
  toUserId?: Id;
  likedItemType?: ItemKind;
}

export const WithReactionsModal = withLogic(function useReactionsModal({
  likedItemId,
  toUserId,
  likedItemType = LIKES_ENTITY_TYPES.stream,
}: ReactionsModalProps) {
  const dispatch = useAppDispatch();
  const kinds = useAppSelector(getAvailableReactions);
  return {
    availableReactions: kinds.filter(({ active }) => active === '1'),
    selectReaction(kind: ReactionEmoji) {
      void dispatch(addReaction(likedItemId, toUserId, likedItemType, kind.id, kind));
    },
  };
});
