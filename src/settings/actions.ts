/*
 * Sends the settings requests and puts their outcome into the store. Typically a set of action
 * types and a service call are given to `request`, with options for the payload, the toasts and
 * the stored error. Switches go through `turn`, which wraps the setter in `optimistic` with one
 * action to move the switch and one to move it back. Hidden privacy notices need no service: they
 * live in `global`, in storage and in the store.
 */
import { actions as core } from '@/core';
import { optimistic } from '@/core/optimistic';
import { hasSucceeded, request } from '@/core/request';
import {
  addToast,
  removeError,
  TOAST_TYPES,
  type RequestError,
  type RequestTypes,
} from '@/core/requests';
import { global } from '@/core/sessionRecord';
import type { AppThunk, PlainAction } from '@/core/state';
import { Storage } from '@/core/storage';
import type { Id } from '@/core/types';
import { normalizeArray } from '@/core/utils/normalize';
import { t } from '@/i18n';

import * as types from './actionTypes';
import * as service from './service';
import type {
  BiometricsRequest,
  FeedbackLogEntry,
  PersonalSettingsRequest,
  PrivacyNotice,
  UserPrivacySetting,
} from './types';

/** What a request answers, stored as it is; a failure is told. */
const load = <D>(types: RequestTypes, call: () => Promise<{ data: D }>, actionType: string) =>
  request(types, call, { errorToast: { actionType } });

// Notifications and e-mails

export const getNotificationsSettings = () =>
  request(types.GET_NOTIFICATIONS_SETTINGS, service.getNotificationsSettings, {
    // Only the first group of the answer is read. Its settings go to normalizeArray with the type
    // id as the key, and a missing group counts as an empty list.
    toPayload: ({ notificationSettings }) => ({
      ...normalizeArray(notificationSettings?.[0]?.settings ?? [], 'notificationSettingTypeId'),
    }),
  });

export const setNotificationsSetting = (typeId: Id, value: boolean) =>
  request(types.SET_NOTIFICATIONS_SETTINGS, () => service.setNotificationsSetting(typeId, value), {
    // The answer isn't read: the payload repeats what was asked for. `latest` carries the type id,
    // so different settings have different keys.
    toPayload: () => ({ typeId, value }),
    latest: `notificationSetting/${typeId}`,
    errorToast: {},
  });

/**
 * Shared by the signed-in request and the one with a link's token, so both give a payload of the
 * same shape, with the address beside the settings.
 */
const toEmails = ({ privacySettings, userEmail }: service.EmailPreferencesAnswer) => ({
  ...normalizeArray(privacySettings?.[0]?.email ?? [], 'privacySettingTypeId'),
  userEmail,
});

export const getUserPrivacySettings = (type: string) =>
  request(types.GET_PRIVACY_SETTINGS, () => service.getUserPrivacySettings(type), {
    toPayload: (data) => toEmails({ ...data, userEmail: undefined }),
  });

/** Takes the state before the change, which the platform turns over. */
export const setUserPrivacySetting = (type: string, typeId: Id, value: boolean) =>
  request(types.SET_PRIVACY_SETTINGS, () => service.setUserPrivacySetting(type, typeId, value), {
    // `value` is the position before the change, so its opposite is the new one. turnEmails(7,
    // true) leads to a call with false, and the payload says true.
    toPayload: () => ({ typeId, value: !value }),
    latest: `emailPreference/${typeId}`,
    errorToast: {},
  });

/**
 * Moves a switch at once, and back when the platform refuses. `fields` are what the success of the request
 * brings.
 */
const turn = (
  { NAME, SUCCESS }: RequestTypes,
  fields: { typeId: Id } | { privacyTypeId: Id },
  value: boolean,
  send: () => AppThunk<Promise<unknown>>,
) =>
  optimistic(
    `${NAME}/${Object.values(fields).join()}`,
    { type: SUCCESS, payload: { ...fields, value } },
    { type: SUCCESS, payload: { ...fields, value: !value } },
    send,
  );

/**
 * turnNotifications(7, true) prepares a SUCCESS with true and, for a refusal, one with false. The
 * position before isn't looked up but taken as the opposite, so call this only with a real change.
 */
export const turnNotifications = (typeId: Id, isOn: boolean) =>
  turn(types.SET_NOTIFICATIONS_SETTINGS, { typeId }, isOn, () =>
    setNotificationsSetting(typeId, isOn),
  );
