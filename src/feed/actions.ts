import dayjs from 'dayjs';

import { actions as core, selectors } from '@/core';
import { APP_RATING_DELAY, DATE_FORMATS } from '@/core/constants';
import { dispatchLater } from '@/core/later';
import { hasSucceeded, request } from '@/core/request';
import { removeError, validateError } from '@/core/requests';
import type { AppThunk, PlainAction } from '@/core/state';
import { Storage } from '@/core/storage';
import type { Id } from '@/core/types';
import { normalizeArray } from '@/core/utils/normalize';
import { actionTypes as social, constants, getReactionStamp, type Comment } from '@/social';

import * as types from './actionTypes';
import { CHOICE_KEYS, PAGE_SIZE, STREAM_ENTITY_ID_DEFAULT, STREAM_ENTITY_TYPES } from './constants';
import { getAll } from './selectors';
import * as service from './service';
import type {
  AudienceOption,
  FeedKind,
  OrderOption,
  ReactionSummary,
  StreamItem,
  StreamPostRequest,
  UserReaction,
} from './types';

const commentedItemType = constants.LIKES_ENTITY_TYPES.stream;

const addCommentsForType = (
  comments: Record<string, Comment>,
  byType: Record<string, Id[]>,
): PlainAction => ({
  type: social.GET_COMMENTS_FOR_TYPE.SUCCESS,
  payload: { comments, byType, commentedItemType },
});

/** Hands the comments that came with a post to those who keep them. */
const addComments = ({ streamItemId, comments }: StreamItem): PlainAction => ({
  type: social.GET_COMMENTS.SUCCESS,
  payload: {
    commentedItemId: streamItemId,
    commentedItemType,
    ...normalizeArray((comments ?? []) as Comment[], 'commentId'),
  },
});

const deleteComments = (commentedItemId: Id): PlainAction => ({
  type: social.DELETE_COMMENTS.SUCCESS,
  payload: { commentedItemId, commentedItemType },
});

/** The newest first page that each feed has been asked for; what was asked for earlier comes too late. */
const firstPages = new Map<string, { isLoading: boolean }>();

/**
 * One page of a feed: the first one, or the one below a post. Answers the posts that the platform sent;
 * nothing after a failure, or when a newer first page has been asked for meanwhile. A first page that nobody
 * has asked for comes only if it `isWanted` once it is there: the member may be reading by then.
 */
export const getStreams =
  (
    idLessThan?: Id,
    maxCount = PAGE_SIZE,
    entityId: Id = STREAM_ENTITY_ID_DEFAULT,
    entityType: FeedKind = STREAM_ENTITY_TYPES.feed,
    filterId: Id = 0,
    disableStreamsWeights = 0,
    isWanted?: () => boolean,
  ): AppThunk<Promise<StreamItem[] | undefined>> =>
  async (dispatch) => {
    const isFirst = idLessThan === undefined;
    const { REQUEST, SUCCESS, ERROR } = isFirst ? types.GET_STREAMS : types.GET_MORE_STREAMS;
    const feed = `${entityType}/${entityId}`;
    const isNew = isFirst && !isWanted;
    if (isNew) firstPages.set(feed, { isLoading: true });
    const page = firstPages.get(feed);
    // It would go below posts that are about to be replaced.
    if (!isFirst && page?.isLoading) return undefined;

    const isLate = () => {
      const isOvertaken = firstPages.get(feed) !== page;
      // The newer first page ends the flag of first pages.
      if (isOvertaken && !isFirst) dispatch({ type: `${SUCCESS}_OVERTAKEN` });
      return isOvertaken;
    };
    dispatch({ type: REQUEST });
    try {
      const { data } = await service.getStreams({
        maxCount,
        relatedToEntityId: entityId,
        relatedToEntityType: entityType,
        disableStreamsWeights,
        ...(Number(filterId) !== 0 && { filterId }),
        ...(!isFirst && { idLessThan }),
      });
      if (isLate()) return undefined;
      if (isWanted) {
        if (!isWanted()) {
          dispatch({ type: `${SUCCESS}_OVERTAKEN` });
          return undefined;
        }
        // Further pages that are on their way would go below other posts.
        firstPages.set(feed, { isLoading: false });
      }
      const { items, ids, comments } = normalizeArray<
        StreamItem,
        { comments: Record<string, Comment> }
      >(data, 'streamItemId', { entities: 'comments', idAttribute: 'commentId' });
      dispatch({ type: SUCCESS, payload: { items, ids, entityType, entityId } });
      const byType = Object.fromEntries(
        Object.entries(items).map(([id, post]) => [id, (post.comments ?? []) as Id[]]),
      );
      dispatch(addCommentsForType(comments ?? {}, byType));
      return data;
    } catch (failure) {
      if (!isLate()) {
        validateError(failure, (error) => dispatch({ type: ERROR, payload: { error } }));
      }
      return undefined;
    } finally {
      if (isNew) page!.isLoading = false;
    }
  };

