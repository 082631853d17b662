/*
 * Names the actions of the settings. Each entry but the last is a set from createActionTypes,
 * whose NAME and SUCCESS the settings actions use directly; the last is a plain string, as no
 * request belongs to it.
 */
import { createActionTypes } from '@/core/requests';

/**
 * The prefix keeps these names apart from equal ones elsewhere: 'GET_BIOMETRICS' is passed on as
 * 'SETTINGS/GET_BIOMETRICS'.
 */
const request = (name: string) => createActionTypes(`SETTINGS/${name}`);

/** The member's choices of e-mails; what others see of the member is the "current user's" settings. */
export const GET_PRIVACY_SETTINGS = request('GET_PRIVACY_SETTINGS');
export const SET_PRIVACY_SETTINGS = request('SET_PRIVACY_SETTINGS');
export const GET_NOTIFICATIONS_SETTINGS = request('GET_NOTIFICATIONS_SETTINGS');
/**
 * `turn` also uses this SUCCESS to move a switch ahead of the answer and to move it back after a
 * refusal.
 */
export const SET_NOTIFICATIONS_SETTINGS = request('SET_NOTIFICATIONS_SETTINGS');
/**
 * Used for fetching the metadata, despite the SET; clearFeedbackError removes the error under its
 * NAME.
 */
export const SET_FEEDBACK_METADATA = request('SET_FEEDBACK_METADATA');
export const POST_FEEDBACK = request('POST_FEEDBACK');
export const GET_BIOMETRICS = request('GET_BIOMETRICS');
export const SAVE_BIOMETRICS = request('SAVE_BIOMETRICS');
export const GET_PERSONAL_SETTINGS = request('GET_PERSONAL_SETTINGS');
export const SAVE_PERSONAL_SETTINGS = request('SAVE_PERSONAL_SETTINGS');
export const UPDATE_USER_AVATAR = request('UPDATE_USER_AVATAR');
export const DELETE_USER_AVATAR = request('DELETE_USER_AVATAR');
export const GET_COMPANY_TASKS = request('GET_COMPANY_TASKS');
export const GET_COMPANY_FEATURES = request('GET_COMPANY_FEATURES');
export const GET_CURRENT_USER_PRIVACY_SETTINGS = request('GET_CURRENT_USER_PRIVACY_SETTINGS');
export const SET_CURRENT_USER_PRIVACY_SETTINGS = request('SET_CURRENT_USER_PRIVACY_SETTINGS');
export const SEND_HEALTH_SCORE_FEEDBACK = request('SEND_HEALTH_SCORE_FEEDBACK');
export const SEND_USER_FEEDBACK = request('SEND_USER_FEEDBACK');
export const UPDATE_PRIVACY_INFORMATION_TEXT = 'SETTINGS/UPDATE_PRIVACY_INFORMATION_TEXT';
