import { dispatchLater } from '@/core/later';
import { hasSucceeded, request } from '@/core/request';
import { isRefusal, removeError } from '@/core/requests';
import { getCurrentUserId } from '@/core/selectors';
import type { AppThunk, PlainAction } from '@/core/state';

import * as types from '../actionTypes';
import {
  HEALTH_SURVEY,
  HEALTH_SURVEY_INFO,
  HEALTH_SURVEY_RESULTS,
  RECOMMENDED_GOALS,
} from '../constants';
import {
  getCurrentHealthSurveyResult,
  getHealthSurveyResultsError,
  hasHealthSurveyCard,
  hasHRAFailed,
  hasScoringFailed,
} from '../selectors';
import * as service from '../service';
import type {
  HealthSurveyQuestion,
  HealthSurveyResult,
  Id,
  SurveyAnswers,
  VitalStatsAnswer,
} from '../types';

import { follow } from './recordings';
import { getUserTasks, setUserTaskComplete } from './tasks';

/** In milliseconds: so long the platform takes to score a run, as a rule. */
const SCORING_TIME = 8000;
/** How often the app then asks for the score. */
const SCORING_TRIES = 3;

const { REQUEST, SUCCESS, ERROR } = types.GET_HEALTH_SURVEY_RESULTS_STATUS;
const endRefreshing = (): PlainAction => ({ type: types.CLEAR_REFRESH_HRA_SCORE });

/** The member's runs, and whether the employer offers assistance. */
export const getHealthSurveyResultStatus =
  (userId: Id): AppThunk<Promise<void>> =>
  async (dispatch) => {
    const status = await dispatch(
      request(types.GET_HEALTH_SURVEY_STATUS, () => service.getHealthSurveyResultStatus(userId), {
        latest: types.GET_HEALTH_SURVEY_STATUS.NAME,
      }),
    );
    dispatch({ type: status ? SUCCESS : ERROR });
    dispatch(endRefreshing());
  };

/** When the newest result was made; nothing before the first one. */
const timeOf = (result?: HealthSurveyResult) => result?.hra_log?.updated;
type Time = ReturnType<typeof timeOf>;

const isNew = (time: Time, before: Time) => time !== undefined && time !== before;

/** Ends with the result, or with its failure; the status then loads by itself. */
export const getHealthSurveyResults =
  (runId: Id = ''): AppThunk<Promise<HealthSurveyResult | undefined>> =>
  async (dispatch, getState) => {
    const before = timeOf(getCurrentHealthSurveyResult(getState()));
    const result = await dispatch(
      request(types.GET_HEALTH_SURVEY_RESULTS, () => service.getHealthSurveyResults(runId), {
        isErrorStore: true,
      }),
    );
    // A late score ends the offer to ask for it, whatever has brought it.
    if (hasHRAFailed(getState()) && isNew(timeOf(result), before)) {
      dispatch({ type: types.GET_HRA_SCORES.SUCCESS });
    }
    const userId = getCurrentUserId(getState());
    if (userId) void dispatch(getHealthSurveyResultStatus(userId));
    else dispatch({ type: result ? SUCCESS : ERROR });
    return result;
  };

/** Answers the questions as soon as they are there; the latest result and the status follow. */
export const getHealthSurveyQuestions =
  (): AppThunk<Promise<HealthSurveyQuestion[] | undefined>> => async (dispatch) => {
    dispatch({ type: REQUEST });
    const questions = await dispatch(
      request(types.GET_HEALTH_SURVEY, service.getHealthSurveyQuestions),
    );
    if (questions) void dispatch(getHealthSurveyResults());
    else dispatch({ type: ERROR });
    return questions;
  };

/** Asks again while the platform still has the score of `before`, and no reason why none will come. */
const loadScores =
  (before: Time, tries = SCORING_TRIES): AppThunk<Promise<void>> =>
  async (dispatch, getState) => {
    const time = timeOf(await dispatch(getHealthSurveyResults()));
    const isRefused = Boolean(getHealthSurveyResultsError(getState())?.errorDetails?.description);
    if (isNew(time, before) || isRefused) dispatch({ type: types.GET_HRA_SCORES.SUCCESS });
    else if (tries <= 1) dispatch({ type: types.GET_HRA_SCORES.ERROR });
    else dispatch(dispatchLater(SCORING_TIME, () => loadScores(before, tries - 1)));
  };

/** Has the finished run scored, and loads what it came to once the platform must have it. */
export const computeScores = (): AppThunk<Promise<void>> => async (dispatch, getState) => {
  const before = timeOf(getCurrentHealthSurveyResult(getState()));
  // It ends with the scores, some time after the answer.
  dispatch({ type: types.GET_HRA_SCORES.REQUEST });
  dispatch({ type: types.START_REFRESH_HRA_SCORE });
  const answer = await dispatch(request(types.SET_HRA, () => service.setHRA({ data: {} })));
  if (hasSucceeded(answer)) {
    dispatch(dispatchLater(SCORING_TIME, () => loadScores(before)));
  } else {
    dispatch({ type: types.GET_HRA_SCORES.ERROR });
    dispatch(endRefreshing());
  }
};

/** For scores that haven't come: asks for them again, or has them computed where that could not begin. */
export const retryScores = (): AppThunk<Promise<void>> => async (dispatch, getState) => {
  if (hasScoringFailed(getState())) return dispatch(computeScores());
  dispatch({ type: types.GET_HRA_SCORES.REQUEST });
  return dispatch(loadScores(timeOf(getCurrentHealthSurveyResult(getState()))));
};

/** Saves the answers so far; `completed` is 1 with the last page's. */
export const setHealthSurveyAnswers =
  (answers: SurveyAnswers, completed: 0 | 1): AppThunk<Promise<unknown>> =>
  (dispatch) =>
    dispatch(
      request(types.SET_HEALTH_SURVEY_ANSWERS, async () => {
        const answer = await service.setHealthSurveyAnswers({ answers, completed });
        if (completed) {
          follow(service.setUserTasks({ slug: HEALTH_SURVEY })).catch(() => {});
          void dispatch(computeScores());
        }
        return answer;
      }),
    );

const SURVEY_TASKS = [HEALTH_SURVEY_INFO, HEALTH_SURVEY, HEALTH_SURVEY_RESULTS, RECOMMENDED_GOALS];

/** After a survey that was taken outside the walk: nothing of its group is left to do. */
export const setHealthSurveyComplete =
  (): AppThunk<Promise<void>> =>
  async (dispatch, getState, { rewards }) => {
    if (!hasHealthSurveyCard(getState())) return;
    await Promise.all(SURVEY_TASKS.map((slug) => dispatch(setUserTaskComplete(slug))));
    void dispatch(getUserTasks());
    void dispatch(rewards.actions.getUserLevels());
  };

export const setVitalStats = (answer: VitalStatsAnswer) =>
  request(types.SET_VITAL_STATS, () => service.setVitalStats(answer), {
    isErrorStore: true,
    // A refusal stands on the page itself.
    errorToast: (error) => (isRefusal(error) ? undefined : {}),
  });

export const clearVitalStatsError = () => removeError(types.SET_VITAL_STATS.NAME);
export const clearHealthSurveyResultsError = () =>
  removeError(types.GET_HEALTH_SURVEY_RESULTS.NAME);
