/*
 * Builds the action types for the requests, each with the upper-cased NAME in front:
 * create('GET_UNREAD_COUNT') hands 'NOTIFICATIONS/GET_UNREAD_COUNT' to createActionTypes. The
 * result is an object with a type for each stage, such as SUCCESS.
 */
import { createActionTypes } from '@/core/requests';

import { NAME } from './constants';

const create = (verb: string) => createActionTypes(`${NAME.toUpperCase()}/${verb}`);

export const GET_NOTIFICATIONS = create('GET_NOTIFICATIONS');
export const GET_MORE_NOTIFICATIONS = create('GET_MORE_NOTIFICATIONS');
export const GET_PRIORITY_NOTIFICATIONS = create('GET_PRIORITY_NOTIFICATIONS');
export const GET_UNREAD_COUNT = create('GET_UNREAD_COUNT');
export const MARK_NOTIFICATION_READ = create('MARK_NOTIFICATION_READ');
export const MARK_ALL_NOTIFICATIONS_READ = create('MARK_ALL_NOTIFICATIONS_READ');
export const MARK_ALL_NOTIFICATIONS_CLICKED = create('MARK_ALL_NOTIFICATIONS_CLICKED');
export const REGISTER_DEVICE_FOR_PUSH = create('REGISTER_DEVICE_FOR_PUSH');
