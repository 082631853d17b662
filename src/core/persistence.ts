import { AppState as PhoneState } from 'react-native';

import type { keyValueStore } from '@/platform/keyValueStore';

import { reportError } from './reportError';
import { fitFields } from './savedFields';
import type { AppState, PlainAction } from './state';
import { tracker } from './tracker';

type Backing = typeof keyValueStore;
type Reducer<S> = (state: S | undefined, action: PlainAction) => S;
type Fields = Record<string, unknown>;

/**
 * What a feature says of its saved fields. Without a word from it they are saved as they are, and come
 * back where the initial state names them, with a value of the same kind; so it names every field, if
 * only as `undefined`, which lets any kind in.
 */
export interface SavedForm<S> {
  /**
   * Takes tokens, passwords and the like out of what is stored, and out of what an earlier version did. As it
   * is stored, the rest of the state tells which records are still of use.
   */
  toStored?: (fields: Partial<S>, state?: AppState) => Partial<S>;
  /** Goes up when a field changes its meaning; `migrate` then reads what the versions before have stored. */
  version?: number;
  /** Gets the fields and their version, 0 for those from before there was one. */
  migrate?: (stored: Fields, version: number) => Fields;
  /** An example of the fields whose names the initial state can't know, such as a list by category. */
  others?: unknown;
}

interface SavedKey<S> extends SavedForm<S> {
  key: string;
  /** Where the saved record stands in the application state. */
  read: (state: AppState) => S;
  /** The fields that are kept; every field when left out. */
  keep?: (keyof S)[];
  /** What the error log says when the record can't be turned into text. */
  message: string;
}

type SavedReducer<S> = Reducer<S> & { savedForm?: SavedForm<S> };

/** Gives a slice that the store saves whole a form of its own. */
export const withSavedForm = <S>(form: SavedForm<S>, reducer: Reducer<S>): SavedReducer<S> =>
  Object.assign(reducer, { savedForm: form });

/** Sent once, when everything that was saved is back; the payload holds the records by key. */
const RESTORED = '@@persistence/RESTORED';
/** Puts every saved record back to its initial state, whatever a reducer keeps through a reset. */
const DROPPED = '@@persistence/DROPPED';
const PREFIX = 'state/';
const VERSION = '@version';
const WRITE_AFTER = 800;

const savedKeys = new Map<string, SavedKey<never> & { getInitial: () => object }>();

/**
 * Keeps a record of the state on the phone: each change is written under the key, and at the next
 * start the stored fields replace the record's initial ones.
 */
export function persisted<S extends object>(
  settings: SavedKey<S>,
  reducer: SavedReducer<S>,
): SavedReducer<S> {
  const { key, toStored, version, migrate, others } = { ...reducer.savedForm, ...settings };
  const savedForm: SavedForm<S> = { toStored, version, migrate, others };
  savedKeys.set(key, {
    ...(settings as unknown as SavedKey<never>),
    ...(savedForm as unknown as SavedForm<never>),
    getInitial: () => reducer(undefined, { type: DROPPED }),
  });
  let isFromPhone = false;

  const reduce: Reducer<S> = (state, action) => {
    if (action.type === DROPPED) return reducer(undefined, action);
    if (action.type === RESTORED) {
      const next = reducer(state, action);
      const stored = (action.payload as Record<string, Partial<S> | undefined>)[key];
      isFromPhone = Boolean(stored);
      return stored ? { ...next, ...stored } : next;
    }
    try {
      return reducer(state, action);
    } catch (error) {
      // It may stumble over what an older version saved, and then would at every start. So the record
      // begins anew, once, if that helps.
      if (!isFromPhone) throw error;
      const next = reducer(undefined, action);
      isFromPhone = false;
      reportError(error);
      return next;
    }
  };
  return Object.assign(reduce, { savedForm });
}

function pick<S extends object>(record: S, keep?: (keyof S)[]): Partial<S> {
  if (!keep) return record;
  return Object.fromEntries(keep.map((field) => [field, record[field]])) as Partial<S>;
}

/** JSON text; a record that can't be written is logged and stored as an empty one. */
function serialise(value: unknown, message: string): string {
  try {
    return JSON.stringify(value) ?? '{}';
  } catch (err) {
    tracker.logError(JSON.stringify({ message, err: String(err) }));
    return '{}';
  }
}

/** What today's record can use of a stored text; nothing of a damaged one. */
function readStored(key: string, text: string | null): object | undefined {
  if (!text) return undefined;
  const { getInitial, keep, toStored, version = 0, migrate, others } = savedKeys.get(key)!;
  try {
    const { [VERSION]: before = 0, ...stored } = JSON.parse(text) as Fields;
    const fields = migrate && Number(before) < version ? migrate(stored, Number(before)) : stored;
    const fitted = fitFields(pick(getInitial(), keep as never) as Fields, fields, others);
    const usable = toStored?.(fitted as never) ?? fitted;
    // A field that was not stored keeps its initial value.
    return Object.fromEntries(Object.entries(usable).filter(([, value]) => value !== undefined));
  } catch (error) {
    // The message may quote what was saved.
    const { name } = error as Error;
    tracker.logError(JSON.stringify({ message: 'Failed to read saved data', key, err: name }));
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
      payload[keys[index]!] = readStored(keys[index]!, text);
    });
  } catch (error) {
    tracker.logError(JSON.stringify({ message: 'Failed to read saved data', err: String(error) }));
  }
  store.dispatch({ type: RESTORED, payload });
}

/** Has every saved record begin anew, on the phone too as soon as changes are followed. */
export const dropSaved = (): PlainAction => ({ type: DROPPED });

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
      const kept = pick(record, saved.keep);
      const fields = saved.toStored?.(kept, store.getState()) ?? kept;
      const noted = saved.version ? { ...fields, [VERSION]: saved.version } : fields;
      entries.push([PREFIX + saved.key, serialise(noted, saved.message)]);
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
