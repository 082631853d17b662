type Item = Record<string, unknown>;

export interface ResourcesState {
  items: Record<string, Item>;
  ids: (string | number)[];
  numResources: number;
}

declare module '@/core/state' {
  interface AppState {
    resources: ResourcesState;
  }
  interface Features {
    resources: typeof import('./index');
  }
}