/** A post without what it says of its reactions; the phone knows better. */
const withoutReactions = ({
  reactions: _reactions,
  reactionsCount: _count,
  reactionsUsersCount: _usersCount,
  userReactionList: _people,
  ...post
}: StreamItem): StreamItem => post;

export const getStreamItem =
  (
    streamItemId: Id,
    entityType: FeedKind = STREAM_ENTITY_TYPES.individuals,
    entityId: Id = STREAM_ENTITY_ID_DEFAULT,
    isFirst?: boolean,
  ): AppThunk<Promise<StreamItem | undefined>> =>
  async (dispatch) => {
    const stamp = getReactionStamp(streamItemId);
    const post = await dispatch(
      request(types.GET_STREAM, () => service.getStream(streamItemId), {
        toPayload: (answer) => {
          const isCurrent = getReactionStamp(streamItemId) === stamp;
          const item = isCurrent ? answer : withoutReactions(answer);
          return { item, entityType, entityId, isFirst };
        },
        ifGone: { type: types.DELETE_STREAM.SUCCESS, payload: { postId: streamItemId } },
      }),
    );
    if (post) dispatch(addComments(post));
    return post;
  };

export const postStream =
  (body: StreamPostRequest, isFirst = true): AppThunk<Promise<StreamItem | undefined>> =>
  async (dispatch) => {
    const toast = { actionType: 'creatingStream' };
    const entityType = body.postToEntityType || STREAM_ENTITY_TYPES.feed;
    const entityId = body.postToEntityId || STREAM_ENTITY_ID_DEFAULT;
    const post = await dispatch(
      request(types.POST_STREAM, () => service.postStream(body), {
        toPayload: (item) => ({ item, entityType, entityId, isFirst }),
        toast,
        errorToast: toast,
        isJudged: true,
      }),
    );
    if (!post) return undefined;
    dispatch(addComments(post));
    dispatch(dispatchLater(APP_RATING_DELAY, core.askUserForAppStoreReviewIfPossible));
    return post;
  };

export const updateStream =
  (body: StreamPostRequest): AppThunk<Promise<StreamItem | undefined>> =>
  async (dispatch) => {
    const toast = { actionType: 'editingStream' };
    const post = await dispatch(
      request(types.UPDATE_STREAM, () => service.updateStream(body), {
        toPayload: (item) => ({ item }),
        toast,
        errorToast: toast,
        isJudged: true,
      }),
    );
    if (post) dispatch(addComments(post));
    return post;
  };

export const deleteStream =
  (postId: Id): AppThunk<Promise<boolean>> =>
  async (dispatch) => {
    const toast = { actionType: 'deletingPost' };
    const toPayload = () => ({ postId });
    const options = { toPayload, toast, errorToast: toast };
    const answer = await dispatch(
      request(types.DELETE_STREAM, () => service.deleteStream(postId), options),
    );
    if (!hasSucceeded(answer)) return false;
    dispatch(deleteComments(postId));
    return true;
  };

