/*
 * Checks the link code from the raw address to the feature that gets it. Features, browser view
 * and system are mocks, and most checks read the calls these received. The address tables run
 * against two URL implementations, and the log tests make sure that tokens stay out. The router
 * remembers its last link between tests, so a test that expects a result needs a link other than
 * the one just before it.
 */
import { URL as PhoneURL } from 'whatwg-url-minimum';

import { inAppBrowser } from '@/platform/inAppBrowser';
import { systemLinks } from '@/platform/links';
import { calls } from '@test/platform';

import { appEvents } from '../eventBus';

import { getTraceForm, isOwnAddress, splitLink } from './address';
import { handleDeepLink, handlePotentialDeepLink, registerScreenWithDeeplink } from './deepLinking';
import { resetStackToProperRoute } from './deepLinkingHandler';
import { findScreen } from './linking';

const actions = {
  connectDevice: jest.fn(),
  finishConnecting: jest.fn(),
  deviceConnectOauthReceiveCode: jest.fn(),
  emailVerification: jest.fn(),
  linkCorporateAccount: jest.fn(),
  checkSSOResult: jest.fn(async () => ({ context: 'signInSSO', registration_step: 'location' })),
};
const withAnswers = {
  ...actions,
  // A plain function rather than a mock, so its call stays out of `outcomes`; the event that it
  // leads to is what counts.
  handleCorporateAccountLink: () => 'corporateAccountLinkSuccess',
};
const browser = jest.mocked(inAppBrowser.open);
const system = jest.mocked(systemLinks.open);
const event = jest.fn();

beforeAll(() => appEvents.on('InAppDeepLink', event));
beforeEach(() => {
  jest.spyOn(console, 'log').mockImplementation(() => {});
});

/**
 * Puts the arguments of all calls to these mocks in one list. Comparing it with `[given]`
 * therefore proves that the owner was called once and that none of the others was called. This
 * needs mocks without calls from earlier tests.
 */
const outcomes = () =>
  [...Object.values(actions), browser, system, event].flatMap((mock: jest.Mock) => mock.mock.calls);

const programme = 'https://northwind.tavlinlabs.example';
const added = 'message=safely_joined_user_external_service';

// Each row holds a link, the mock that should get it and the arguments expected there; `null`
// means that none of the mocks may be called.
test.each([
  ['tavlinlabs://deviceadd/?' + added, actions.connectDevice, []],
  ['tavlinlabs://deviceadd/?message=refused', actions.finishConnecting, [false]],
  ['https://www.tavlinlabs.example/about', browser, ['https://www.tavlinlabs.example/about']],
  [`${programme}/users/password_reset/x1`, browser, [`${programme}/users/password_reset/x1`]],
  [
    `${programme}/auth/confirm_user/123/a/b`,
    actions.emailVerification,
    ['123', 'a/b', 'northwind'],
  ],
  [`${programme}/v1/auth/confirm_user/9/c`, actions.emailVerification, ['9', 'c', 'northwind']],
  [
    `${programme}/auth/link_corporate_account/j.w.t`,
    actions.linkCorporateAccount,
    [{ jwt: 'j.w.t' }],
  ],
  [
    'http://northwind.localhost:4010/integrate/index?code=1',
    actions.deviceConnectOauthReceiveCode,
    ['http://northwind.localhost:4010/integrate/index?code=1'],
  ],
  [
    'tavlinlabs://account_link/?context=corporateAccountLink&status=success',
    event,
    [{ link: 'corporateAccountLinkSuccess', payload: '' }],
  ],
  [`${programme}/challenges/view/12?from=mail`, system, ['tavlinlabs://challenges/view/12']],
  // Strangers get neither a browser view with our name on it nor a request.
  ['https://evil.example/users/password_reset/x1', null, []],
  ['https://tavlinlabs.example.evil.example/integrate/index?code=1', null, []],
  ['https://evil.example/auth/confirm_user/1/abc', null, []],
  ['https://m.tavlinlabs.example/anything', null, []],
  ['tavlinlabs://deviceadd', null, []],
])('%s goes to its owner alone', async (link, owner, given) => {
  // `isConnecting` is true because a refused device is reported to `finishConnecting` only while a
  // connection is under way.
  await resetStackToProperRoute(link, undefined, withAnswers, true);
  expect(outcomes()).toEqual(owner ? [given] : []);
});

// "__proto__" is found in every plain object, so a lookup by that id would seem to succeed. The
// ordinary id "5" is checked first, to show that the path itself is known.
test('a link to a name that every record has opens nothing', () => {
  expect(findScreen('groups/view/5')?.params).toEqual({ id: '5' });
  for (const kind of ['groups', 'stream', 'challenges']) {
    expect(findScreen(`${kind}/view/__proto__`)).toBeUndefined();
  }
});

