type Item = Record<string, unknown>;

export interface EventsState {
  items: Record<string, Item>;
  ids: (string | number)[];
}

declare module '@/app/state' {
  interface AppState {
    events: EventsState;
  }
}
