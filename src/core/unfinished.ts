import { persisted, withSavedForm } from './persistence';
import { change, createReducer } from './reducerTable';
import type { AppState, AppThunk, PlainAction } from './state';

/** What a member has changed in a form. */
interface Draft {
  /** What the form had opened with; a form that opens with something else doesn't take the draft. */
  initial: unknown;
  value: unknown;
  /** In milliseconds. */
  time: number;
}
type Drafts = Record<string, Draft>;

/** What a member has begun. It stays on the phone in case the app ends first, and goes as they sign out. */
export interface UnfinishedState {
  /** Of the forms that are open. */
  drafts: Drafts;
  /** Of those that were open as the app ended. */
  leftDrafts: Drafts;
  /** When each record was first sent whose answer has not come. */
  sends: Record<string, number>;
}

const DAY = 24 * 60 * 60 * 1000;
const DRAFT_LIFETIME = 7 * DAY;
/** After so long the same record is another one, not another try. */
const SEND_LIFETIME = 60 * 60 * 1000;
const MOST = 10;
const LONGEST = 20000;

const KEEP_DRAFT = 'CORE/KEEP_DRAFT';
const KEEP_SEND = 'CORE/KEEP_SEND';

/** A record with the field anew at its end, or without it. */
function renew<T>(record: Record<string, T>, name: string, value?: T): Record<string, T> {
  if (value === undefined && !(name in record)) return record;
  const { [name]: _former, ...others } = record;
  return value === undefined ? others : { ...others, [name]: value };
}

/** The newest entries, none older than the lifetime. */
function fresh<T>(record: Record<string, T>, lifetime: number, timeOf: (entry: T) => number) {
  const isFresh = ([, entry]: [string, T]) => Date.now() - timeOf(entry) < lifetime;
  return Object.fromEntries(Object.entries(record).filter(isFresh).slice(-MOST));
}
const freshSends = (sends: UnfinishedState['sends']) => fresh(sends, SEND_LIFETIME, (time) => time);

const initialState: UnfinishedState = { drafts: {}, leftDrafts: {}, sends: {} };

export const unfinishedReducer = persisted<UnfinishedState>(
  {
    key: 'unfinished',
    read: (state) => state.core.unfinished,
    message: 'Failed to serialize what is unfinished',
  },
  withSavedForm(
    {
      // Whatever is read back was left as the app ended.
      toStored: ({ drafts, leftDrafts, sends }) => ({
        leftDrafts: fresh({ ...leftDrafts, ...drafts }, DRAFT_LIFETIME, ({ time }) => time),
        sends: freshSends(sends ?? {}),
      }),
    },
    createReducer(initialState, {
      [KEEP_DRAFT]: (state, { form, draft }: { form: string; draft?: Draft }) =>
        change(state, {
          drafts: renew(state.drafts, form, draft),
          leftDrafts: renew(state.leftDrafts, form),
        }),
      [KEEP_SEND]: (state, { key, time }: { key: string; time?: number }) =>
        change(state, { sends: renew(freshSends(state.sends), key, time) }),
    }),
  ),
);

const isSame = (one: unknown, other: unknown) => JSON.stringify(one) === JSON.stringify(other);

/** What stood in a form as the app ended, else what it opens with. */
export const recallDraft =
  <T>(form: string, initial: T): AppThunk<T> =>
  (_dispatch, getState) => {
    const left = getState().core.unfinished.leftDrafts[form];
    return left && isSame(left.initial, initial) ? (left.value as T) : initial;
  };

/** Keeps what stands in a form; nothing while it is as it opened. */
export function keepDraft(form: string, initial: unknown, value: unknown): PlainAction {
  const isKept = !isSame(initial, value) && String(JSON.stringify(value)).length <= LONGEST;
  const draft: Draft | undefined = isKept ? { initial, value, time: Date.now() } : undefined;
  return { type: KEEP_DRAFT, payload: { form, draft } };
}

export const dropDraft = (form: string): PlainAction => ({ type: KEEP_DRAFT, payload: { form } });

/** When a record was first sent whose answer has not come. */
export const getSend = (state: AppState, key: string): number | undefined =>
  freshSends(state.core.unfinished.sends)[key];
export const keepSend = (key: string, time: number): PlainAction => ({
  type: KEEP_SEND,
  payload: { key, time },
});
export const dropSend = (key: string): PlainAction => ({ type: KEEP_SEND, payload: { key } });
