import { request } from '@/core/request';
import type { RequestTypes } from '@/core/requests';
import { getCurrentUserId } from '@/core/selectors';
import type { AppThunk } from '@/core/state';

import * as types from '../actionTypes';
import * as service from '../service';
import type { PreferenceList, PreferenceOption } from '../types';

type Answer = AppThunk<Promise<PreferenceList | undefined>>;

/** The last save of each list. Whoever opens a list meanwhile waits for what it becomes. */
const saves = new Map<string, Promise<unknown>>();

const load =
  (requestTypes: RequestTypes, call: typeof service.getInterestGroups, savedAs: string) =>
  (): Answer =>
  (dispatch, getState) => {
    const userId = getCurrentUserId(getState()) ?? '';
    const loadSaved = async () => {
      await saves.get(savedAs);
      return call(userId);
    };
    return dispatch(request(requestTypes, loadSaved));
  };

/** Takes all options, chosen or not. The first walk goes on by itself, so there no toast says that it's saved. */
const save =
  (requestTypes: RequestTypes, call: typeof service.saveInterestGroups, actionType: string) =>
  (options: PreferenceOption[], showToast = true): Answer =>
  (dispatch, getState) => {
    const saving = dispatch(
      request(requestTypes, () => call(getCurrentUserId(getState()) ?? '', options), {
        toast: showToast ? { actionType } : undefined,
        errorToast: { actionType },
      }),
    );
    saves.set(actionType, saving);
    return saving;
  };

export const getInterestGroups = load(
  types.GET_INTEREST_GROUPS,
  service.getInterestGroups,
  'saveInterestGroups',
);
export const getHealthTopics = load(
  types.GET_HEALTH_TOPICS,
  service.getHealthTopics,
  'saveHealthTopics',
);
export const getHealthObjectives = load(
  types.GET_HEALTH_OBJECTIVES,
  service.getHealthObjectives,
  'saveHealthObjectives',
);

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
