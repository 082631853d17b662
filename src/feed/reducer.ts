import { addPage, keepEqual, mergeRecords } from '@/core/keepEqual';
import { persisted } from '@/core/persistence';
import { change, createReducer } from '@/core/reducerTable';
import type { CurrentUser, Id } from '@/core/types';
import { actionTypes as social, constants } from '@/social';

import * as types from './actionTypes';
import { NAME, PAGE_SIZE, STREAM_ENTITY_ID_DEFAULT, STREAM_ENTITY_TYPES } from './constants';
import type { DailyMetrics, FeedKind, StreamItem, StreamsState } from './types';

type State = StreamsState;

const KINDS = Object.values(STREAM_ENTITY_TYPES);

export const initialState: State = {
  items: {},
  feed: { [STREAM_ENTITY_ID_DEFAULT]: [] },
  group: {},
  challenge: {},
  individuals: { [STREAM_ENTITY_ID_DEFAULT]: [] },
  event: undefined,
  refreshTime: 0,
  dailyMetrics: { activities: { count: 0, detail: [] }, metrics: [], points: {} },
  filter: null,
  disableStreamsWeights: null,
};

interface Owner {
  entityType?: FeedKind;
  entityId?: Id;
}

/** A feed's ids, changed. */
function changeList(
  state: State,
  { entityType = STREAM_ENTITY_TYPES.feed, entityId = STREAM_ENTITY_ID_DEFAULT }: Owner,
  update: (ids: Id[]) => Id[],
): State {
  const lists = state[entityType];
  const ids = lists?.[entityId];
  const next = update(ids ?? []);
  return next === ids ? state : { ...state, [entityType]: { ...lists, [entityId]: next } };
}

type Page = Owner & { items: Record<string, StreamItem>; ids: Id[] };

const takePage =
  (isFirst: boolean) =>
  (state: State, { items, ids, ...owner }: Page): State => ({
    ...changeList(state, owner, (held) => addPage(held, ids, isFirst)),
    items: mergeRecords(state.items, items),
    refreshTime: Date.now(),
  });

/** Lays fields over a held post. */
function merge(state: State, id: Id, fields: Partial<StreamItem>): State {
  const held = state.items[id];
  const post = keepEqual(held, { ...held, ...fields } as StreamItem);
  return post === held ? state : { ...state, items: { ...state.items, [id]: post } };
}

type OnePost = Owner & { item: StreamItem; isFirst?: boolean };

const list = (state: State, { item, isFirst, ...owner }: OnePost): State => {
  const id = item.streamItemId;
  return changeList(state, owner, (ids) => {
    const others = ids.filter((one) => String(one) !== String(id));
    return isFirst ? [id, ...others] : [...others, id];
  });
};

function takePost(state: State, payload: OnePost): State {
  const { item } = payload;
  const next = merge(state, item.streamItemId, item);
  return state.items[item.streamItemId] ? next : list(next, payload);
}

/** Takes posts out of every feed. */
function remove(state: State, isGone: (id: Id) => boolean): State {
  const items = Object.fromEntries(Object.entries(state.items).filter(([id]) => !isGone(id)));
  const next = { ...state, items };
  for (const kind of KINDS) {
    if (!state[kind]) continue;
    next[kind] = Object.fromEntries(
      Object.entries(state[kind]).map(([owner, ids]) => {
        const left = ids.filter((id) => !isGone(id));
        return [owner, left.length === ids.length ? ids : left];
      }),
    );
  }
  return next;
}

interface Moderated {
  postId: Id;
  /** Whose posts the member has hidden. */
  hiddenUserId?: Id;
}

const removePosts = (state: State, { postId, hiddenUserId }: Moderated): State =>
  remove(state, (id) => {
    const author = state.items[id]?.owner?.userId;
    const isHidden = hiddenUserId !== undefined && String(author) === String(hiddenUserId);
    return isHidden || String(id) === String(postId);
  });

const changeEach = (
  state: State,
  isMeant: (post: StreamItem) => boolean,
  update: (post: StreamItem) => StreamItem,
): State => {
  const changed = Object.entries(state.items).filter(([, post]) => isMeant(post));
  if (!changed.length) return state;
  const updated = Object.fromEntries(changed.map(([id, post]) => [id, update(post)]));
  return { ...state, items: { ...state.items, ...updated } };
};

const isAbout = (post: StreamItem, entityType: string, entityId: Id) =>
  post.relationTypeSlug === entityType && String(post.relatedToId) === String(entityId);

interface Related {
  relatedToId: Id;
  entityType?: string;
}

const setMember =
  (isMember: 0 | 1) =>
  (state: State, { relatedToId, entityType }: Related): State =>
    changeEach(
      state,
      (post) =>
        entityType ? isAbout(post, entityType, relatedToId) : post.relatedToId === relatedToId,
      (post) => ({ ...post, viewer: { ...post.viewer, isMember } }),
    );

/** Changes one held post; actions of the comments feature name what they are about by its kind. */
const onPost =
  <P extends object>(update: (post: StreamItem, payload: P) => Partial<StreamItem>) =>
  (state: State, payload: P): State => {
    const named = payload as Record<string, unknown>;
    const kind = named.entityType ?? named.commentedItemType ?? constants.LIKES_ENTITY_TYPES.stream;
    const id = (named.likedItemId ?? named.commentedItemId) as Id;
    const post = state.items[id];
    if (kind !== constants.LIKES_ENTITY_TYPES.stream || !post) return state;
    return merge(state, id, update(post, payload));
  };

