import { createActionTypes } from '@/core/requests';

const PREFIX = 'ONBOARDING';
const request = (name: string) => createActionTypes(`${PREFIX}/${name}`);

export const GET_USER_TASKS = request('GET_USER_TASKS');
export const SET_USER_TASK_COMPLETE = request('SET_USER_TASK_COMPLETE');
export const GET_INTEREST_GROUPS = request('GET_INTEREST_GROUPS');
export const SAVE_INTEREST_GROUPS = request('SAVE_INTEREST_GROUPS');
export const GET_HEALTH_TOPICS = request('GET_HEALTH_TOPICS');
export const SAVE_HEALTH_TOPICS = request('SAVE_HEALTH_TOPICS');
export const GET_HEALTH_OBJECTIVES = request('GET_HEALTH_OBJECTIVES');
export const SAVE_HEALTH_OBJECTIVES = request('SAVE_HEALTH_OBJECTIVES');
export const GET_EAP = request('GET_EAP');
export const SAVE_EAP = request('SAVE_EAP');
export const GET_HEALTH_SURVEY = request('GET_HEALTH_SURVEY');
export const GET_HEALTH_SURVEY_RESULTS = request('GET_HEALTH_SURVEY_RESULTS');
export const GET_HEALTH_SURVEY_STATUS = request('GET_HEALTH_SURVEY_STATUS');
/** Spans the loads of the questions, the latest result and the status, which follow each other. */
export const GET_HEALTH_SURVEY_RESULTS_STATUS = request('GET_HEALTH_SURVEY_RESULTS_STATUS');
export const SET_HEALTH_SURVEY_ANSWERS = request('SET_HEALTH_SURVEY_ANSWERS');
export const SET_HRA = request('SET_HRA');
export const GET_HRA_SCORES = request('GET_HRA_SCORES');
export const SET_VITAL_STATS = request('SET_VITAL_STATS');

export const SET_EAP_OPTIONS = `${PREFIX}/SET_EAP_OPTIONS`;
export const RECORD_STEP_COMPLETED = `${PREFIX}/RECORD_STEP_COMPLETED`;
export const SET_ONBOARDING_COMPLETE = `${PREFIX}/SET_ONBOARDING_COMPLETE`;
export const COMPLETE_APPS_DEVICES_STEP = `${PREFIX}/COMPLETE_APPS_DEVICES_STEP`;
export const START_SHOWING_ONBOARDING = `${PREFIX}/START_SHOWING_ONBOARDING`;
export const CLEAR_SHOWING_ONBOARDING = `${PREFIX}/CLEAR_SHOWING_ONBOARDING`;
export const START_REFRESH_HRA_SCORE = `${PREFIX}/START_REFRESH_HRA_SCORE`;
export const CLEAR_REFRESH_HRA_SCORE = `${PREFIX}/CLEAR_REFRESH_HRA_SCORE`;
export const TOGGLE_SKIPPABLE_ONBOARDING_TASKS = `${PREFIX}/TOGGLE_SKIPPABLE_ONBOARDING_TASKS`;
export const SET_START_TIME = `${PREFIX}/SET_START_TIME`;
