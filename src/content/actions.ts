import { optimistic } from '@/core/optimistic';
import { request } from '@/core/request';
import {
  addToast,
  TOAST_TYPES,
  validateError,
  type RequestError,
  type RequestTypes,
} from '@/core/requests';
import { isFernwise } from '@/core/selectors';
import type { AppThunk, PlainAction } from '@/core/state';
import { Storage } from '@/core/storage';
import { normalizeArray } from '@/core/utils/normalize';
import { md5 } from '@/platform/digests';

import * as types from './actionTypes';
import { CATEGORIES, PAGE, TYPES } from './constants';
import * as service from './service';
import type { ContentItem, Id, ListAnswer, ListParams, ListType } from './types';

type Answer = Promise<{ data: ListAnswer }>;

/** Every search, whatever its text or its page. */
const SEARCH = 'content/search';

/** What the reducer gets of a list. */
function toListPayload(
  { response, count, categories }: ListAnswer,
  category: Id,
  params: ListParams,
  isReplace: boolean,
  type?: ListType,
) {
  const list = response.flat();
  // Newest promotions first, whatever the platform's order.
  if (type === TYPES.PROMOTED) {
    list.sort((a, b) => (b.promote_end ?? 0) - (a.promote_end ?? 0));
  }
  // Whoever asks without an offset gets the first page, too, and may have overtaken the one that asked with it.
  const isAll = !type && category === CATEGORIES.ALL && !params.offset;
  return { category, ...normalizeArray(list), count, isReplace, type, isAll, categories };
}

/**
 * Loads a list, or the results of a search, into its place. `answer` is one that is on its way already.
 * Answers what the platform has sent, and nothing after a failure.
 */
export const getContent = (
  category: Id,
  params: ListParams,
  isReplace: boolean,
  type?: ListType,
  answer?: Answer,
  isSearch = false,
) =>
  request(
    isSearch ? types.SEARCH_CONTENT : types.GET_CONTENT,
    () => answer ?? service.getContent(params, isSearch),
    {
      latest: isSearch ? SEARCH : `content/${category}/${type ?? TYPES.ALL}`,
      toPayload: (data) => toListPayload(data, category, params, isReplace, type),
    },
  );

/** The items in any order, each as likely as the others. */
function shuffle<T>(list: readonly T[]): T[] {
  const shuffled = [...list];
  for (let last = shuffled.length - 1; last > 0; last -= 1) {
    const other = Math.floor(Math.random() * (last + 1));
    [shuffled[last], shuffled[other]] = [shuffled[other]!, shuffled[last]!];
  }
  return shuffled;
}

/** A list that has not changed since its last load comes in another order. */
async function shuffleRepeated(answer: Answer, type: ListType): Answer {
  const { data } = await answer;
  const { response } = data;
  const summary = { size: response.length, head: response[0], last: response.at(-1) };
  const digest = md5(JSON.stringify(summary));
  if (digest === (await Storage.getItem(type).catch(() => null))) {
    return { data: { ...data, response: shuffle(response) } };
  }
  void Storage.setItem(type, digest).catch(() => {});
  return { data };
}

export const getContentAndShuffle = (
  category: Id,
  params: ListParams,
  isReplace: boolean,
  type: ListType,
) =>
  getContent(category, params, isReplace, type, shuffleRepeated(service.getContent(params), type));

/** Loads the member's recommendations, which all stand in one kind of list. */
export const getRecommendedContent = (
  category: Id,
  _type: ListType,
  params: ListParams,
  isReplace: boolean,
) =>
  request(types.GET_RECOMMENDED_CONTENT, () => service.getRecommendedContent(params), {
    latest: `content/${category}/${TYPES.RECOMMENDED}`,
    toPayload: (data) => ({
      ...toListPayload(data, category, params, isReplace),
      type: TYPES.RECOMMENDED,
      isAll: false,
    }),
  });

/** Tells the platform something that no screen waits for; answers whether it has taken it. */
const report =
  (name: string, { REQUEST, SUCCESS }: RequestTypes, call: () => Promise<unknown>) =>
  (): AppThunk<Promise<boolean>> =>
  async (dispatch) => {
    dispatch({ type: REQUEST });
    try {
      await call();
    } catch (error) {
      console.log(`${name} error`, (error as RequestError).response?.status);
      return false;
    }
    dispatch({ type: SUCCESS });
    return true;
  };

