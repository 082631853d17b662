type Id = string | number;

export interface StreamItem {
  streamItemId: Id;
  /** The challenge, event or community that the post is about. */
  relatedToId?: Id;
  viewer?: { isMember?: 0 | 1; [field: string]: unknown };
  [field: string]: unknown;
}

export interface StreamsState {
  items: Record<string, StreamItem>;
  ids: Id[];
}

declare module '@/app/state' {
  interface AppState {
    streams: StreamsState;
  }
}
