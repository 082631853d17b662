type Item = Record<string, unknown>;

export interface ContentState {
  items: Record<string, Item>;
  ids: (string | number)[];
}

declare module '@/app/state' {
  interface AppState {
    content: ContentState;
  }
}
