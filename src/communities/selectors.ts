import type { AppState } from '@/core/state';

export const isNotificationShown = (state: AppState, id: string | number) =>
  state.communities.items[id]?.isNotificationShown;
