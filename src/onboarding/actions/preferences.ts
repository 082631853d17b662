import { request } from '@/core/request';
import type { RequestTypes } from '@/core/requests';
import { getCurrentUserId } from '@/core/selectors';
import type { AppThunk } from '@/core/state';

import * as types from '../actionTypes';
import * as service from '../service';
import type { PreferenceList, PreferenceOption } from '../types';

type Answer = AppThunk<Promise<PreferenceList | undefined>>;

const load =
  (requestTypes: RequestTypes, call: typeof service.getInterestGroups) =>
  (): Answer =>
  (dispatch, getState) =>
    dispatch(request(requestTypes, () => call(getCurrentUserId(getState()) ?? '')));

/** Takes all options, chosen or not. The first walk goes on by itself, so there no toast says that it's saved. */
const save =
  (requestTypes: RequestTypes, call: typeof service.saveInterestGroups, actionType: string) =>
  (options: PreferenceOption[], showToast = true): Answer =>
  (dispatch, getState) =>
    dispatch(
      request(requestTypes, () => call(getCurrentUserId(getState()) ?? '', options), {
        toast: showToast ? { actionType } : undefined,
        errorToast: { actionType },
      }),
    );

export const getInterestGroups = load(types.GET_INTEREST_GROUPS, service.getInterestGroups);
export const getHealthTopics = load(types.GET_HEALTH_TOPICS, service.getHealthTopics);
export const getHealthObjectives = load(types.GET_HEALTH_OBJECTIVES, service.getHealthObjectives);

export const saveInterestGroups = save(
  types.SAVE_INTEREST_GROUPS,
  service.saveInterestGroups,
  'saveInterestGroups',
);
export const saveHealthTopics = save(
  types.SAVE_HEALTH_TOPICS,
  service.saveHealthTopics,
  'saveHealthTopics',
);
export const saveHealthObjectives = save(
  types.SAVE_HEALTH_OBJECTIVES,
  service.saveHealthObjectives,
  'saveHealthObjectives',
);
