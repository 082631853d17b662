import { createActionTypes } from '@/core/requests';

export const GET_STREAM = createActionTypes('STREAMS/GET_STREAM');
export const GET_DAILY_METRICS = createActionTypes('STREAMS/GET_DAILY_METRICS');
export const SET_STREAM_VIEWER_MEMBER = 'STREAMS/SET_STREAM_VIEWER_MEMBER';
export const REMOVE_STREAM_VIEWER_MEMBER = 'STREAMS/REMOVE_STREAM_VIEWER_MEMBER';
