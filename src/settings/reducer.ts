import { RESET } from '@/core/requests';
import type { PlainAction } from '@/core/state';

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

export function reducer(
  state: SettingsState | undefined = initialState,
  { type, payload }: PlainAction,
): SettingsState {
  switch (type) {
    case UPDATE_PRIVACY_INFORMATION_TEXT:
      return { ...state, isHiddenPrivacyInformationText: [...(payload as PrivacyNotice[])] };
    case GET_PRIVACY_SETTINGS.SUCCESS:
      return {
        ...state,
        privacySettings: Object.fromEntries(
          (payload as { data: PrivacySetting[] }).data.map((item) => [item.privacyTypeId, item]),
        ),
      };
    case GET_FEEDBACK_METADATA.SUCCESS:
      return { ...state, feedbackMetadata: (payload as { data: unknown }).data };
    case RESET:
      return initialState;
    default:
      return state;
  }
}
