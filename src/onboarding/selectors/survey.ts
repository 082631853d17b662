import { busy, failed, unanswered } from '@/core/requestFlags';
import { getError, getIsHealthSurveyEnabled } from '@/core/selectors';
import type { AppState } from '@/core/state';

import * as types from '../actionTypes';
import type { HealthSurveyQuestion, HealthSurveyResult, SurveyScore } from '../types';

export const getHealthSurvey = (state: AppState) => state.onboarding.healthSurvey;
export const getHealthSurveyQuestions = (state: AppState) => getHealthSurvey(state).questions;
/** The question of a page, counted from 0. */
export const getHealthSurveyQuestionById = (
  state: AppState,
  position: number,
): HealthSurveyQuestion | undefined => getHealthSurveyQuestions(state)[position];

/** The member's scored runs, newest first; nothing before they were loaded. */
export const getHealthSurveyStatusHra = (state: AppState) => getHealthSurvey(state).status.hra;
/** What the newest run came to. */
export function getCurrentHealthSurveyResult(state: AppState): HealthSurveyResult | undefined {
  const newest = getHealthSurveyStatusHra(state)?.[0];
  return newest && getHealthSurvey(state).results[newest.id];
}
/** The same in one category: "overall", "move", "eat" or "feel". */
export const getCurrentHealthSurveyResultBySlug = (
  state: AppState,
  slug: string,
): SurveyScore | undefined =>
  getCurrentHealthSurveyResult(state)?.data.find((score) => score.slug === slug);

export const isHealthSurveyEnabled = (state: AppState) => Boolean(getIsHealthSurveyEnabled(state));
export const isRefreshingHraScore = (state: AppState) => state.onboarding.isRefreshingHraScore;

export const isLoadingHealthSurvey = busy(types.GET_HEALTH_SURVEY);
/** The scores on the phone may be old: they are being loaded, or computed. */
export const isLoadingHealthSurveyResultsStatus = (state: AppState) =>
  busy(types.GET_HEALTH_SURVEY_RESULTS_STATUS)(state) ||
  isRefreshingHraScore(state) ||
  isLoadingHRA(state);
/** The newest run, or whether there is one, isn't known on this phone as yet, but soon. */
export const isAwaitingHealthSurveyResult = (state: AppState) =>
  getHealthSurveyStatusHra(state)?.length !== 0 &&
  !getCurrentHealthSurveyResult(state) &&
  busy(types.GET_HEALTH_SURVEY_RESULTS, types.GET_HEALTH_SURVEY_STATUS)(state);
export const isHealthSurveyStatusUnanswered = unanswered(types.GET_HEALTH_SURVEY_STATUS);
export const isLoadingHRA = busy(types.GET_HRA_SCORES);
/** The answers are saved, but their score has not come. */
export const hasHRAFailed = failed(types.GET_HRA_SCORES);
/** The platform could not begin to compute it. */
export const hasScoringFailed = failed(types.SET_HRA);
export const isSavingAnswer = busy(types.SET_HEALTH_SURVEY_ANSWERS);
export const isSavingVitalStats = busy(types.SET_VITAL_STATS);

/** What the platform said instead of a result, until `clearHealthSurveyResultsError`. */
export const getHealthSurveyResultsError = (state: AppState) =>
  getError(state, types.GET_HEALTH_SURVEY_RESULTS.NAME) as
    { errorDetails?: { description?: string } } | undefined;
export const getVitalStatsError = (state: AppState) => getError(state, types.SET_VITAL_STATS.NAME);