/**
 * The negation gives setUserPrivacySetting the position before the change, which it expects;
 * without it the platform would be asked for the reverse.
 */
export const turnEmails = (typeId: Id, isOn: boolean) =>
  turn(types.SET_PRIVACY_SETTINGS, { typeId }, isOn, () =>
    setUserPrivacySetting('email', typeId, !isOn),
  );

/** The e-mails of the member to whom a link's token belongs, signed in or not. */
export const getUnsubscribeSettings = (token: string) =>
  request(types.GET_PRIVACY_SETTINGS, () => service.getUnsubscribeSettings(token), {
    toPayload: toEmails,
  });

/**
 * Like setUserPrivacySetting, this takes the position before the change. It has no error toast;
 * the failure is marked for the store instead.
 */
export const setUnsubscribeSetting = (typeId: Id, value: boolean, token: string) =>
  request(types.SET_PRIVACY_SETTINGS, () => service.setUnsubscribeSetting(typeId, value, token), {
    toPayload: () => ({ typeId, value: !value }),
    isErrorStore: true,
  });

// What others see

export const getCurrentUserPrivacySettings = (userId: Id | null, slug?: string) =>
  request(
    types.GET_CURRENT_USER_PRIVACY_SETTINGS,
    () => service.getCurrentUserPrivacySettings(userId ?? '', slug),
    { toPayload: (data) => ({ ...normalizeArray(data, 'privacyTypeId') }) },
  );

/** `value` is true to hide the member. */
export const setCurrentUserPrivacySetting = (
  userId: Id | null,
  slug: string,
  privacyTypeId: Id,
  value: boolean,
) =>
  request(
    types.SET_CURRENT_USER_PRIVACY_SETTINGS,
    () => service.setCurrentUserPrivacySetting(userId ?? '', slug, value),
    {
      // Not negated, unlike the e-mail settings: the value sent is already the wanted one.
      toPayload: () => ({ privacyTypeId, value }),
      errorToast: { actionType: 'updatingPrivacySettings' },
      isErrorStore: true,
    },
  );

/** Hides the member in an area, or shows them there again. */
export const hideMember = (
  userId: Id | null,
  { slug, privacyTypeId }: Pick<UserPrivacySetting, 'slug' | 'privacyTypeId'>,
  isHidden: boolean,
) =>
  turn(types.SET_CURRENT_USER_PRIVACY_SETTINGS, { privacyTypeId }, isHidden, () =>
    setCurrentUserPrivacySetting(userId, slug, privacyTypeId, isHidden),
  );

export const updatePrivacyInformationText = (notices: PrivacyNotice[]): PlainAction => ({
  type: types.UPDATE_PRIVACY_INFORMATION_TEXT,
  payload: notices,
});

/** Hides a privacy notice for good; a notice is listed once. */
export const hidePrivacyInformationText =
  (slug: string): AppThunk =>
  (dispatch) => {
    const hidden = global.isHiddenPrivacyInformationText;
    if (!hidden.some((notice) => notice.slug === slug)) {
      global.isHiddenPrivacyInformationText = [...hidden, { slug }];
    }
    // Hiding doesn't wait for storage, and a failed write is ignored: the notice then stays hidden
    // in `global` for this run. The storage key differs from the name of the field in `global`,
    // which ends in Text.
    void Storage.setItem('isHiddenPrivacyInformation', global.isHiddenPrivacyInformationText).catch(
      () => {},
    );
    dispatch(updatePrivacyInformationText(global.isHiddenPrivacyInformationText));
  };

// Help and feedback

export const getFeedbackMetadata = (
  partnerId: Id | null | undefined,
  actionType = 'gettingFeedbackMetadata',
) =>
  request(types.SET_FEEDBACK_METADATA, () => service.getFeedbackMetadata(partnerId ?? ''), {
    errorToast: { actionType },
    isErrorStore: true,
  });

/**
 * getFeedbackMetadata has its failure stored under this NAME; this takes it away again.
 */
export const clearFeedbackError = (): PlainAction => removeError(types.SET_FEEDBACK_METADATA.NAME);

/** Sends a message, which holds what the member typed; the toasts have the texts of its kind. */
export const postFeedback = (
  _text: string,
  feedback: string,
  successTitle: string,
  successMessage: string,
  failureMessage: string,
  client: string,
  partnerId?: Id | null,
  feedbackId?: Id,
  actionType = 'feedbackSubmission',
) =>
  request(
    types.POST_FEEDBACK,
    () => service.postFeedback(feedback, client, partnerId, feedbackId),
    {
      toast: { actionType, msg: successMessage, title: successTitle },
      errorToast: { actionType, msg: failureMessage, title: t('feedback_failure_title') },
    },
  );

