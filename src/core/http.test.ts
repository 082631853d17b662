import type { AxiosResponse, InternalAxiosRequestConfig } from 'axios';

import { calls } from '@test/platform';
import { global, getBaseUrl, getLoginUrl } from './sessionRecord';

import { eject, getList, getRecord, http, setIntercept401Unauthorized } from './http';

const headersOf = async (url: string, headers?: Record<string, string>) => {
  calls.length = 0;
  await http.get(url, { headers }).catch(() => {});
  return calls[0]?.headers;
};

afterEach(() => Object.assign(global, { token: '', systemSubdomain: '' }));

test('the token and the app’s headers go to the platform alone', async () => {
  Object.assign(global, { token: 'secret', systemSubdomain: 'northwind' });
  const cases = [
    [getBaseUrl('users'), 'tavlin-token secret', true],
    [getBaseUrl('users', true), 'tavlin-token secret', true],
    [getLoginUrl('companies'), undefined, true],
    ['http://directory.localhost:4010/program/local/x', undefined, false],
    ['http://harbour.localhost:4010/v1/users', undefined, false],
  ] as const;
  for (const [url, authorization, isPlatform] of cases) {
    const headers = await headersOf(url);
    expect([url, headers?.Authorization]).toEqual([url, authorization]);
    expect([url, 'Accept-Language' in headers!, 'X-Timezone' in headers!]).toEqual([
      url,
      isPlatform,
      isPlatform,
    ]);
  }
  const own = await headersOf(getBaseUrl('users'), { Authorization: 'own' });
  expect(own?.Authorization).toBe('own');
});

test('without a session only the open paths of a programme’s host are asked', async () => {
  global.systemSubdomain = 'northwind';
  const url = getBaseUrl('users');
  await expect(http.get(url)).rejects.toEqual({ message: `No token for: ${url}` });
  expect(calls).toHaveLength(0);
  expect(await headersOf(getBaseUrl('auth/verified'))).toHaveProperty('Accept-Language');
});

test('no list of an answer has empty places, and an answer of another kind is none', async () => {
  Object.assign(global, { token: 'secret', systemSubdomain: 'northwind' });
  const answer = async (data: unknown, get: typeof getList = http.get) => {
    const adapter = async (config: InternalAxiosRequestConfig) =>
      ({ data, status: 200, statusText: '', headers: {}, config }) as AxiosResponse<unknown>;
    return get(getBaseUrl('emojis'), { adapter }).then((response) => response.data as unknown);
  };
  const served = { posts: [null, { owner: null, comments: [1, null] }], days: [[null], []] };
  const whole = { posts: [{ owner: null, comments: [1] }], days: [[], []] };
  expect(await answer(served)).toEqual(whole);
  expect(await answer([null, 1], getList)).toEqual([1]);
  for (const odd of [null, {}, 'Hello']) {
    await expect(answer(odd, getList)).rejects.toEqual({ message: '' });
  }
  await expect(answer(null, getRecord)).rejects.toEqual({ message: '' });
});

test('a failure keeps nothing of its request', async () => {
  const credentials = { username: 'demo@northwind.example', password: 'guess' };
  const failure = await http.post(getLoginUrl('auth/login'), credentials).catch((error) => error);
  expect(failure).toEqual({
    message: expect.any(String),
    response: { status: 401, data: expect.objectContaining({ errorCode: 'wrong_password' }) },
  });
});

test('only a refused token ends the session, and only once', async () => {
  Object.assign(global, { token: 'expired', systemSubdomain: 'northwind' });
  const onSignedOut = jest.fn();
  setIntercept401Unauthorized(onSignedOut, () => '');
  const guess = { username: 'demo@northwind.example', password: 'guess' };
  await http.post(getLoginUrl('auth/login'), guess).catch(() => {});
  expect(onSignedOut).not.toHaveBeenCalled();
  await Promise.allSettled([1, 2, 3].map(() => http.get(getBaseUrl('users'))));
  expect(onSignedOut).toHaveBeenCalledTimes(1);
  eject();
});
