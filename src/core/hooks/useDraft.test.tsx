import { act, renderHook } from '@testing-library/react-native';
import type { PropsWithChildren } from 'react';
import { Provider } from 'react-redux';

import { createStore, type AppStore } from '@/app/store';
import { keyValueStore } from '@/platform/keyValueStore';

import { resetState } from '../actions';
import { followChanges, restore } from '../persistence';

import { useDraft } from './useDraft';

function open(store: AppStore, form: string, initial = '') {
  const wrapper = ({ children }: PropsWithChildren) => (
    <Provider store={store as never}>{children}</Provider>
  );
  const view = renderHook(() => useDraft(form, initial), { wrapper });
  return { ...view, type: (text: string) => act(() => view.result.current[1](text)) };
}

/** A member types, something happens, and the app ends; answers its next start. */
async function endAfter(happen: (store: AppStore, form: ReturnType<typeof open>) => void) {
  const store = createStore();
  const write = followChanges(store, keyValueStore);
  const form = open(store, 'post/1', 'Hello');
  form.type('Hello you');
  await act(() => new Promise((resolve) => setTimeout(resolve, 350)));
  act(() => happen(store, form));
  await write();
  const next = createStore();
  await restore(next, keyValueStore);
  return next;
}

test.each<[string, Parameters<typeof endAfter>[0], string, string, string]>([
  ['is there again', () => {}, 'post/1', 'Hello', 'Hello you'],
  ['stays out of another one', () => {}, 'post/2', 'Hello', 'Hello'],
  ['gives way to a newer text', () => {}, 'post/1', 'Good morning', 'Good morning'],
  ['goes with a form that is closed', (_, form) => form.unmount(), 'post/1', 'Hello', 'Hello'],
  [
    'goes with a form that was sent',
    (_, form) => form.result.current[2](),
    'post/1',
    'Hello',
    'Hello',
  ],
  ['goes with the session', (store) => store.dispatch(resetState()), 'post/1', 'Hello', 'Hello'],
])('what stood in a form as the app ended %s', async (_what, happen, form, initial, expected) => {
  const store = await endAfter(happen);
  const first = open(store, form, initial);
  expect(first.result.current[0]).toBe(expected);
  // Whoever opens the same form beside it, or once more, begins anew.
  expect(open(store, form, initial).result.current[0]).toBe(initial);
  first.unmount();
  expect(open(store, form, initial).result.current[0]).toBe(initial);
});
