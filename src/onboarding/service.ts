import axios from 'axios';

import { getBaseUrl, url } from '@/core/sessionRecord';

import type { UserTaskGroups } from './types';

export const getUserTasks = () =>
  axios.get<UserTaskGroups>(getBaseUrl('tasks/user_tasks'), { params: { empty_groups: 1 } });

export const getHealthSurveyQuestions = () =>
  axios.get<unknown>(getBaseUrl('health_survey/hra_questions_refactor'));

export const getHealthTopics = (userId: number | string) =>
  axios.get<unknown[]>(url`users/${userId}/health_topics`);
