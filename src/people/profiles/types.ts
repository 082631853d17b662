export interface ProfilesState {
  /** Other members' records by user id; they survive a sign-out. */
  userDetails: { items: Record<string, Record<string, unknown>> };
}

declare module '@/core/state' {
  interface AppState {
    other: ProfilesState;
  }
  interface Features {
    profiles: typeof import('./index');
  }
}
