import { createActionTypes } from '@/core/requests';

import { NAME } from './constants';

const PREFIX = NAME.toUpperCase();
const request = (verb: string) => createActionTypes(`${PREFIX}/${verb}`);

export const GET_CHALLENGES = request('GET_CHALLENGES');
export const GET_CHALLENGES_LIST = request('GET_CHALLENGES_LIST');
export const GET_EXPLORE_CHALLENGES = request('GET_EXPLORE_CHALLENGES');
export const DISMISS_SINGLE_CHALLENGE = request('DISMISS_SINGLE_CHALLENGE');
export const DISMISS_MULTIPLE_CHALLENGE = request('DISMISS_MULTIPLE_CHALLENGE');
export const DISMISS_FEATURED_CHALLENGE = request('DISMISS_FEATURED_CHALLENGE');
export const GET_CHALLENGE = request('GET_CHALLENGE');
/** One challenge with what its screens show beside it. */
export const GET_CHALLENGE_INFO = request('GET_CHALLENGE_INFO');
export const GET_CHALLENGE_TEAM = request('GET_CHALLENGE_TEAM');
export const GET_CHALLENGE_LEADERBOARD = request('GET_CHALLENGE_LEADERBOARD');
export const GET_CHALLENGE_MEMBERSHIP = request('GET_CHALLENGE_MEMBERSHIP');
export const GET_CHALLENGE_MEMBERS = request('GET_CHALLENGE_MEMBERS');
export const JOIN_CHALLENGE = request('JOIN_CHALLENGE');
export const JOIN_CHALLENGE_BY_TEAM_ID = request('JOIN_CHALLENGE_BY_TEAM_ID');
export const LEAVE_CHALLENGE = request('LEAVE_CHALLENGE');
export const CREATE_CHALLENGE = request('CREATE_CHALLENGE');
/** A new picture. */
export const UPDATE_CHALLENGE = request('UPDATE_CHALLENGE');
export const DELETE_CHALLENGE = request('DELETE_CHALLENGE');
export const GET_CHALLENGE_RECOMMENDATIONS = request('GET_CHALLENGE_RECOMMENDATIONS');
export const GET_RECOMMENDED_GOALS = request('GET_RECOMMENDED_GOALS');
export const GET_STARTER_GOALS = request('GET_STARTER_GOALS');
export const SET_GOAL = request('SET_GOAL');
/** The setting of goals at all, around each SET_GOAL. */
export const SET_GOALS = request('SET_GOALS');
export const GET_ACTIVITY_UNITS = request('GET_ACTIVITY_UNITS');
export const GET_ACTIVITY_LOGS = request('GET_ACTIVITY_LOGS');
export const GET_FILTERED_ACTIVITY_LOGS = request('GET_FILTERED_ACTIVITY_LOGS');
export const GET_MORE_FILTERED_ACTIVITY_LOGS = request('GET_MORE_FILTERED_ACTIVITY_LOGS');
export const GET_ACTIVITY_LOGS_EXTENDED = request('GET_ACTIVITY_LOGS_EXTENDED');
export const DELETE_ACTIVITY_LOG = request('DELETE_ACTIVITY_LOG');
/** Several logs, one request each. */
export const DELETE_ACTIVITY_LOGS = request('DELETE_ACTIVITY_LOGS');
export const TRACK_ACTIVITY = request('TRACK_ACTIVITY');
export const UPDATE_AFTER_TRACKING = request('UPDATE_AFTER_TRACKING');
export const CREATE_TEAM = request('CREATE_TEAM');
export const EDIT_TEAM = request('EDIT_TEAM');
export const GET_LEADERBOARDS = request('GET_LEADERBOARDS');
export const GET_SEARCH_TEAMS_RESULT = request('GET_SEARCH_TEAMS_RESULT');
export const DECLINE_INVITATION = request('DECLINE_INVITATION');
export const GET_INVITES = request('GET_INVITES');

// Sent without any request.
export const UPDATE_NEW_CHALLENGE = `${PREFIX}/UPDATE_NEW_CHALLENGE`;
export const SET_USER_TRACKED_CHALLENGE_STATUS = `${PREFIX}/SET_USER_TRACKED_CHALLENGE_STATUS`;
export const DROP_TEAM = `${PREFIX}/DROP_TEAM`;
export const UPDATE_CREATE_CHALLENGE_STEP = `${PREFIX}/UPDATE_CREATE_CHALLENGE_STEP`;
export const SHOW_FIRST_ACTIVITY_TRACK_MODAL = `${PREFIX}/SHOW_FIRST_ACTIVITY_TRACK_MODAL`;
export const HIDE_ACTIVITY_INFORMATION_TEXT = `${PREFIX}/HIDE_ACTIVITY_INFORMATION_TEXT`;
export const DISMISS_CAROUSEL_INSTRUCTIONS = `${PREFIX}/DISMISS_CAROUSEL_INSTRUCTIONS`;
/**
 * Without the feature's prefix, and so not the success of `UPDATE_CHALLENGE`: that one replaces a
 * record, this one changes some of its fields.
 */
export const UPDATE_CHALLENGE_SUCCESS = 'UPDATE_CHALLENGE_SUCCESS';