/** Reports a post, or hides all that its author has posted. */
export const moderateStream =
  (postId: Id, hiding = false): AppThunk<Promise<boolean>> =>
  async (dispatch, getState) => {
    const toast = { actionType: hiding ? 'hidingUserPost' : 'moderatingPost' };
    const held = getAll(getState());
    const author = held[postId]?.owner?.userId;
    const hiddenUserId = hiding ? author : undefined;
    const toPayload = () => ({ postId, hiddenUserId });
    const options = { toPayload, toast, errorToast: toast };
    const answer = await dispatch(
      request(types.MODERATE_STREAM, () => service.modarateStream(postId), options),
    );
    if (!hasSucceeded(answer)) return false;
    const left = getAll(getState());
    const gone = Object.keys(held).filter((id) => !left[id]);
    new Set([String(postId), ...gone]).forEach((id) => dispatch(deleteComments(id)));
    return true;
  };

/** What the member has done today. */
export const getDailyMetrics = (): AppThunk<Promise<unknown>> => (dispatch, getState) => {
  const userId = selectors.getCurrentUserId(getState()) ?? '';
  const today = dayjs().format(DATE_FORMATS.full);
  return dispatch(request(types.GET_DAILY_METRICS, () => service.getDailyMetrics(userId, today)));
};

export const clearPostStreamError = () => removeError(types.POST_STREAM.NAME);
export const clearUpdateStreamError = () => removeError(types.UPDATE_STREAM.NAME);

/**
 * Marks the posts about something that the member has joined. With the kind that a post would call it
 * ("group", "challenge", "event") others of the same id are left alone.
 */
export const setStreamViewerMember = (relatedToId: Id, entityType?: string): PlainAction => ({
  type: types.SET_STREAM_VIEWER_MEMBER,
  payload: { relatedToId, entityType },
});

export const removeStreamViewerMember = (relatedToId: Id, entityType?: string): PlainAction => ({
  type: types.REMOVE_STREAM_VIEWER_MEMBER,
  payload: { relatedToId, entityType },
});

/** Forgets a feed, as after its community was left. */
export const deleteStreamsForId = (
  entityId: Id,
  entityType: FeedKind = STREAM_ENTITY_TYPES.group,
): PlainAction => ({ type: types.DELETE_STREAMS_FOR_ID, payload: { entityId, entityType } });

/** Shows in the posts about something that it has been deleted. */
export const deleteStreamsRelatedItemsDetails = (
  entityId: Id,
  entityType: string,
): PlainAction => ({
  type: types.DELETE_STREAMS_RELATED_ITEMS_DETAILS,
  payload: { entityId, entityType },
});

const showFilter = (filter: unknown): PlainAction => ({
  type: types.SET_FILTER,
  payload: { filter },
});
const showOrder = (disableStreamsWeights: unknown): PlainAction => ({
  type: types.SET_STREAM_WEIGHT,
  payload: { disableStreamsWeights },
});

const keep = (key: string, value: unknown) => void Storage.setItem(key, value).catch(() => {});
const read = (key: string) => Storage.getItem(key).catch(() => null);

export const setFilter =
  (filter: AudienceOption): AppThunk =>
  (dispatch) => {
    keep(CHOICE_KEYS.filter, filter);
    dispatch(showFilter(filter));
  };

export const getFilter = (): AppThunk<Promise<void>> => async (dispatch) => {
  dispatch(showFilter(await read(CHOICE_KEYS.filter)));
};

export const setDisableStreamsWeights =
  (order: OrderOption): AppThunk =>
  (dispatch) => {
    keep(CHOICE_KEYS.order, order);
    dispatch(showOrder(order));
  };

export const getDisableStreamsWeights = (): AppThunk<Promise<void>> => async (dispatch) => {
  dispatch(showOrder(await read(CHOICE_KEYS.order)));
};

/** The next member on this phone begins with choices of their own. */
export const forgetChoices = (): AppThunk => () => {
  Object.values(CHOICE_KEYS).forEach((key) => void Storage.removeItem(key).catch(() => {}));
};

/** Shows a post's reactions as they will be once the platform has answered. */
export const tempAddReaction =
  (
    likedItemId: Id,
    reactions: ReactionSummary[],
    reactionsCount: number,
    userReactionList: UserReaction[],
  ): AppThunk =>
  (dispatch) => {
    const payload = { likedItemId, reactions, reactionsCount, userReactionList };
    dispatch({ type: types.TEMP_ADD_REACTION, payload });
  };
