type Flag = 0 | 1;

export interface Event {
  eventId: string | number;
  eventName?: string;
  eventDateTime?: string;
  isMember?: Flag;
  [field: string]: unknown;
}

export interface EventsState {
  items: Record<string, Event>;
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
