import { createActionTypes } from '@/core/requests';

export const GET_APPS_DEVICES = createActionTypes('APPS_DEVICES/GET_APPS_DEVICES');
export const START_CONNECTING = 'APPS_DEVICES/START_CONNECTING';
export const FINISH_CONNECTING = 'APPS_DEVICES/FINISH_CONNECTING';
