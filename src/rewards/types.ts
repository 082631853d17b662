export interface RewardsState {
  /** The reward currency's balance and the store's settings. */
  summary: Record<string, unknown> | null;
  achievements: Record<string, unknown>[];
  /** The member's levels of the current period. */
  levels: Record<string, unknown>;
}

declare module '@/core/state' {
  interface AppState {
    rewards: RewardsState;
  }
  interface Features {
    rewards: typeof import('./index');
  }
}
