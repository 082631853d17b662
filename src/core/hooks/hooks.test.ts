import { act, render, renderHook } from '@testing-library/react-native';
import { createElement, memo, useEffect, useState } from 'react';

import type { NavigationEvent } from '../navigationRef';

import { useEffectEvent } from './useEffectEvent';
import { usePages } from './usePages';
import { useSearch } from './useSearch';
import { useSubmit } from './useSubmit';

describe('a form', () => {
  const onSuccess = jest.fn();
  const onFailure = jest.fn();
  const press = async (send: (request: () => Promise<unknown>) => void, answer: () => unknown) => {
    const request = jest.fn(async () => answer());
    await act(async () => {
      send(request);
      send(request);
    });
    return request.mock.calls.length;
  };

  test('is sent once for a press, again after a failure, and never after its success', async () => {
    const { result } = renderHook(() => useSubmit(onSuccess, { onFailure }));
    const refuse = () => {
      throw { message: 'Refused' };
    };
    expect(await press(result.current.send, refuse)).toBe(1);
    expect(await press(result.current.send, () => undefined)).toBe(1);
    expect([onSuccess.mock.calls, onFailure.mock.calls.length]).toEqual([[], 2]);
    expect(await press(result.current.send, () => 7)).toBe(1);
    expect(await press(result.current.send, () => 8)).toBe(0);
    expect(onSuccess.mock.calls).toEqual([[7]]);
  });

  test('keeps the member while it sends, but no longer than twenty seconds', async () => {
    const clock = jest.spyOn(Date, 'now').mockReturnValue(0);
    const listeners = new Set<(event: NavigationEvent) => void>();
    const navigation = {
      addListener(_: string, listener: (event: NavigationEvent) => void) {
        listeners.add(listener);
        return () => void listeners.delete(listener);
      },
    };
    const isKept = (time: number) => {
      clock.mockReturnValue(time);
      const preventDefault = jest.fn();
      listeners.forEach((listener) => listener({ preventDefault }));
      return preventDefault.mock.calls.length > 0;
    };
    const { result } = renderHook(() => useSubmit(onSuccess, { navigation }));
    let answer = (_: unknown) => {};
    const request = () => new Promise((resolve) => (answer = resolve));
    expect(isKept(0)).toBe(false);
    await act(async () => result.current.send(request));
    expect([isKept(19000), isKept(20000), isKept(1000)]).toEqual([true, false, true]);
    await act(async () => answer(undefined));
    expect(isKept(1000)).toBe(false);
    clock.mockRestore();
  });

  test('that was left hears nothing', async () => {
    const { result, unmount } = renderHook(() => useSubmit(onSuccess));
    const end = press(result.current.send, () => 7);
    unmount();
    await end;
    expect(onSuccess).not.toHaveBeenCalled();
  });
});

test('an effect sees the last drawing, in a memoised component too', () => {
  const seen: number[] = [];
  const Memoised = memo(function Memoised({ value }: { value: number }) {
    const tell = useEffectEvent(() => seen.push(value));
    useEffect(() => void tell(), [value]);
    return null;
  });
  const view = render(createElement(Memoised, { value: 1 }));
  view.rerender(createElement(Memoised, { value: 2 }));
  expect(seen).toEqual([1, 2]);
});

test('a search asks after a pause, for the text without the blanks around it', () => {
  jest.useFakeTimers();
  const { result } = renderHook(useSearch);
  const questions = ['a', 'an ', '  ', 'an n', ''].map((text, index) => {
    act(() => result.current.field.onChangeText(text));
    act(() => jest.advanceTimersByTime(index ? 500 : 499));
    return result.current.question;
  });
  expect(questions).toEqual(['', 'an', '', 'an n', '']);
  jest.useRealTimers();
});

