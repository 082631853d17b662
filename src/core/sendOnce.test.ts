import { createStore } from '@/app/store';
import { keyValueStore } from '@/platform/keyValueStore';

import { followChanges, restore } from './persistence';
import { sendOnce } from './sendOnce';

test.each([
  ['no answer', { message: '' }, 'the found one', 1],
  [
    'a platform in trouble',
    { message: '', response: { status: 503, data: null } },
    'the found one',
    1,
  ],
  ['a refusal', { message: '', response: { status: 400, data: null } }, 'sent', 2],
])('after %s another try takes what is there already', async (key, failure, expected, times) => {
  const send = jest.fn().mockRejectedValueOnce(failure).mockResolvedValue({ data: 'sent' });
  const find = jest.fn().mockResolvedValue('the found one');
  const sending = sendOnce<string>({ key, send, find });
  const first = createStore();
  const write = followChanges(first, keyValueStore);
  await expect(first.dispatch(sending)).rejects.toBe(failure);
  await write();

  // The app has ended in between.
  const next = createStore();
  await restore(next, keyValueStore);
  expect(await next.dispatch(sending)).toEqual({ data: expected });
  expect(send).toHaveBeenCalledTimes(times);
  // The same once more is another one.
  expect(await next.dispatch(sending)).toEqual({ data: 'sent' });
});
