type Item = Record<string, unknown>;

export interface StreamsState {
  items: Record<string, Item>;
  ids: (string | number)[];
}

declare module '@/app/state' {
  interface AppState {
    streams: StreamsState;
  }
}