/**
 * Both ratings go to the same service call under different types. It sets no toasts, so a caller
 * that wants to show the outcome has to use the boolean it resolves to.
 */
const rate =
  (types: RequestTypes, body: FeedbackLogEntry, onDone?: () => void): AppThunk<Promise<boolean>> =>
  async (dispatch) => {
    // onDone runs inside the request, once the service has answered and before the request itself
    // finishes. It is skipped when the service rejects, and an error it throws rejects `send` as
    // well.
    const send = async () => {
      const answer = await service.sendUserFeedback(body);
      onDone?.();
      return answer;
    };
    return hasSucceeded(await dispatch(request(types, send)));
  };

/** Rates the wellbeing score; a failure is not told. */
export const sendHealthScoreFeedback = (body: FeedbackLogEntry, onDone: () => void) =>
  rate(types.SEND_HEALTH_SCORE_FEEDBACK, body, onDone);
export const sendUserFeedback = (body: FeedbackLogEntry) => rate(types.SEND_USER_FEEDBACK, body);

// Profile

export const getUserBiometrics = (actionType = 'gettingUserBiometrics') =>
  load(types.GET_BIOMETRICS, service.getUserBiometrics, actionType);
export const getUserSettings = (actionType = 'gettingUserPersonal') =>
  load(types.GET_PERSONAL_SETTINGS, service.getUserSettings, actionType);

export const saveUserBiometrics = (body: BiometricsRequest, actionType = 'savingUser') =>
  request(types.SAVE_BIOMETRICS, () => service.saveUserBiometrics(body), {
    toast: { actionType },
    errorToast: { actionType },
  });
export const savePersonal = (body: PersonalSettingsRequest, actionType = 'savingUser') =>
  request(types.SAVE_PERSONAL_SETTINGS, () => service.savePersonal(body), {
    toast: { actionType },
    errorToast: { actionType },
  });

/** Tells the member that the form has errors. */
export const validateProfileDataError = (): PlainAction =>
  addToast(TOAST_TYPES.DANGER, undefined, t('edit_profile_user_error_msg'));

/**
 * For avatars the toast shows the error's own message instead of leaving the text to the action
 * type.
 */
const toAvatarToast = (actionType: string) => (error: RequestError) => ({
  actionType,
  msg: error.message,
});

export const updateAvatar =
  (body: { imageFileData: string }, actionType = 'updatingAvatar'): AppThunk<Promise<boolean>> =>
  async (dispatch) => {
    // Holds the request's result, not just a flag: it is passed on to the current user, so that
    // the new picture shows there too. An empty result counts as a failure.
    const user = await dispatch(
      request(types.UPDATE_USER_AVATAR, () => service.updateAvatar(body), {
        toPayload: ({ avatarURL }) => ({ data: avatarURL }),
        toast: { actionType },
        errorToast: toAvatarToast(actionType),
      }),
    );
    if (user) dispatch(core.retrieveCurrentUserInfoSuccess(user));
    return Boolean(user);
  };

export const deleteAvatar =
  (actionType = 'deletingAvatar'): AppThunk<Promise<boolean>> =>
  async (dispatch) => {
    const answer = await dispatch(
      request(types.DELETE_USER_AVATAR, service.deleteAvatar, {
        toPayload: () => ({}),
        toast: { actionType },
        errorToast: toAvatarToast(actionType),
      }),
    );
    // Nothing in the answer is needed, so success is judged by hasSucceeded and not by its
    // content; the blank avatarURL is then set by hand.
    const isDeleted = hasSucceeded(answer);
    if (isDeleted) dispatch(core.retrieveCurrentUserInfoSuccess({ avatarURL: '' }));
    return isDeleted;
  };

// Company

export const getCompanyTasks = (companyId: Id, actionType = 'getCompanyTasks') =>
  load(types.GET_COMPANY_TASKS, () => service.getCompanyTasks(companyId), actionType);
/**
 * `load` calls its function without arguments, so the company's id is bound here.
 */
export const getCompanyFeatures = (companyId: Id, actionType = 'getCompanyFeatures') =>
  load(types.GET_COMPANY_FEATURES, () => service.getCompanyFeatures(companyId), actionType);
