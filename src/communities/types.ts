type Item = Record<string, unknown>;

export interface CommunitiesState {
  items: Record<string, Item>;
  ids: (string | number)[];
}

declare module '@/core/state' {
  interface AppState {
    communities: CommunitiesState;
  }
  interface Features {
    communities: typeof import('./index');
  }
}
