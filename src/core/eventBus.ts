type Listener<P> = (payload: P) => void;

export interface EventBus<Events> {
  on<K extends keyof Events>(name: K, listener: Listener<Events[K]>): void;
  once<K extends keyof Events>(name: K, listener: Listener<Events[K]>): void;
  off<K extends keyof Events>(name: K, listener: Listener<Events[K]>): void;
  emit<K extends keyof Events>(name: K, payload: Events[K]): void;
}

/** An event emitter of four operations; listeners run in the order in which they came. */
export function createEventBus<Events>(): EventBus<Events> {
  type Entry = { listener: Listener<never>; isOnce: boolean };
  const entries = new Map<keyof Events, Entry[]>();
  const add = (name: keyof Events, listener: Listener<never>, isOnce: boolean) =>
    void entries.set(name, [...(entries.get(name) ?? []), { listener, isOnce }]);
  const drop = (name: keyof Events, matches: (entry: Entry) => boolean) =>
    void entries.set(
      name,
      (entries.get(name) ?? []).filter((entry) => !matches(entry)),
    );
  return Object.freeze({
    on: (name, listener) => add(name, listener, false),
    once: (name, listener) => add(name, listener, true),
    off: (name, listener) => drop(name, (entry) => entry.listener === listener),
    emit(name, payload) {
      for (const entry of entries.get(name) ?? []) {
        if (entry.isOnce) drop(name, (other) => other === entry);
        (entry.listener as Listener<typeof payload>)(payload);
      }
    },
  } satisfies EventBus<Events>);
}

/** Events from features to screens that don't know them. */
export const AppEventBus = createEventBus<{ updateInAppBadgeCount: { count: number } }>();

export interface InAppDeepLink {
  link: string | undefined;
  payload: unknown;
}

/** What an incoming link came to, for the screens that act on it. */
export const appEvents = createEventBus<{ InAppDeepLink: InAppDeepLink }>();
