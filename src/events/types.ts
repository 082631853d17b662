type Item = Record<string, unknown>;

export interface EventsState {
  items: Record<string, Item>;
  ids: (string | number)[];
}

declare module '@/core/state' {
  interface AppState {
    events: EventsState;
  }
  interface Features {
    events: typeof import('./index');
  }
}
