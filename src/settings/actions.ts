import { request } from '@/core/request';
import { global } from '@/core/sessionRecord';
import type { AppThunk, PlainAction } from '@/core/state';
import { Storage } from '@/core/storage';

import * as types from './actionTypes';
import * as service from './service';
import type { PrivacyNotice } from './types';

type Id = number | string | null;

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
    void Storage.setItem('isHiddenPrivacyInformation', global.isHiddenPrivacyInformationText).catch(
      () => {},
    );
    dispatch(updatePrivacyInformationText(global.isHiddenPrivacyInformationText));
  };

export const getCurrentUserPrivacySettings = (userId: Id) =>
  request(types.GET_PRIVACY_SETTINGS, () => service.getPrivacySettings(userId ?? ''));

export const getFeedbackMetadata = (partnerId: Id, actionType = 'gettingFeedbackMetadata') =>
  request(types.GET_FEEDBACK_METADATA, () => service.getFeedbackMetadata(partnerId ?? ''), {
    errorToast: { actionType },
    isErrorStore: true,
  });
