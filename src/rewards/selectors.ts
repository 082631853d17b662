import type { AppState } from '@/core/state';

/** The member can spend what they earn: the load of the rewards has brought a record with something in it. */
export const isRewardsEnabled = ({ rewards: { summary } }: AppState): boolean =>
  Boolean(summary && Object.keys(summary).length);
