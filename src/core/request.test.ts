/*
 * Checks what happens when answers and changes cross each other: overtaken requests, reads made
 * stale by a change, and switches shown before they are agreed. Each promise is settled by hand
 * through `later`, so a test decides which answer comes first. The bookkeeping behind these
 * helpers lives in their modules and not in the store, so a new store alone doesn't clear it;
 * every question has to be brought to its end.
 */
import { configureStore } from '@reduxjs/toolkit';

import { optimistic } from './optimistic';
import { change, createReducer } from './reducerTable';
import { request } from './request';
import { createActionTypes, loadingReducer } from './requests';
import type { AppDispatch, PlainAction } from './state';
import { changing, upToDate } from './upToDate';

const GET_PEOPLE = createActionTypes('PEOPLE/GET_PEOPLE');
const GET_MORE = createActionTypes('PEOPLE/GET_MORE_PEOPLE');
const SET_SHARED = 'PEOPLE/SET_SHARED';

function createStore() {
  const people = createReducer(
    { names: [] as string[], isShared: false },
    {
      [GET_PEOPLE.SUCCESS]: (state, { data: names }: { data: string[] }) =>
        change(state, { names }),
      [GET_MORE.SUCCESS]: (state, { data }: { data: string[] }) =>
        change(state, { names: [...state.names, ...data] }),
      [SET_SHARED]: (state, isShared: boolean) => change(state, { isShared }),
    },
  );
  const store = configureStore({ reducer: { people, loading: loadingReducer } });
  return { getState: store.getState, dispatch: store.dispatch as unknown as AppDispatch };
}

/** An answer that comes, or fails to, when the test says so. */
function later<T>() {
  let resolve!: (value: T) => void;
  let reject!: (error: unknown) => void;
  // The executor runs during construction, so both functions are assigned before `later` returns.
  const promise = new Promise<T>((...ends) => ([resolve, reject] = ends));
  return { promise, resolve, reject };
}

test('of several answers the one to the newest question counts, and every loading flag ends', async () => {
  const { dispatch, getState } = createStore();
  const ask = (types = GET_PEOPLE) => {
    const answer = later<{ data: string[] }>();
    const end = dispatch(request(types, () => answer.promise, { latest: 'people' }));
    return { ...answer, end };
  };
  // All three share the key "people", and the last one asked is the newest. `GET_MORE` runs under
  // a loading flag of its own, while the other two share one.
  const [more, first, second] = [ask(GET_MORE), ask(), ask()];

  // The overtaken caller still gets its data, but the reducer doesn't. The shared flag stays on
  // because the second request is still under way and will end it.
  first.resolve({ data: ['An'] });
  expect(await first.end).toEqual(['An']);
  expect(getState()).toMatchObject({
    people: { names: [] },
    loading: { [GET_PEOPLE.NAME]: true, [GET_MORE.NAME]: true },
  });
  second.resolve({ data: ['Anna'] });
  // Nobody else would end the flag of `GET_MORE`, so being overtaken under another flag sends an
  // action just for that. The late failure itself isn't announced.
  more.reject({ message: 'Too late' });
  await Promise.all([second.end, more.end]);
  expect(getState()).toMatchObject({
    people: { names: ['Anna'] },
    loading: { [GET_PEOPLE.NAME]: false, [GET_MORE.NAME]: false },
  });
});

test('what was asked for before a change of the member is asked for again', async () => {
  const [old, next, change] = [later<string>(), later<string>(), later<void>()];
  const ask = jest.fn().mockReturnValueOnce(old.promise).mockReturnValueOnce(next.promise);
  // The read must be under way before the change begins; its first answer, "Join", is then thrown
  // away and `ask` is called a second time.
  const answer = upToDate('events', ask);
  const joined = changing('events', change.promise).catch(() => 'refused');
  // The change may have come about although its own answer was lost.
  change.reject({ message: 'Network Error' });
  expect(await joined).toBe('refused');
  old.resolve('Join');
  next.resolve('Joined');
  expect(await answer).toBe('Joined');
  expect(await upToDate('posts', async () => 'Untouched')).toBe('Untouched');
});

// The list holds the platform's answer to each change in turn, and the last value is what the
// switch shows in the end.
test.each([
  ['a refused change goes back', [false], false],
  ['of quick changes the refused last one goes back to what was agreed', [true, false], true],
  ['an early refusal leaves the newer change alone', [false, true, true], true],
])('%s', async (_what, answers, expected) => {
  const { dispatch, getState } = createStore();
  const set = (payload: boolean): PlainAction => ({ type: SET_SHARED, payload });
  const changes = answers.map((_answer, index) => {
    // Changes alternate from true. With answers true and false, the switch shows true, then false;
    // the first agreement is remembered, so the refusal of the second brings true back.
    const isShared = index % 2 === 0;
    const answer = later<boolean>();
    const ask = () => () => answer.promise;
    const end = dispatch(optimistic('shared', set(isShared), set(!isShared), ask));
    // The change is dispatched before the first `await`, so it shows without any answer.
    expect(getState().people.isShared).toBe(isShared);
    return { ...answer, end };
  });
  for (const [index, { resolve, end }] of changes.entries()) {
    resolve(answers[index]!);
    // Waiting here lets one change finish its bookkeeping before the next is answered.
    expect(await end).toBe(answers[index]);
  }
  expect(getState().people.isShared).toBe(expected);
});
