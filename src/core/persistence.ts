import { AppState as PhoneState } from 'react-native';

import type { keyValueStore } from '@/platform/keyValueStore';

import type { AppState, PlainAction } from './state';
import { tracker } from './tracker';

type Backing = typeof keyValueStore;
type Reducer<S> = (state: S | undefined, action: PlainAction) => S;

interface SavedKey<S> {
  key: string;
  /** Where the saved record stands in the application state. */
  read: (state: AppState) => S;
  /** The fields that are kept; every field when left out. */
  keep?: (keyof S)[];
  /** Changes the record on its way to the phone, for fields that must not be stored. */
  toStored?: (fields: Partial<S>) => Partial<S>;
  /** Changes a record that another version stored. */
  fromStored?: (fields: Partial<S>) => Partial<S>;
  /** What the error log says when the record can't be turned into text. */
  message: string;
}

/** Sent once, when everything that was saved is back; the payload holds the records by key. */
const RESTORED = '@@persistence/RESTORED';
const PREFIX = 'state/';
const WRITE_AFTER = 800;

const savedKeys = new Map<string, SavedKey<never>>();

/**
 * Keeps a record of the state on the phone: each change is written under the key, and at the next
 * start the stored fields replace the record's initial ones.
 */
export function persisted<S extends object>(
  settings: SavedKey<S>,
  reducer: Reducer<S>,
): Reducer<S> {
  savedKeys.set(settings.key, settings as unknown as SavedKey<never>);
  return (state, action) => {
    const next = reducer(state, action);
    if (action.type !== RESTORED) return next;
    const stored = (action.payload as Record<string, Partial<S> | undefined>)[settings.key];
    if (!stored) return next;
    return { ...next, ...(settings.fromStored?.(stored) ?? stored) };
  };
}

function pick<S extends object>(record: S, keep?: (keyof S)[]): Partial<S> {
  if (!keep) return record;
  return Object.fromEntries(keep.map((field) => [field, record[field]])) as Partial<S>;
}

/** JSON text; a record that can't be written is logged and stored as an empty one. */
export function serialise(value: unknown, message: string): string {
  try {
    return JSON.stringify(value) ?? '{}';
  } catch (err) {
    tracker.logError(JSON.stringify({ message, err: String(err) }));
    return '{}';
  }
}

function parse(text: string | null): object | undefined {
  if (!text) return undefined;
  try {
    const value: unknown = JSON.parse(text);
    return value && typeof value === 'object' && !Array.isArray(value) ? value : undefined;
  } catch {
    // A damaged record counts as none, so the slice starts from its initial state.
    return undefined;
  }
}

interface Store {
  getState(): AppState;
  dispatch(action: PlainAction): unknown;
  subscribe(listener: () => void): () => void;
}

/** Brings the saved records back into the store; completes also when the storage can't be read. */
export async function restore(store: Store, backing: Backing): Promise<void> {
  const keys = [...savedKeys.keys()];
  const payload: Record<string, object | undefined> = {};
  try {
    const entries = await backing.multiGet(keys.map((key) => PREFIX + key));
    entries.forEach(([, text], index) => {
      payload[keys[index]!] = parse(text);
    });
  } catch (error) {
    tracker.logError(JSON.stringify({ message: 'Failed to read saved data', err: String(error) }));
  }
  store.dispatch({ type: RESTORED, payload });
}

/**
 * Writes what has changed, a little after the change so that it never holds up a press, and at once
 * when the app leaves the screen. The records of one write are stored together or not at all.
 */
export function followChanges(store: Store, backing: Backing): () => Promise<void> {
  const settings = [...savedKeys.values()];
  const written = new Map(settings.map((saved) => [saved.key, saved.read(store.getState())]));
  let timer: ReturnType<typeof setTimeout> | undefined;
  // One write after the other, so that an older copy never replaces a newer one.
  let lastWrite: Promise<void> = Promise.resolve();

  async function write(): Promise<void> {
    clearTimeout(timer);
    timer = undefined;
    const entries: [string, string][] = [];
    for (const saved of settings as unknown as SavedKey<Record<string, unknown>>[]) {
      const record = saved.read(store.getState());
      const before = written.get(saved.key) as Record<string, unknown> | undefined;
      if (record === before) continue;
      written.set(saved.key, record as never);
      const hasChanged =
        !saved.keep || !before || saved.keep.some((field) => record[field] !== before[field]);
      if (!hasChanged) continue;
      const fields = pick(record, saved.keep);
      entries.push([
        PREFIX + saved.key,
        serialise(saved.toStored?.(fields) ?? fields, saved.message),
      ]);
    }
    if (!entries.length) return;
    lastWrite = lastWrite
      .then(() => backing.multiSet(entries))
      .catch(() => {
        // The next change tries again.
        entries.forEach(([key]) => written.delete(key.slice(PREFIX.length)));
      });
    await lastWrite;
  }

  store.subscribe(() => {
    timer ??= setTimeout(() => void write(), WRITE_AFTER);
  });
  PhoneState.addEventListener('change', (state) => {
    if (state !== 'active') void write();
  });
  return write;
}