/** The lists that the home and explore tabs show. */
const loadLists = (): AppThunk => (dispatch, getState) => {
  const { PROMOTED, RECOMMENDED } = TYPES;
  void dispatch(getRecommendedContent(CATEGORIES.ALL, RECOMMENDED, {}, true));
  void dispatch(getContent(CATEGORIES.ALL, { offset: 0, maxCount: PAGE }, true));
  // There the home tab begins with what is promoted.
  if (isFernwise(getState())) {
    void dispatch(getContent(CATEGORIES.ALL, { filters: PROMOTED }, true, PROMOTED));
  }
};

/** Has the platform compute the member's recommendations anew, and loads them. */
export const updateRecommendedContent = (): AppThunk<Promise<boolean>> => async (dispatch) => {
  const isUpdated = await dispatch(
    report(
      'UPDATE_RECOMMENDED_CONTENT',
      types.UPDATE_RECOMMENDED_CONTENT,
      service.updateRecommendedContent,
    )(),
  );
  if (isUpdated) dispatch(loadLists());
  return isUpdated;
};

export const getContentTags = (): AppThunk<Promise<void>> => async (dispatch) => {
  // The library shows what it has: a failure is noted, and nobody told.
  dispatch({ type: types.GET_CONTENT_TAGS.REQUEST });
  try {
    const { data } = await service.getContentTags();
    dispatch({ type: types.GET_CONTENT_TAGS.SUCCESS, payload: { data } });
  } catch (error) {
    console.log('GET_CONTENT_TAGS error', (error as RequestError).response?.status);
  }
};

export const clearAllContent = (): PlainAction => ({ type: types.CLEAR_CONTENT.SUCCESS });

/** After a change of language: everything that the platform has written comes again. */
export const clearAndUpdateContent = (): AppThunk<Promise<void>> => async (dispatch) => {
  dispatch(clearAllContent());
  void dispatch(getContentTags());
  // The lists come in any case, with the recommendations that there are.
  if (!(await dispatch(updateRecommendedContent()))) dispatch(loadLists());
};

/** Empties one list. */
export const clearContent = (category: Id, type?: ListType): PlainAction => ({
  type: types.GET_CONTENT.SUCCESS,
  payload: { category, items: {}, count: 0, isReplace: true, type },
});

/** Loads the item that a link names; one that is gone ends like a failure. */
export const getContentItem = (linkId: Id): AppThunk<Promise<ContentItem | undefined>> =>
  request(
    types.GET_CONTENT_ITEM,
    async () => {
      const [item] = (await service.getContentItem(linkId)).data;
      if (!item) {
        const response = { status: 404, data: null };
        throw { message: 'No such item', response } satisfies RequestError;
      }
      return { data: item };
    },
    { toPayload: (item) => ({ item }) },
  );

/** Saves an item or takes it off the saved ones. It shows at once, and goes back when refused. */
export const bookmarkContent = (item: ContentItem, value: boolean): AppThunk<Promise<boolean>> => {
  const bookmarked = item.bookmarked === '1' ? '0' : '1';
  const change = {
    type: types.BOOKMARK_CONTENT.SUCCESS,
    payload: { item: { ...item, bookmarked }, value },
  };
  const undo = { type: types.BOOKMARK_CONTENT.ERROR, payload: { item, value: !value } };
  return optimistic(`bookmark/${item.id}`, change, undo, () => async (dispatch) => {
    try {
      await (value ? service.bookmarkContent : service.unmarkContent)(item.link_id);
      return true;
    } catch (failure) {
      validateError(failure as RequestError, ({ response, message, isLate }) => {
        const text = response?.data?.displayMessage || response?.data?.message || message;
        if (!isLate) dispatch(addToast(TOAST_TYPES.DANGER, undefined, text));
      });
      return false;
    }
  });
};

/** Pays the reward of an item, once. */
export const markAsReadWatched = (id: Id) =>
  report('MARK_READ_WATCHED', types.MARK_READ_WATCHED, () => service.getContentTracking(id))();
export const markAsOpened = (id: Id) =>
  report('MARK_OPENED', types.MARK_OPENED, () => service.getContentTrackingOpened(id))();

export const showContentIsNotAvailable = (): PlainAction =>
  addToast(TOAST_TYPES.INFO, 'NoLibraryContent');
