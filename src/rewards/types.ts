export interface RewardsState {
  /** The reward currency's balance and the store's settings. */
  summary: Record<string, unknown> | null;
}

declare module '@/app/state' {
  interface AppState {
    rewards: RewardsState;
  }
}
