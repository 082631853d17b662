/*
 * Holds the app-wide actions: plain creators for simple state changes, and thunks that call the
 * service and dispatch what comes back. The signed-in load stamps the time, waits for the current
 * user and then starts the filters without waiting for them. Loading the user also switches the
 * language. Link previews share a map kept outside the state, which tells current answers from
 * outdated ones.
 */
import dayjs from 'dayjs';

import { i18n, loadTexts, setDateLocale } from '@/i18n';

import { DATE_FORMATS } from './constants';
import { AppRatingService } from './prompts';
import { request } from './request';
import { validateError } from './requests';
import type { AppThunk, PlainAction } from './state';
import { Storage } from './storage';

import * as types from './actionTypes';
import { getLastRatingRequestDate, getUserDateRegistered } from './selectors';
import * as service from './service';
import type { CurrentUser, Filter } from './types';

export { addError, addToast, removeError, removeToast } from './requests';

export const resetState = (): PlainAction => ({ type: types.RESET });

export const setTimer = (): PlainAction => ({
  type: types.SET_INIT_TIME,
  payload: { time: Date.now() },
});

export const retrieveCurrentUserInfoSuccess = (data: CurrentUser): PlainAction => ({
  type: types.GET_CURRENT_USER.SUCCESS,
  payload: { data },
});

/** The link that each kind of editor asks about; answers to earlier ones come too late. */
const previewedLinks = new Map<string, string>();

export function clearUrlPreview(entityType: string): PlainAction {
  // Forgetting the link also drops an answer still on its way: getUrlPreview then finds undefined
  // in place of its text and returns.
  previewedLinks.delete(entityType);
  return { type: types.GET_URL_PREVIEW, payload: { entityType } };
}

export const updateConnectionState = (isOnline: boolean): PlainAction => ({
  type: types.UPDATE_CONNECTION_STATE,
  payload: { isOnline },
});

export const updateLastRatingRequestDate = (lastRatingRequestDate: string): PlainAction => ({
  type: types.REQUEST_RATING.SUCCESS,
  payload: { lastRatingRequestDate },
});

export const saveSmartModeStatus = (flag: unknown): PlainAction => ({
  type: types.SAVE_SMART_MODE_STATUS,
  payload: { data: flag },
});

export const changeScreenSize = (): AppThunk => (dispatch) => {
  dispatch({ type: types.CHANGE_SCREEN_SIZE });
};

export const logMessage = (text: string): Promise<unknown> => service.logMessage(text);

export const checkAppVersion = async (): Promise<boolean | undefined> =>
  (await service.checkAppVersion()).data?.forceUpdate;

function groupByType(filters: Filter[]): Record<string, Filter[]> {
  const groups: Record<string, Filter[]> = {};
  // A group is made at its first filter and keeps the incoming order: types a, b, a give the first
  // and third filter under a, the second under b.
  for (const filter of filters) (groups[filter.filterType] ??= []).push(filter);
  return groups;
}

export const getFilters = () =>
  request(types.GET_FILTERS, service.getFilters, {
    // The payload carries both forms, the groups by type and the flat list as it came.
    toPayload: (data) => ({ filters: groupByType(data), data }),
    isThrowing: true,
  });

export const changeLanguage =
  (language: string): AppThunk =>
  (dispatch) => {
    // Turns en_US into en-US, the form that i18n, the dates and the storage get; the action
    // carries the language as it was passed in.
    const tag = language.replace('_', '-');
    i18n.changeLanguage(tag);
    setDateLocale(tag);
    dispatch({ type: types.CHANGE_LANGUAGE, payload: { language } });
    void Storage.setItem('userSelectedLanguage', tag).catch(() => {});
  };

export const retrieveCurrentUserInfo = (): AppThunk<Promise<void>> => async (dispatch) => {
  // The texts of the member's language come before the member, and the change to it after.
  dispatch({ type: types.GET_CURRENT_USER.REQUEST });
  try {
    const { data } = await service.retrieveCurrentUserInfo();
    // Awaited inside the try, so a rejection here counts as a failed user load and SUCCESS is not
    // sent.
    if (data.language) await loadTexts(data.language);
    dispatch(retrieveCurrentUserInfoSuccess(data));
    if (data.language) dispatch(changeLanguage(data.language));
  } catch (failure) {
    validateError(failure, (error) => {
      dispatch({ type: types.GET_CURRENT_USER.ERROR });
      throw error;
    });
  }
};

/** The first part of the signed-in data load; only a missing current user makes it fail. */
export const loadInitData = (): AppThunk<Promise<void>> => async (dispatch) => {
  dispatch(setTimer());
  await dispatch(retrieveCurrentUserInfo());
  // Started but not awaited, so the load ends before the filters are there; the catch keeps their
  // failure from becoming an unhandled rejection.
  dispatch(getFilters()).catch(() => {});
};

export const getUrlPreview =
  (entityType: string, text: string): AppThunk<Promise<void>> =>
  async (dispatch) => {
    previewedLinks.set(entityType, text);
    try {
      const { data: preview } = await service.getUrlPreview(text);
      // A newer link of the same entity type has replaced the entry by now, so a slow answer
      // cannot overwrite the newer preview.
      if (previewedLinks.get(entityType) !== text) return;
      dispatch({ type: types.GET_URL_PREVIEW, payload: { entityType, preview } });
    } catch (error) {
      // The promise still resolves after a failure, and no action is sent, so the preview in the
      // state stays as it was.
      console.log('getUrlPreview', (error as Error).message);
    }
  };

const DAYS_ON_PLATFORM = 14;
const DAYS_BETWEEN_PROMPTS = 120;
/**
 * Counts whole days and cuts off the rest: 13 days and 23 hours give 13.
 */
const daysSince = (day: string) => dayjs().diff(dayjs(day), 'day');

/** Asks a member of some weeks whether they like the app, once in a third of a year. */
export const askUserForAppStoreReviewIfPossible = (): AppThunk => (dispatch, getState) => {
  const registered = getUserDateRegistered(getState());
  const last = getLastRatingRequestDate(getState());
  // Without a registration date the member is not asked.
  const isLongEnough = registered !== undefined && daysSince(registered) >= DAYS_ON_PLATFORM;
  // With a former prompt on record, 119 days are too few and 120 are enough; without one, only the
  // time since registration counts.
  if (!isLongEnough || (last && daysSince(last) < DAYS_BETWEEN_PROMPTS)) return;
  const today = dayjs().format(DATE_FORMATS.full);
  // The date is noted before the prompt opens, so the wait starts anew whatever the member
  // answers. If the write fails, the state still has the date.
  void Storage.setItem('lastRatingRequestDate', today).catch(() => {});
  dispatch(updateLastRatingRequestDate(today));
  AppRatingService.showAppRatingRequest();
};
