import { request } from '@/core/request';
import type { AppThunk } from '@/core/state';

import { GET_ACHIEVEMENTS, GET_LEVELS, GET_REWARDS } from './actionTypes';
import * as service from './service';

export const getRewards = () => request(GET_REWARDS, service.getRewards);

export const getAchievements = () => request(GET_ACHIEVEMENTS, service.getAchievements);

/** The levels of the period; the achievements, which pay for them, come first. */
export const getUserLevels =
  (period = 'week'): AppThunk<Promise<void>> =>
  async (dispatch) => {
    await dispatch(getAchievements());
    await dispatch(request(GET_LEVELS, () => service.getLevels(period)));
  };
