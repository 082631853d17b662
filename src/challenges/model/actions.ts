import { request } from '@/app/request';

import * as types from './actionTypes';
import * as service from './service';

export const getActivityUnits = () => request(types.GET_ACTIVITY_UNITS, service.getActivityUnits);
export const getActivityLogs = () => request(types.GET_ACTIVITY_LOGS, service.getActivityLogs);
export const getStarterGoals = () => request(types.GET_STARTER_GOALS, service.getStarterGoals);
