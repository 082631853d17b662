/*
 * Gives the bar under a post its reactions and the handlers for them. The summaries and their
 * count come from the feed's selectors, the kinds with their ids and emojis from
 * getAvailableReactions, and the two are matched by slug. The handlers dispatch an action or open
 * a screen that gets what it needs as route parameters.
 */
import { selectors as feed, type ReactionSummary } from '@/feed';
import { withLogic } from '@/core/logic';
import { navigateFrom, type AppNavigation } from '@/core/navigationRef';
import { ROUTES } from '@/core/routes';
import { useAppDispatch, useAppSelector } from '@/core/state';

import * as actions from '../actions';
import { LIKES_ENTITY_TYPES } from '../constants';
import { getAvailableReactions } from '../selectors';
import type { Id, ItemKind } from '../types';

export interface LikesCommentsPanelProps {
  likedItemId: Id;
  likedItemType?: ItemKind;
  /** The author of the post. */
  toUserId?: Id;
  commentCount: number;
  /** What the comment button does. */
  doComment?: () => void;
  navigation: AppNavigation;
}

const NONE: ReactionSummary[] = [];

export const WithLikesCommentsPanel = withLogic(function useLikesCommentsPanel({
  likedItemId,
  likedItemType = LIKES_ENTITY_TYPES.stream,
  toUserId,
  navigation,
}: LikesCommentsPanelProps) {
  const dispatch = useAppDispatch();
  const appliedReactions =
    useAppSelector((state) => feed.getReactionsForStreamItem(state, likedItemId)) ?? NONE;
  const reactionsCount = useAppSelector((state) =>
    feed.getReactionsCountForStreamItem(state, likedItemId),
  );
  const availableReactions = useAppSelector(getAvailableReactions);
  const hasReactions = reactionsCount !== 0;

  const kindOf = (slug: string) => availableReactions.find((kind) => kind.slug === slug);
  const selectReaction = (summary: ReactionSummary) => {
    // The action takes the id of the kind, which is found by slug. Until that kind is loaded a
    // press adds nothing.
    const kind = kindOf(summary.slug);
    if (!kind) return;
    void dispatch(actions.addReaction(likedItemId, toUserId, likedItemType, kind.id, summary));
  };
  const removeReaction = (summary: ReactionSummary) => {
    // The id of the member's own reaction, not of its kind. Without it no request is sent.
    const { userReactionId } = summary;
    if (userReactionId) void dispatch(actions.removeReaction(userReactionId, likedItemId, summary));
  };

  return {
    appliedReactions: hasReactions ? appliedReactions : NONE,
    hasReactions,
    getReactionImage: (slug: string) => kindOf(slug)?.emoji,
    toggleReaction: (summary: ReactionSummary) =>
      summary.userReacted ? removeReaction(summary) : selectReaction(summary),
    async openPicker() {
      if (!availableReactions.length) {
        // They didn't load as the member signed in.
        const kinds = await dispatch(actions.getReactionEmojis({}));
        // Tests the result of the dispatch, because availableReactions still holds the empty list
        // from the render of the press. The focus check keeps the picker from opening over another
        // screen if the member moved on during the wait.
        if (!kinds?.length || !navigation.isFocused()) return;
      }
      const params = { likedItemId, toUserId, likedItemType, appliedReactions };
      navigateFrom(navigation, ROUTES.reactionsModal(), params);
    },
    openList() {
      // The list builds its tabs from appliedReactions and uses reactionsCount as the total for
      // its paging.
      const params = { likedItemType, likedItemId, reactionsCount, appliedReactions };
      if (hasReactions) navigateFrom(navigation, ROUTES.reactionsList(), params);
    },
  };
});
