import { change, createReducer } from '@/core/reducerTable';

import {
  GET_FEEDBACK_METADATA,
  GET_PRIVACY_SETTINGS,
  UPDATE_PRIVACY_INFORMATION_TEXT,
} from './actionTypes';
import type { PrivacyNotice, PrivacySetting, SettingsState } from './types';

export const initialState: SettingsState = {
  isHiddenPrivacyInformationText: [],
  privacySettings: {},
  feedbackMetadata: null,
};

export const reducer = createReducer(initialState, {
  [UPDATE_PRIVACY_INFORMATION_TEXT]: (state, notices: PrivacyNotice[]) =>
    change(state, { isHiddenPrivacyInformationText: [...notices] }),
  [GET_PRIVACY_SETTINGS.SUCCESS]: (state, { data }: { data: PrivacySetting[] }) =>
    change(state, {
      privacySettings: Object.fromEntries(data.map((item) => [item.privacyTypeId, item])),
    }),
  [GET_FEEDBACK_METADATA.SUCCESS]: (state, { data: feedbackMetadata }: { data: unknown }) =>
    change(state, { feedbackMetadata }),
});
