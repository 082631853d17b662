import { actions as coreActions } from '@/core';
import { hasSucceeded, request } from '@/core/request';
import { removeError, type ToastRequest } from '@/core/requests';
import type { AppThunk, PlainAction } from '@/core/state';
import { i18n, loadTexts, setDateLocale, t } from '@/i18n';

import * as types from '../actionTypes';
import * as service from '../service';

import { refreshCurrentUser } from './dataLoad';
import { logout } from './signOut';

const PASSWORD_SIGN_OUT_DELAY = 5000;

type Changes = Record<string, unknown>;

/** Changes the member's record. */
export const updateUser = (changes: Changes, toast?: ToastRequest) =>
  request(types.UPDATE_USER, () => service.updateUser(changes), { toast });

/** Saves the profile editors' changes and tells the member how that went; answers whether they are saved. */
export const saveUser =
  (changes: Changes): AppThunk<Promise<boolean>> =>
  async (dispatch) => {
    const toast = { actionType: 'savingUser' };
    const save = async () => {
      const answer = await service.updateUser(changes);
      dispatch({ type: types.GET_USER.SUCCESS, payload: { data: answer.data } });
      void dispatch(refreshCurrentUser());
      return answer;
    };
    return hasSucceeded(
      await dispatch(request(types.SAVE_USER, save, { toast, errorToast: toast })),
    );
  };

/**
 * Changes the member's language, and loads again what the platform writes in it. Answers whether the platform
 * has agreed.
 */
export const changeLanguage =
  (language: string): AppThunk<Promise<boolean>> =>
  async (dispatch, _getState, { challenges, content, onboarding }) => {
    const change = async () => {
      const answer = await service.updateUser({ language });
      if (answer.data?.language) {
        const tag = answer.data.language.replace('_', '-');
        await loadTexts(tag);
        i18n.changeLanguage(tag);
        dispatch({ type: types.CHANGE_LANGUAGE, payload: { language } });
        void dispatch(refreshCurrentUser());
        dispatch(coreActions.getFilters()).catch(() => {});
        dispatch(onboarding.actions.getUserTasks());
        dispatch(challenges.actions.getActivityUnits());
        void dispatch(content.actions.clearAndUpdateContent());
        setDateLocale(tag);
      }
      return answer;
    };
    return hasSucceeded(await dispatch(request(types.UPDATE_USER, change)));
  };

/** Changes the password; the member then signs in with the new one. */
export const changeUserPassword =
  (oldPassword: string, password: string): AppThunk<Promise<unknown>> =>
  async (dispatch) => {
    const answer = await dispatch(
      request(types.CHANGE_PASSWORD, () => service.updateUser({ oldPassword, password }), {
        toast: {
          title: t('changePasswordToast.success.title'),
          msg: t('changePasswordToast.success.message'),
        },
        errorToast: {
          actionType: 'changePassword',
          title: t('changePasswordToast.danger.title'),
        },
        isErrorStore: true,
      }),
    );
    if (hasSucceeded(answer)) void dispatch(logout(PASSWORD_SIGN_OUT_DELAY));
    return answer;
  };

export const clearChangePasswordError = (): PlainAction => removeError(types.CHANGE_PASSWORD.NAME);

export const deleteAccount = (): AppThunk<Promise<void>> => async (dispatch) => {
  const errorToast = { title: t('deleteAccount') };
  const answer = await dispatch(
    request(types.DELETE_ACCOUNT, service.deleteAccount, { errorToast }),
  );
  if (hasSucceeded(answer)) void dispatch(logout());
};