describe.each([
  ['the browser', URL],
  ['the phone', PhoneURL],
])('with the addresses of %s', (_where, Engine) => {
  // Read while the tests are being collected, before `beforeAll` swaps the global, so `afterAll`
  // can put the right one back.
  const { URL: own } = globalThis;
  beforeAll(() => void (globalThis.URL = Engine));
  afterAll(() => void (globalThis.URL = own));

  // Each row holds a link, the host it really leads to and whether that is the platform's own.
  // Text before "@" is only a user name, a backslash counts as a slash, and "%65" is the letter
  // "e". 2130706433 is 127 × 2^24 + 1, hence 127.0.0.1. The last row has the right host but still
  // isn't the platform's own, so the host alone doesn't decide.
  test.each([
    ['https://northwind.tavlinlabs.example/a', 'northwind.tavlinlabs.example', true],
    ['HTTPS://WWW.TavlinLabs.Example:443', 'www.tavlinlabs.example', true],
    ['https://evil.example@tavlinlabs.example/a', 'tavlinlabs.example', true],
    ['https://tavlinlabs.example:x@evil.example', 'evil.example', false],
    ['https://tavlinlabs.example%2F@evil.example/', 'evil.example', false],
    ['https://a@tavlinlabs.example@evil.example/', 'evil.example', false],
    ['https://evil.example\\@tavlinlabs.example/a', 'evil.example', false],
    ['https://evil.example\\.tavlinlabs.example/a', 'evil.example', false],
    ['https:\\\\evil.example/@tavlinlabs.example', 'evil.example', false],
    ['https:evil.example/.tavlinlabs.example', 'evil.example', false],
    ['https:///evil.example/tavlinlabs.example', 'evil.example', false],
    ['https://evil.example?.tavlinlabs.example', 'evil.example', false],
    ['https://evil.example#.tavlinlabs.example', 'evil.example', false],
    ['https://ev\til.example/', 'evil.example', false],
    ['https://%65vil.example/', 'evil.example', false],
    ['https://eviltavlinlabs.example/', 'eviltavlinlabs.example', false],
    ['https://2130706433/', '127.0.0.1', false],
    // Nobody can open these.
    ['https://tavlinlabs.example:x/', '', false],
    ['https://evil.example%2F.tavlinlabs.example/', '', false],
    ['https://', '', false],
    ['javascript://tavlinlabs.example/%0Aalert(1)', 'tavlinlabs.example', false],
  ])('%s leads to "%s"', (link, host, isOwn) => {
    const parts = splitLink(link);
    expect([parts.host, isOwnAddress(parts)]).toEqual([host, isOwn]);
  });
});

test('a single sign-on callback tells the screens what it came to', async () => {
  const query = 'ssotype=qmzk&token=secret';
  await resetStackToProperRoute(`tavlinlabs://sso/?${query}`, undefined, withAnswers);
  expect(actions.checkSSOResult).toHaveBeenCalledWith(query, undefined);
  const payload = { context: 'signInSSO', registration_step: 'location' };
  expect(event).toHaveBeenCalledWith({ link: 'signInSSO', payload });
  // The link must show up in the recorded calls first; otherwise the absence of "secret" would
  // prove nothing.
  expect(JSON.stringify(calls)).toContain('tavlinlabs://sso/');
  expect(JSON.stringify(calls)).not.toContain('secret');
});

test('a link counts once until ten seconds have passed without it', async () => {
  const now = jest.spyOn(Date, 'now');
  const opened: number[] = [];
  // The gaps are 6, 6, 9 and 10 seconds. Each arrival restarts the window, so 12 and 21 are still
  // repeats although the first opening is over ten seconds past. At 31 the gap is exactly 10000
  // ms, which is no longer below the limit, and the link opens again.
  for (const second of [0, 6, 12, 21, 31]) {
    now.mockReturnValue(1e12 + second * 1000);
    await resetStackToProperRoute(`${programme}/groups/view/5`, undefined, withAnswers);
    opened.push(system.mock.calls.length);
  }
  now.mockRestore();
  expect(opened).toEqual([1, 1, 1, 1, 2]);
});

// Links that carry a proof are cut right behind their marker, while an ordinary one loses just its
// query.
test('what proves who somebody is stays out of the logs', () => {
  expect(getTraceForm(`${programme}/auth/confirm_user/123/abc`)).toBe(
    `${programme}/auth/confirm_user`,
  );
  expect(getTraceForm(`${programme}/x/oauth/abc#token=1`)).toBe(`${programme}/x/oauth`);
  expect(getTraceForm('tavlinlabs://challenges/view/12?a=1')).toBe(
    'tavlinlabs://challenges/view/12',
  );
});

test('an address that the system refuses opens in the browser view', async () => {
  // Rejects a single time, so later tests find the mock as it was.
  system.mockRejectedValueOnce(new Error('No app'));
  expect(await handlePotentialDeepLink('https://a.example')).toBe(false);
  expect(browser).toHaveBeenCalledWith('https://a.example');
});

test('every registered pattern that a link matches is reported, with its properties', () => {
  // `params` maps a source to a property name: "1" is the first group of the pattern, "tab" a key
  // of the query. "other" has no entry and so does not reach the screen.
  const links = (pattern: string, params: Record<string, string>) => ({
    links: [{ pattern, tests: [], params, passProps: { isModal: true } }],
  });
  registerScreenWithDeeplink(links('groups/(\\d+)', { 1: 'id', tab: 'activeTab' }), 'First');
  registerScreenWithDeeplink(links('groups', {}), 'Second');
  const onMatch = jest.fn();
  expect(handleDeepLink('groups/5', 'tab=feed&other=1', onMatch)).toBe(true);
  expect(onMatch.mock.calls.map(([{ payload }]) => [payload.screen, payload.passProps])).toEqual([
    ['First', { isModal: true, id: '5', activeTab: 'feed' }],
    ['Second', { isModal: true }],
  ]);
  expect(handleDeepLink('events/5', '', onMatch)).toBe(false);
});
