/*
 * Takes one small record through saving and restoring: a raw text goes into the key-value store,
 * `restore` fits it to the initial state, and the resulting state, or the text written back, is
 * compared. The persisted reducer and the map of entries are shared by the tests, so each begins
 * with `startWith`, which replaces the entry and restores it into a new store.
 */
import { configureStore } from '@reduxjs/toolkit';

import { keyValueStore } from '@/platform/keyValueStore';

import { followChanges, persisted, restore, withSavedForm } from './persistence';
import type { PlainAction } from './state';

const { entries } = keyValueStore as unknown as { entries: Map<string, string> };

interface Walks {
  items: Record<string, { steps: string[] }>;
  ids: number[];
  best: { steps: number; day: string; note?: string };
  isShared: boolean;
  lastId?: number;
  token?: string;
  [list: string]: unknown;
}
const initial: Walks = {
  items: {},
  ids: [],
  best: { steps: 0, day: '' },
  isShared: false,
  lastId: undefined,
  token: undefined,
};

const reducer = (state: Walks | undefined = initial, { type, payload }: PlainAction): Walks => {
  if (type !== 'ADD_STEPS') return state;
  const { id, steps } = payload as { id: number; steps: string };
  // An item saved without `steps` still counts as known, so `concat` on undefined throws a
  // TypeError; the recovery test needs that.
  const known = state.items[id];
  return {
    ...state,
    items: { ...state.items, [id]: { steps: known ? known.steps.concat(steps) : [steps] } },
  };
};

const walks = persisted<Walks>(
  { key: 'walks', read: (state) => (state as unknown as { walks: Walks }).walks, message: 'Walks' },
  withSavedForm(
    {
      // Runs on reading as well as on writing, so a token in an older text is dropped too. When no
      // `ids` were stored this yields `ids: undefined`, which `readStored` filters out, and the
      // initial list stays.
      toStored: ({ token: _token, ids, ...fields }) => ({ ids, ...fields }),
      version: 2,
      // A version 1 text with `best_steps: 9` becomes `best: { steps: 9 }`; fitting it to the
      // initial state then adds `day: ''`.
      migrate: ({ best_steps: steps, ...fields }, version) =>
        version < 2 && steps ? { ...fields, best: { steps } } : fields,
      others: { ids: [] },
    },
    reducer,
  ),
);
const createStore = () => configureStore({ reducer: { walks } });
type Store = Parameters<typeof restore>[0];

async function startWith(stored: object) {
  // `stored` is spread last, so a case can replace version 2 with its own and have `migrate` run.
  entries.set('state/walks', JSON.stringify({ '@version': 2, ...stored }));
  const store = createStore();
  await restore(store as unknown as Store, keyValueStore);
  return store;
}

// Each row holds the stored fields and then only what should differ from `initial`; an empty
// object means that nothing stored was usable.
test.each<[string, object, object]>([
  ['fields that are unknown today', { speed: 4, isShared: true }, { isShared: true }],
  ['values of another kind', { items: [], ids: {}, best: 'x', isShared: 1 }, {}],
  ['nothing where a value was', { items: null, ids: null, best: null, isShared: null }, {}],
  [
    'empty places',
    { items: { 1: null, 2: { steps: [] } }, ids: [null, 2] },
    { items: { 2: { steps: [] } }, ids: [2] },
  ],
  [
    'a record that lacks a field or has one more',
    { best: { steps: '9', note: 'Rain' } },
    { best: { steps: 0, day: '', note: 'Rain' } },
  ],
  ['a field that began empty', { lastId: 7 }, { lastId: 7 }],
  ['lists under names of their own', { week: { ids: [1] }, month: 5 }, { week: { ids: [1] } }],
  ['a secret that an earlier version kept', { token: 'secret' }, {}],
  [
    'the shape of an earlier version',
    { '@version': 1, best_steps: 9 },
    { best: { steps: 9, day: '' } },
  ],
])('of a saved record with %s the usable part comes back', async (_what, stored, expected) => {
  const store = await startWith(stored);
  expect(store.getState().walks).toEqual({ ...initial, ...expected });
});

test('a record that its reducer stumbles over begins anew, once', async () => {
  const log = jest.spyOn(console, 'error').mockImplementation(() => {});
  const store = await startWith({ items: { 1: {} }, isShared: true });
  const add = () => store.dispatch({ type: 'ADD_STEPS', payload: { id: 1, steps: '500' } });
  // The first action throws on item 1, so the whole record restarts from `initial`, losing
  // `isShared`, and the action is applied again. The second finds a sound item and appends, which
  // gives two steps but one report.
  add();
  add();
  expect(store.getState().walks).toEqual({ ...initial, items: { 1: { steps: ['500', '500'] } } });
  expect(log).toHaveBeenCalledTimes(1);
  // A broken action is nothing that a new beginning would help.
  expect(() => store.dispatch({ type: 'ADD_STEPS' })).toThrow(TypeError);
});

test('what is written notes its version and no secret', async () => {
  const store = await startWith({});
  // Has to come before the dispatch: it takes the state it finds as already written, and would see
  // no change afterwards.
  const write = followChanges(store as unknown as Store, keyValueStore);
  store.dispatch({ type: 'ADD_STEPS', payload: { id: 1, steps: '500' } });
  await write();
  const { token: _token, ...fields } = store.getState().walks;
  expect(JSON.parse(entries.get('state/walks')!)).toEqual({ ...fields, '@version': 2 });
});
