import { createActionTypes } from '@/core/requests';

export const GET_UNREAD_COUNT = createActionTypes('NOTIFICATIONS/GET_UNREAD_COUNT');
export const GET_ALL_NOTIFICATIONS = createActionTypes('NOTIFICATIONS/GET_ALL_NOTIFICATIONS');
export const SET_PUSH_REGISTRATION = 'NOTIFICATIONS/SET_PUSH_REGISTRATION';
