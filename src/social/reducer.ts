import { addPage, keepEqual, mergeRecords } from '@/core/keepEqual';
import { withSavedForm } from '@/core/persistence';
import { change, createReducer, within } from '@/core/reducerTable';
import type { AppState } from '@/core/state';

import * as types from './actionTypes';
import type {
  ChildState,
  Comment,
  Id,
  ItemKind,
  Like,
  Reaction,
  ReactionEmoji,
  SocialState,
} from './types';

export const initialState: SocialState = {
  comments: { stream: {}, items: {} },
  likes: { stream: {}, items: {} },
  reactions: { stream: {}, items: {}, availableReactions: [] },
};

type Comments = ChildState<Comment>;

interface Commented {
  commentedItemId: Id;
  commentedItemType: ItemKind;
}

const setIds = <S extends ChildState<unknown>>(
  state: S,
  kind: ItemKind,
  itemId: Id,
  update: (ids: Id[]) => Id[],
): S => {
  const lists = state[kind];
  const ids = lists[itemId];
  const next = update(ids ?? []);
  return next === ids ? state : { ...state, [kind]: { ...lists, [itemId]: next } };
};

const without = <T>(items: Record<string, T>, ids: Id[]): Record<string, T> => {
  const gone = new Set(ids.map(String));
  return Object.fromEntries(Object.entries(items).filter(([id]) => !gone.has(id)));
};

type OneComment = Commented & { comment: Comment };

function addComment(state: Comments, payload: OneComment): Comments {
  const { comment, commentedItemId, commentedItemType } = payload;
  const { commentId } = comment;
  // The post may have been loaded again with it before its own answer came.
  const next = setIds(state, commentedItemType, commentedItemId, (ids) =>
    addPage(ids, [commentId]),
  );
  return { ...next, items: { ...next.items, [commentId]: comment } };
}

function editComment(state: Comments, { comment }: { comment: Comment }): Comments {
  const { commentId } = comment;
  const edited = { ...state.items[commentId], ...comment };
  return { ...state, items: { ...state.items, [commentId]: edited } };
}

function removeComment(state: Comments, payload: Commented & { commentId: Id }): Comments {
  const { commentId, commentedItemId, commentedItemType } = payload;
  const next = setIds(state, commentedItemType, commentedItemId, (ids) =>
    ids.filter((id) => String(id) !== String(commentId)),
  );
  return { ...next, items: without(next.items, [commentId]) };
}

type Page<T> = { items: Record<string, T>; ids: Id[] };

/**
 * The newest comments of a post. Earlier ones that the member has asked for stay above them, unless others have
 * written so many that some between the two are missing: the member then asks for them anew.
 */
function joinNewest(held: Id[], newest: Id[]): Id[] {
  const first = Math.min(...newest.map(Number));
  const isJoined = held.some((id) => Number(id) === first);
  const earlier = isJoined ? held.filter((id) => Number(id) < first) : [];
  return addPage(held, [...earlier, ...newest], true);
}

const takeComments = (state: Comments, payload: Commented & Page<Comment>): Comments => ({
  ...setIds(state, payload.commentedItemType, payload.commentedItemId, (held) =>
    joinNewest(held, payload.ids),
  ),
  items: mergeRecords(state.items, payload.items),
});

interface CommentsOfMany {
  comments: Record<string, Comment>;
  byType: Record<string, Id[]>;
  commentedItemType: ItemKind;
}

const takeCommentsOfMany = (
  state: Comments,
  { comments, byType, commentedItemType: kind }: CommentsOfMany,
): Comments => ({
  ...state,
  [kind]: mergeRecords(
    state[kind],
    Object.fromEntries(
      Object.entries(byType).map(([id, ids]) => [id, joinNewest(state[kind][id] ?? [], ids)]),
    ),
  ),
  items: mergeRecords(state.items, comments),
});

