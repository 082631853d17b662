import { createActionTypes } from '@/core/requests';

export const GET_PRIVACY_SETTINGS = createActionTypes('SETTINGS/GET_PRIVACY_SETTINGS');
export const GET_FEEDBACK_METADATA = createActionTypes('SETTINGS/GET_FEEDBACK_METADATA');
export const UPDATE_PRIVACY_INFORMATION_TEXT = 'SETTINGS/UPDATE_PRIVACY_INFORMATION_TEXT';
