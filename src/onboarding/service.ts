/*
 * Makes the requests of the onboarding: user tasks, preference lists, the EAP contact, the health
 * survey and the vital stats. Each function builds an address, hands it to a shared HTTP helper
 * and returns that helper's promise. Nothing is stored or caught here, so state and failures are
 * the caller's business.
 */
import { getList, getRecord, http } from '@/core/http';

import { getBaseUrl, url } from '@/core/sessionRecord';

import type {
  EAPAnswer,
  EAPRequest,
  EAPTask,
  HealthSurveyAnswers,
  HealthSurveyQuestion,
  HealthSurveyResult,
  HealthSurveyStatus,
  Id,
  PreferenceList,
  PreferenceOption,
  SavedVitalStats,
  UserTaskGroups,
  VitalStatsAnswer,
} from './types';

const TASKS = 'tasks/user_tasks';

export const getUserTasks = () =>
  // Groups that the member has finished count, too.
  http.get<UserTaskGroups>(getBaseUrl(TASKS), { params: { empty_groups: 1 } });
/**
 * Posts to the address that getUserTasks reads; the slug in the body tells which task is meant.
 */
export const setUserTasks = (body: { slug: string }) => http.post<unknown>(getBaseUrl(TASKS), body);
export const setUserTaskComplete = (slug: string) => setUserTasks({ slug });

/**
 * The names double as the last part of the path, so they have to match the platform's spelling.
 */
type ListName = 'interest_groups' | 'health_topics' | 'health_objectives';

/**
 * Fixes the list first and takes the user later: load('health_topics') called with user 7 reads
 * users/7/health_topics.
 */
const load = (name: ListName) => (userId: Id) =>
  getRecord<PreferenceList>(url`users/${userId}/${name}`);
/** Takes every option, whether chosen or not. */
const save = (name: ListName) => (userId: Id, options: PreferenceOption[]) =>
  http.put<PreferenceList>(url`users/${userId}/${name}`, options);

export const getInterestGroups = load('interest_groups');
export const saveInterestGroups = save('interest_groups');
export const getHealthTopics = load('health_topics');
export const saveHealthTopics = save('health_topics');
export const getHealthObjectives = load('health_objectives');
export const saveHealthObjectives = save('health_objectives');

export const getEAP = () => getRecord<EAPTask>(getBaseUrl('EAP/contact_info'));
export const saveEAP = (request: EAPRequest) =>
  http.post<EAPAnswer>(getBaseUrl('EAP/email'), request);

export const getHealthSurveyQuestions = () =>
  getList<HealthSurveyQuestion>(getBaseUrl('health_survey/hra_questions_refactor'));
/**
 * Sends the answers and nothing more; the score takes a separate request, setHRA.
 */
export const setHealthSurveyAnswers = (body: HealthSurveyAnswers) =>
  http.post<unknown>(getBaseUrl('health_survey/hra_answers_refactor'), body);
/** Has the platform compute the score. */
export const setHRA = (body: { data: object }) =>
  http.post<unknown>(getBaseUrl('health_survey/hra'), body);
/** Without an id, the latest run's. */
export const getHealthSurveyResults = (runId: Id = '') =>
  getRecord<HealthSurveyResult>(url`health_survey/hra_results/${runId}`);
export const getHealthSurveyResultStatus = (userId: Id) =>
  getRecord<HealthSurveyStatus>(url`health_survey/status_enabled/${userId}`);
export const setVitalStats = (answer: VitalStatsAnswer) =>
  http.post<SavedVitalStats>(getBaseUrl('users/settings/personal'), answer);