/** A page of older comments goes before those that are held, one of newer ones behind them. */
function addComments(
  state: Comments,
  payload: Commented & Page<Comment> & { isReverse: boolean },
): Comments {
  const { commentedItemId, commentedItemType, isReverse } = payload;
  const page = [...payload.ids].sort((one, other) => Number(one) - Number(other));
  const next = setIds(state, commentedItemType, commentedItemId, (held) => {
    const fresh = page.filter((id) => !held.some((one) => String(one) === String(id)));
    return isReverse ? addPage(fresh, held) : addPage(held, fresh);
  });
  return { ...next, items: mergeRecords(next.items, payload.items) };
}

function dropComments(state: Comments, payload: Commented): Comments {
  const { commentedItemId, commentedItemType: kind } = payload;
  const { [commentedItemId]: ids, ...others } = state[kind];
  return ids ? { ...state, [kind]: others, items: without(state.items, ids) } : state;
}

type PeoplePage<T> = Page<T> & { likedItemType: ItemKind; likedItemId: Id; isReset: boolean };

/** A page of the people who like a post, or of their reactions. Rows that come again count again. */
const takePeople = <T extends Like, S extends ChildState<T>>(
  state: S,
  { likedItemType, likedItemId, isReset, items, ids }: PeoplePage<T>,
): S => {
  const update = (held: Id[]) => (isReset ? keepEqual(held, ids) : [...held, ...ids]);
  const next = setIds(state, likedItemType, likedItemId, update);
  return { ...next, items: mergeRecords(next.items, items) };
};

const SAVED_VERSION = 1;

/** Keeps the records that the lists name, and of those the lists of posts that the app still holds. */
function pruneChild<S extends ChildState<unknown>>(child: S, posts?: object): S {
  const lists = Object.entries(child.stream).filter(([id]) => !posts || id in posts);
  const named = new Set(lists.flatMap(([, ids]) => ids.map(String)));
  return {
    ...child,
    stream: Object.fromEntries(lists),
    items: Object.fromEntries(Object.entries(child.items).filter(([id]) => named.has(id))),
  };
}

function toStored(fields: Partial<SocialState>, state?: AppState): Partial<SocialState> {
  const posts = state?.streams.items;
  const { comments, likes, reactions } = fields;
  return {
    ...(comments && { comments: pruneChild(comments, posts) }),
    ...(likes && { likes: pruneChild(likes, posts) }),
    ...(reactions && { reactions: pruneChild(reactions, posts) }),
  };
}

export const reducer = withSavedForm<SocialState>(
  // What earlier builds have saved is of other forms; the platform sends all of it again.
  { version: SAVED_VERSION, migrate: () => ({}), toStored },
  createReducer(initialState, {
    ...within<SocialState, 'comments'>('comments', {
      [types.POST_COMMENT.SUCCESS]: addComment,
      [types.EDIT_COMMENT.SUCCESS]: editComment,
      [types.DELETE_COMMENT.SUCCESS]: removeComment,
      [types.MODERATE_COMMENT.SUCCESS]: removeComment,
      [types.GET_COMMENTS.SUCCESS]: takeComments,
      [types.GET_COMMENTS_FOR_TYPE.SUCCESS]: takeCommentsOfMany,
      [types.GET_MORE_COMMENTS.SUCCESS]: addComments,
      [types.DELETE_COMMENTS.SUCCESS]: dropComments,
    }),
    ...within<SocialState, 'likes'>('likes', {
      [types.GET_LIKES.SUCCESS]: takePeople<Like, SocialState['likes']>,
    }),
    ...within<SocialState, 'reactions'>('reactions', {
      [types.GET_REACTIONS.SUCCESS]: takePeople<Reaction, SocialState['reactions']>,
      [types.GET_REACTION_EMOJIS.SUCCESS]: (
        state,
        { data: availableReactions }: { data: ReactionEmoji[] },
      ) => change(state, { availableReactions }),
    }),
  }),
);
