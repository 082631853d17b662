import { createActionTypes } from '@/core/requests';

export const GET_CONTENT = createActionTypes('CONTENT/GET_CONTENT');
export const SEARCH_CONTENT = createActionTypes('CONTENT/SEARCH_CONTENT');
export const GET_RECOMMENDED_CONTENT = createActionTypes('CONTENT/GET_RECOMMENDED_CONTENT');
export const GET_CONTENT_ITEM = createActionTypes('CONTENT/GET_CONTENT_ITEM');
export const GET_CONTENT_TAGS = createActionTypes('CONTENT/GET_CONTENT_TAGS');
export const BOOKMARK_CONTENT = createActionTypes('CONTENT/BOOKMARK_CONTENT');
export const MARK_READ_WATCHED = createActionTypes('CONTENT/MARK_READ_WATCHED');
export const MARK_OPENED = createActionTypes('CONTENT/MARK_OPENED');
export const UPDATE_RECOMMENDED_CONTENT = createActionTypes('CONTENT/UPDATE_RECOMMENDED_CONTENT');
export const CLEAR_CONTENT = createActionTypes('CONTENT/CLEAR_CONTENT');
