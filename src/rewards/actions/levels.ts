import { normalizeArray } from '@/core/utils/normalize';
import { request } from '@/core/request';
import { global } from '@/core/sessionRecord';
import type { AppThunk } from '@/core/state';

import { GET_ACHIEVEMENTS, GET_LEVELS, GET_UPCOMING_ACHIEVEMENTS } from '../actionTypes';
import { ACHIEVEMENTS_STATUSES } from '../constants';
import {
  getAchievements as getHeldAchievements,
  getExternalRewardName,
  getLevels,
  getNextCompanyLevel,
} from '../selectors';
import * as service from '../service';
import type { Achievement, UserLevels } from '../types';
import { appleWatchHelper } from '../watch';

import { getRewards } from './store';

const { earned, inProgress } = ACHIEVEMENTS_STATUSES;

const idsOf = (achievements: Achievement[]) => achievements.map(({ id }) => id);

/** A badge that can be won again, and was in an earlier period. */
const isWonBefore = ({ datesAwarded }: Achievement) =>
  Boolean(datesAwarded?.some((period) => period.percentage_completion === 1));

function toPayload(achievements: Achievement[]) {
  const running = achievements.filter(({ badgeStatus }) => badgeStatus === inProgress);
  const won = achievements.filter(({ badgeStatus }) => badgeStatus === earned);
  return {
    ...normalizeArray(achievements),
    earned: idsOf([...won, ...running.filter(isWonBefore)]),
    inProgress: idsOf(running),
  };
}

export const getAchievements = (query?: service.Query) =>
  request(GET_ACHIEVEMENTS, () => service.getAchievements(query), {
    toPayload,
    latest: GET_ACHIEVEMENTS.NAME,
  });

export const getUpcomingAchievements = () =>
  request(GET_UPCOMING_ACHIEVEMENTS, service.getUpcomingAchievements, {
    toPayload: (achievements) => ({ ...normalizeArray(achievements) }),
  });

/** Each level with what its achievement pays, and with that achievement's picture. */
const withRewards = (levels: UserLevels, achievements: Achievement[] = []): UserLevels => ({
  ...levels,
  companyLevels: levels.companyLevels?.map(({ iconUrl: _own, ...level }) => {
    const reward = achievements.find(({ id }) => Number(id) === Number(level.reward_id ?? NaN));
    if (!reward) return level;
    return {
      ...level,
      externalRewardPoints: reward.externalRewardPoints ?? undefined,
      iconUrl: reward.iconUrl,
    };
  }),
});

/** What the badges have paid in all. */
const sumPaid = (achievements: Achievement[]) =>
  achievements.reduce((sum, { rewardPointsEarned }) => sum + (Number(rewardPointsEarned) || 0), 0);

const loadLevels =
  (period: string): AppThunk<Promise<void>> =>
  async (dispatch, getState) => {
    const held = getHeldAchievements(getState());
    const achievements = await dispatch(getAchievements());
    // A badge that was won since, or lost with a deleted log, has changed the balance.
    if (achievements && held.length && sumPaid(achievements) !== sumPaid(held)) {
      void dispatch(getRewards());
    }
    const levels = await dispatch(
      request(GET_LEVELS, () => service.getLevels(period), {
        toPayload: (answer) => ({ levels: withRewards(answer, achievements) }),
      }),
    );
    if (!levels) return;
    const state = getState();
    void appleWatchHelper.sendUserLevelToWatch(
      getLevels(state),
      getExternalRewardName(state),
      getNextCompanyLevel(state),
    );
  };

interface Loads {
  /** The session that they belong to. */
  token: string;
  /** Somebody has asked since the last load began. */
  isAsked: boolean;
  end: Promise<void>;
}

let loads: Loads | undefined;

/**
 * Loads the levels of the period and, before them, the achievements that pay for them. Several places ask
 * at once, and an older answer that came last would take back the points of a tracking: so one load runs
 * at a time, and whoever asks meanwhile gets one more after it.
 */
export const getUserLevels =
  (period = 'week'): AppThunk<Promise<void>> =>
  (dispatch) => {
    if (loads?.token === global.token) {
      loads.isAsked = true;
      return loads.end;
    }
    const own: Loads = { token: global.token, isAsked: true, end: Promise.resolve() };
    const run = async () => {
      try {
        while (own.isAsked && own.token === global.token) {
          own.isAsked = false;
          await dispatch(loadLevels(period));
        }
      } finally {
        if (loads === own) loads = undefined;
      }
    };
    loads = own;
    own.end = run();
    return own.end;
  };
