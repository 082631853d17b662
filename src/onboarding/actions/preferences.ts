import { request } from '@/core/request';
import type { RequestTypes } from '@/core/requests';
import { getCurrentUserId } from '@/core/selectors';
import type { AppState, AppThunk } from '@/core/state';

import * as types from '../actionTypes';
import * as service from '../service';
import type { PreferenceList, PreferenceOption } from '../types';

type Answer = AppThunk<Promise<PreferenceList | undefined>>;

type Load = typeof service.getInterestGroups;
type Save = typeof service.saveInterestGroups;

/** How a list of wishes is loaded and saved. */
function preferences(
  actionType: string,
  [loading, load]: [RequestTypes, Load],
  [saving, save]: [RequestTypes, Save],
) {
  let lastSave: Promise<unknown> | undefined;
  const userIdOf = (state: AppState) => getCurrentUserId(state) ?? '';
  return {
    /** Whoever opens the list while it is being saved waits for what it becomes. */
    get: (): Answer => (dispatch, getState) => {
      const userId = userIdOf(getState());
      const loadSaved = async () => {
        await lastSave;
        return load(userId);
      };
      return dispatch(request(loading, loadSaved));
    },
    /** Takes all options, chosen or not. The first walk goes on by itself, so there no toast says that it's saved. */
    save:
      (options: PreferenceOption[], showToast = true): Answer =>
      (dispatch, getState) => {
        const answer = dispatch(
          request(saving, () => save(userIdOf(getState()), options), {
            toast: showToast ? { actionType } : undefined,
            errorToast: { actionType },
          }),
        );
        lastSave = answer;
        return answer;
      },
  };
}

export const { get: getInterestGroups, save: saveInterestGroups } = preferences(
  'saveInterestGroups',
  [types.GET_INTEREST_GROUPS, service.getInterestGroups],
  [types.SAVE_INTEREST_GROUPS, service.saveInterestGroups],
);
export const { get: getHealthTopics, save: saveHealthTopics } = preferences(
  'saveHealthTopics',
  [types.GET_HEALTH_TOPICS, service.getHealthTopics],
  [types.SAVE_HEALTH_TOPICS, service.saveHealthTopics],
);
export const { get: getHealthObjectives, save: saveHealthObjectives } = preferences(
  'saveHealthObjectives',
  [types.GET_HEALTH_OBJECTIVES, service.getHealthObjectives],
  [types.SAVE_HEALTH_OBJECTIVES, service.saveHealthObjectives],
);
