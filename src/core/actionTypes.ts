/*
 * Names the actions of the core state. Those built by createActionTypes are sets with a member for
 * each stage of a request, such as REQUEST, SUCCESS and ERROR; the others are single strings.
 */
import { createActionTypes } from './requests';

export { ADD_ERROR, ADD_TOAST, REMOVE_ERROR, REMOVE_TOAST, RESET } from './requests';

export const GET_FILTERS = createActionTypes('CORE/GET_FILTERS');
export const GET_CURRENT_USER = createActionTypes('CORE/GET_CURRENT_USER');
export const REQUEST_RATING = createActionTypes('CORE/REQUEST_RATING');
export const GET_URL_PREVIEW = 'CORE/GET_URL_PREVIEW';
export const UPDATE_CONNECTION_STATE = 'CORE/UPDATE_CONNECTION_STATE';
export const CHANGE_LANGUAGE = 'CORE/CHANGE_LANGUAGE';
export const CHANGE_SCREEN_SIZE = 'CORE/CHANGE_SCREEN_SIZE';
export const SET_INIT_TIME = 'CORE/SET_INIT_TIME';
export const SAVE_SMART_MODE_STATUS = 'CORE/SAVE_SMART_MODE_STATUS';
