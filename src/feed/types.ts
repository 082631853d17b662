type Id = string | number;

export interface StreamItem {
  streamItemId: Id;
  /** The challenge, event or community that the post is about. */
  relatedToId?: Id;
  viewer?: { isMember?: 0 | 1; [field: string]: unknown };
  [field: string]: unknown;
}

/** What the member has done on one day. */
export interface DailyMetrics {
  activities?: { count: number; detail: unknown[] };
  metrics?: unknown[];
  points?: Record<string, number>;
}

export interface StreamsState {
  items: Record<string, StreamItem>;
  ids: Id[];
  /** Of today. */
  dailyMetrics?: DailyMetrics;
}

declare module '@/core/state' {
  interface AppState {
    streams: StreamsState;
  }
  interface Features {
    feed: typeof import('./index');
  }
}
