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
])('after %s another try takes what is there already', async (name, failure, expected, times) => {
  const send = jest.fn().mockRejectedValueOnce(failure).mockResolvedValue({ data: 'sent' });
  const find = jest.fn().mockResolvedValue('the found one');
  const post = () => sendOnce<string>({ key: name, send, find });
  await expect(post()).rejects.toBe(failure);
  expect(await post()).toEqual({ data: expected });
  expect(send).toHaveBeenCalledTimes(times);
  // The same once more is another one.
  expect(await post()).toEqual({ data: 'sent' });
});
