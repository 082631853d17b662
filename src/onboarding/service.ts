import axios from 'axios';

import { getBaseUrl } from '@/core/sessionRecord';

import type { UserTaskGroups } from './types';

export const getUserTasks = () =>
  axios.get<UserTaskGroups>(getBaseUrl('tasks/user_tasks'), { params: { empty_groups: 1 } });

export const getHealthSurveyQuestions = () =>
  axios.get<unknown>(getBaseUrl('health_survey/hra_questions_refactor'));
