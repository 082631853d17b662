import { createSelector } from '@reduxjs/toolkit';

import { busy, unanswered } from '@/core/requestFlags';
import type { AppState } from '@/core/state';
import { removeAllHtmlTags } from '@/core/utils/parsers/html';

import * as types from '../actionTypes';
import type { Concern, ConcernOption } from '../types';

/** Who helps the employer's people; empty until it was loaded. */
export const getTask = (state: AppState) => state.onboarding.EAPTask;
/** The concerns that the member chose last. */
export const getOptions = (state: AppState) => state.onboarding.EAPOptions;
export const checkboxOptions = (state: AppState) => getTask(state).concernsCheckboxOptions;

const NO_OPTIONS: ConcernOption[] = [];

export const getCheckboxOptionsSelector = createSelector(
  checkboxOptions,
  (options = NO_OPTIONS): Concern[] =>
    options.map((option) => ({
      ...option,
      id: option.value,
      headTitle: removeAllHtmlTags(option.value),
      label: removeAllHtmlTags(option.label),
      selected: false,
    })),
);

export const isEAPLoading = busy(types.GET_EAP);
export const isEAPUnanswered = unanswered(types.GET_EAP);
export const isEAPSaving = busy(types.SAVE_EAP);
/** Whether the employer offers assistance to its people and their families. */
export const isEAPEnabled = (state: AppState): boolean =>
  Boolean(state.onboarding.healthSurvey.status.eap_enabled);
