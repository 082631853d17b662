type Item = Record<string, unknown>;

export interface CommunitiesState {
  items: Record<string, Item>;
  ids: (string | number)[];
}

declare module '@/app/state' {
  interface AppState {
    communities: CommunitiesState;
  }
}