const countComments = (change: 1 | -1) =>
  onPost(({ commentCount = 0 }) => ({ commentCount: Math.max(0, commentCount + change) }));

interface Liked {
  like: { likeId: Id };
  user: CurrentUser;
}

const addLike = onPost(({ likeCount = 0, highfives = [], viewer }, { like, user }: Liked) => ({
  likeCount: likeCount + 1,
  highfives: [
    ...highfives,
    {
      userID: user.userId,
      likeId: like.likeId,
      firstname: user.firstNameDisplay,
      lastname: user.lastNameDisplay,
      preferredname: user.preferredName ?? '',
    },
  ],
  viewer: { ...viewer, isLikedByViewer: 1, likeId: like.likeId },
}));

const deleteLike = onPost(
  ({ likeCount = 0, highfives = [], viewer }, { likeId }: { likeId: Id }) => ({
    likeCount: likeCount - 1,
    highfives: highfives.filter((like) => String(like.likeId) !== String(likeId)),
    viewer: { ...viewer, isLikedByViewer: 0, likeId: 0 },
  }),
);

type Reactions = Pick<StreamItem, 'reactions' | 'reactionsCount' | 'userReactionList'>;

/** How many feeds of each kind stay on the phone, and how many pages of each. */
const STORED_FEEDS = 10;
const STORED_PAGES = 3;

/**
 * What stays on the phone: the top of the feeds, those of the newest challenges, communities and events, and
 * of the posts loaded one by one the last few. All others would pile up with each page that the member opens.
 */
function toStored(fields: Partial<State>): Partial<State> {
  const stored = { ...fields };
  for (const kind of KINDS) {
    if (!fields[kind]) continue;
    const isOneByOne = kind === STREAM_ENTITY_TYPES.individuals;
    stored[kind] = Object.fromEntries(
      Object.entries(fields[kind])
        // Ids are numbers, so the newest come last.
        .slice(-STORED_FEEDS)
        .map(([owner, ids]) => [
          owner,
          isOneByOne ? ids.slice(-PAGE_SIZE) : ids.slice(0, STORED_PAGES * PAGE_SIZE),
        ]),
    );
  }
  if (fields.items) {
    const listed = new Set(
      KINDS.flatMap((kind) => Object.values(stored[kind] ?? {}).flat()).map(String),
    );
    stored.items = Object.fromEntries(
      Object.entries(fields.items).filter(([id, post]) => listed.has(id) && post.streamItemId),
    );
  }
  return stored;
}

export const reducer = persisted<State>(
  {
    key: NAME,
    read: (state) => state.streams,
    message: 'Failed to serialize feeds data',
    toStored,
  },
  createReducer(initialState, {
    [types.GET_STREAMS.SUCCESS]: takePage(true),
    [types.GET_MORE_STREAMS.SUCCESS]: takePage(false),
    [types.GET_STREAM.SUCCESS]: takePost,
    [types.POST_STREAM.SUCCESS]: (state, payload: OnePost) =>
      list(merge(state, payload.item.streamItemId, payload.item), payload),
    [types.UPDATE_STREAM.SUCCESS]: (state, { item }: OnePost) =>
      merge(state, item.streamItemId, item),
    [types.DELETE_STREAM.SUCCESS]: removePosts,
    [types.MODERATE_STREAM.SUCCESS]: removePosts,

    [social.ADD_LIKE.SUCCESS]: addLike,
    [social.DELETE_LIKE.SUCCESS]: deleteLike,
    [social.POST_COMMENT.SUCCESS]: countComments(1),
    [social.DELETE_COMMENT.SUCCESS]: countComments(-1),
    [social.MODERATE_COMMENT.SUCCESS]: countComments(-1),
    [types.TEMP_ADD_REACTION]: onPost(
      (_, { reactions, reactionsCount, userReactionList }: Reactions) => ({
        reactions,
        reactionsCount,
        userReactionList,
      }),
    ),

    [types.SET_STREAM_VIEWER_MEMBER]: setMember(1),
    [types.REMOVE_STREAM_VIEWER_MEMBER]: setMember(0),
    [types.DELETE_STREAMS_FOR_ID]: (state, { entityType, entityId }: Required<Owner>) => {
      const { [entityId]: _forgotten, ...others } = state[entityType] ?? {};
      return { ...state, [entityType]: others };
    },
    [types.DELETE_STREAMS_RELATED_ITEMS_DETAILS]: (
      state,
      { entityId, entityType }: Required<Owner>,
    ) =>
      changeEach(
        state,
        (post) => isAbout(post, entityType, entityId),
        (post) => ({ ...post, relatedItemDetails: [] }),
      ),

    [types.GET_DAILY_METRICS.SUCCESS]: (state, { data: dailyMetrics }: { data: DailyMetrics }) =>
      change(state, { dailyMetrics }),
    [types.SET_FILTER]: (state, { filter }: Pick<State, 'filter'>) =>
      change(state, { filter: keepEqual(state.filter, filter) }),
    [types.SET_STREAM_WEIGHT]: (
      state,
      { disableStreamsWeights }: Pick<State, 'disableStreamsWeights'>,
    ) =>
      change(state, {
        disableStreamsWeights: keepEqual(state.disableStreamsWeights, disableStreamsWeights),
      }),
  }),
);