describe('a list', () => {
  const all = ['a', 'b', 'c', 'd', 'e'];
  const load = jest.fn(async (start: number): Promise<string[] | undefined> =>
    all.slice(start, start + 2),
  );
  interface Props {
    question?: string;
    total?: number;
    /** Rows that the phone holds from an earlier visit. */
    first?: number;
  }
  const usePeople = ({ question, total, first = 0 }: Props) => {
    const [shown, setShown] = useState(first);
    const loadRows = async (start: number) => {
      const rows = await load(start);
      if (rows) setShown(start + rows.length);
      return rows;
    };
    return usePages(loadRows, { shown, question, total });
  };
  const show = async (initialProps: Props = {}) => {
    const view = renderHook(usePeople, { initialProps });
    await act(async () => {});
    return view;
  };
  const starts = () => load.mock.calls.map(([start]) => start);

  test.each([
    [undefined, [0, 2, 4, 5]],
    [5, [0, 2, 4]],
  ])('of %s rows asks for each page once, and anew for another question', async (total, asked) => {
    const { result, rerender } = await show({ total });
    for (let press = 0; press < 6; press += 1) {
      await act(async () => {
        result.current.loadMore();
        result.current.loadMore();
      });
    }
    expect(starts()).toEqual(asked);
    rerender({ question: 'b', total });
    expect(result.current.isLoading).toBe(true);
    await act(async () => {});
    expect(starts()).toEqual([...asked, 0]);
    expect(result.current).toMatchObject({ isLoading: false, hasFailed: false });
  });

  test('asks again for a page that failed once its end is reached anew', async () => {
    const now = jest.spyOn(Date, 'now');
    const { result } = await show();
    load.mockResolvedValueOnce(undefined);
    await act(async () => result.current.loadMore());
    expect(result.current.hasFailed).toBe(true);
    // The notice of it moves the end.
    await act(async () => result.current.loadMore());
    expect(starts()).toEqual([0, 2]);
    now.mockReturnValue(Date.now() + 2000);
    await act(async () => result.current.loadMore());
    load.mockResolvedValueOnce(undefined);
    await act(async () => result.current.loadMore());
    await act(async () => result.current.retry());
    expect(starts()).toEqual([0, 2, 2, 4, 4]);
    now.mockRestore();
  });

  test('ends with a page that repeats the one before, until it is loaded anew', async () => {
    const { result } = await show();
    load.mockResolvedValueOnce(['a', 'b']);
    await act(async () => result.current.loadMore());
    await act(async () => result.current.loadMore());
    expect(starts()).toEqual([0, 2]);
    await act(async () => result.current.reload());
    expect(starts()).toEqual([0, 2, 0]);
  });

  test('that others change goes on behind the rows that it holds', async () => {
    const useHeld = ({ held }: { held: number }) =>
      usePages(load, { shown: held, held, total: 20 });
    const { result, rerender } = renderHook(useHeld, { initialProps: { held: 12 } });
    await act(async () => {});
    // Cut to its first rows, then grown; a page that adds nothing isn't asked for twice.
    for (const held of [24, 2, 12, 12, 2]) {
      rerender({ held });
      await act(async () => result.current.loadMore());
    }
    expect(starts()).toEqual([0, 2, 12, 2]);
  });

  test('goes on behind a first page that has come by itself, whatever an earlier question comes to', async () => {
    const useHeld = ({ held }: { held: number }) => usePages(load, { shown: held, held });
    const { result } = renderHook(useHeld, { initialProps: { held: 2 } });
    await act(async () => {});
    await act(async () => result.current.loadMore());
    let fail = () => {};
    load.mockReturnValueOnce(new Promise((resolve) => (fail = () => resolve(undefined))));
    act(() => void result.current.reload());
    // The new posts are as many as the old ones.
    await act(async () => result.current.restart(['y', 'z']));
    await act(async () => fail());
    expect(result.current).toMatchObject({ isLoading: false, hasFailed: false });
    await act(async () => result.current.loadMore());
    expect(starts().at(-1)).toBe(2);
  });

  test('is whole once a page adds nothing to it, until others change it', async () => {
    const useHeld = ({ held }: { held: number }) =>
      usePages(load, { shown: held, held, total: 20 });
    const { result, rerender } = renderHook(useHeld, { initialProps: { held: 2 } });
    await act(async () => {});
    expect(result.current.isWhole).toBe(false);
    await act(async () => result.current.loadMore());
    expect(result.current.isWhole).toBe(true);
    rerender({ held: 12 });
    rerender({ held: 2 });
    expect(result.current.isWhole).toBe(false);
  });

  test('goes on by itself while its end is in sight and nothing new shows', async () => {
    // The end of the rows that the phone holds is reached before the first page has come.
    const { result } = renderHook(usePeople, { initialProps: { first: 2 } });
    await act(async () => result.current.loadMore());
    expect(starts()).toEqual([0, 2]);

    // No row of another list shows: it goes on to its end, or until a page fails.
    load.mockClear();
    const hidden = renderHook(() => usePages(load, { shown: 0 }));
    await act(async () => {});
    expect(starts()).toEqual([0, 2, 4, 5]);
    load.mockResolvedValueOnce(['a']).mockResolvedValueOnce(undefined);
    await act(async () => hidden.result.current.reload());
    expect(starts().slice(4)).toEqual([0, 1]);
    expect(hidden.result.current.hasFailed).toBe(true);
  });
});
