type Item = Record<string, unknown>;

export interface ContentState {
  items: Record<string, Item>;
  ids: (string | number)[];
}

declare module '@/core/state' {
  interface AppState {
    content: ContentState;
  }
  interface Features {
    content: typeof import('./index');
  }
}
