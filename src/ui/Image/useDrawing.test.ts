/*
 * Runs useDrawing together with loadDrawing, with axios's adapter replaced so that no request
 * leaves the process. Words in an address steer the fake host, and each request is recorded so
 * that tests can check its method, headers and number. The answers kept by loadDrawing outlive a
 * single test, so a case that expects a request needs an address or token not used before, or a
 * later clock.
 */
import axios, { AxiosError, type InternalAxiosRequestConfig } from 'axios';

import { act, renderHook, waitFor } from '@testing-library/react-native';
import { global } from '@/core/sessionRecord';

import { useDrawing, type ImageSource } from './useDrawing';

const API = 'http://northwind.localhost:4010/v1/';
const LOGIN = 'http://login.localhost:4010/v1/';
const SVG = '<svg xmlns="http://www.w3.org/2000/svg"><title>Fête</title></svg>';
/**
 * The body of each answer. Nothing sets it back between tests, so a test that changes it changes
 * it for those after it too.
 */
let served = SVG;

/** The answers that hosts hold back until the test lets them go. */
const held = new Map<string, () => void>();
const requests: InternalAxiosRequestConfig[] = [];

/**
 * Recording comes before waiting or failing, so held and failed requests count as well. An address
 * ending in "icon" is announced as SVG, anything else as PNG.
 */
async function answer(config: InternalAxiosRequestConfig) {
  const url = config.url!;
  requests.push(config);
  if (url.includes('slow')) await new Promise<void>((resolve) => held.set(url, resolve));
  if (url.includes('broken')) throw new AxiosError('Network Error');
  const type = url.endsWith('icon') ? 'image/svg+xml' : 'image/png';
  const data = new TextEncoder().encode(served).buffer;
  return { data, status: 200, statusText: 'OK', headers: { 'content-type': type }, config };
}

// The token and subdomain are put back for each test, but systemEnvironment is not: a change to it
// lasts.
beforeEach(() => {
  axios.defaults.adapter = answer as typeof axios.defaults.adapter;
  requests.length = 0;
  global.token = 'secret';
  global.systemSubdomain = 'northwind';
});

const draw = (source?: ImageSource) =>
  renderHook((props: { source?: ImageSource }) => useDrawing(props.source), {
    initialProps: { source },
  });

// The last two cases depend on the slash that closes a base: "/v1x/a.png" begins with "/v1" but
// not with "/v1/", so it gets no token.
test.each([
  ['the programme’s host', `${API}icons/a.png`, true],
  ['the login host', `${LOGIN}icons/a.png`, true],
  ['another host', 'https://pictures.example/a.png', false],
  ['a host whose name begins alike', 'http://login.localhost:4010.evil.example/v1/a.png', false],
  ['a path that begins alike', `${API.slice(0, -1)}x/a.png`, false],
])('%s (%s) sees the token: %s', async (_host, uri, isShown) => {
  const { result } = draw({ uri });
  await waitFor(() => expect(result.current).toEqual({ key: uri }));
  // The type came back as PNG, so the body is not fetched and the address alone is the drawing.
  expect(requests.map(({ method }) => method)).toEqual(['head']);
  expect(requests[0]!.headers.Accept).toBe('image/*');
  expect(requests[0]!.headers.Authorization).toBe(isShown ? 'tavlin-token secret' : undefined);
});

test('no host sees a token while nobody is signed in, nor under an empty base', async () => {
  global.token = '';
  const { result, rerender } = draw({ uri: `${API}a.png` });
  await waitFor(() => expect(result.current).toBeDefined());
  global.token = 'secret';
  global.systemEnvironment = { ...global.systemEnvironment, TAVLIN_LOGIN_URL: '' };
  rerender({ source: { uri: 'https://pictures.example/b.png' } });
  // The first drawing stays until the second is known, so waiting for a defined result would end
  // at once; the number of requests shows the progress.
  await waitFor(() => expect(requests).toHaveLength(2));
  expect(requests.map(({ headers }) => headers.Authorization)).toEqual([undefined, undefined]);
});

test('an SVG is drawn from its text, whatever its address says', async () => {
  const { result } = draw({ uri: `${API}icon` });
  await waitFor(() => expect(result.current).toEqual({ key: `${API}icon`, svg: SVG }));
});

test('a host that cannot be reached leaves the address to the picture view, without a second try', async () => {
  const log = jest.spyOn(console, 'log').mockImplementation();
  const uri = 'https://broken.example/a.png?signature=abc';
  const { result, rerender } = draw({ uri });
  await waitFor(() => expect(result.current).toEqual({ key: uri }));
  // This is a new object with the same address. The hook compares addresses, so its effect does
  // not run again, although the failed answer has been forgotten.
  rerender({ source: { uri } });
  expect(requests).toHaveLength(1);
  expect(log.mock.calls).toEqual([['https://broken.example/a.png: Network Error']]);
});

test('the newest picture wins over late answers', async () => {
  const [slow, photo] = [`${API}slow.png`, 'data:image/jpeg;base64,AAAA'];
  const { result, rerender } = draw({ uri: slow });
  await waitFor(() => expect(held.has(slow)).toBe(true));
  // A photo that the member has just picked needs no request.
  rerender({ source: { uri: photo } });
  expect(result.current).toEqual({ key: photo });
  // The late answer is still stored for its address, but the effect's cleanup has already marked
  // it as unwanted for this element.
  await act(async () => held.get(slow)!());
  expect(result.current).toEqual({ key: photo });
  expect(requests).toHaveLength(1);

  // The first picture again, after the local one: what it holds is known by now.
  rerender({ source: { uri: slow } });
  expect(result.current).toEqual({ key: slow });
  expect(requests).toHaveLength(1);

  // Without a source the hook leaves its state alone, so the last drawing remains.
  rerender({ source: undefined });
  expect(result.current).toEqual({ key: slow });
});

test('an address is asked once for all elements, and again after a minute, a failure or for another member', async () => {
  jest.spyOn(console, 'log').mockImplementation();
  const [icon, broken] = [`${API}shared/icon`, `${API}broken/shared.png`];
  const show = async (uri: string) => {
    const { result } = draw({ uri });
    await waitFor(() => expect(result.current?.key).toBe(uri));
  };
  await Promise.all([show(icon), show(icon)]);
  expect(draw({ uri: icon }).result.current).toEqual({ key: icon, svg: SVG });
  expect(requests.map(({ method }) => method)).toEqual(['head', 'get']);

  // 61000 ms is just past the lifetime of 60000. The old drawing shows first, while a new head and
  // get fetch the changed text.
  const now = jest.spyOn(Date, 'now').mockReturnValue(Date.now() + 61000);
  served = SVG.replace('Fête', 'Fall');
  const { result } = draw({ uri: icon });
  expect(result.current).toEqual({ key: icon, svg: SVG });
  await waitFor(() => expect(result.current).toEqual({ key: icon, svg: served }));
  now.mockRestore();
  // Cuts the four requests so far back to two. The other token then adds a head and a get, making
  // four, and the broken address fails one head per showing, making six.
  requests.length = 2;

  global.token = 'another';
  await show(icon);
  expect(requests).toHaveLength(4);

  await show(broken);
  await show(broken);
  expect(requests).toHaveLength(6);
});
