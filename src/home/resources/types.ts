type Item = Record<string, unknown>;

export interface ResourcesState {
  items: Record<string, Item>;
  ids: (string | number)[];
  numResources: number;
}

declare module '@/app/state' {
  interface AppState {
    resources: ResourcesState;
  }
}
