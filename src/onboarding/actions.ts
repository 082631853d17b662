import { request } from '@/core/request';

import * as types from './actionTypes';
import * as service from './service';

export const getUserTasks = () => request(types.GET_USER_TASKS, service.getUserTasks);
export const getHealthSurveyQuestions = () =>
  request(types.GET_HEALTH_SURVEY, service.getHealthSurveyQuestions);
