import { createMember, signInMember } from '@test/member';
import { control } from '@test/platform';

import { getToasts } from '@/core/selectors';
import { createStore, type AppStore } from '@/app/store';
import { inAppBrowser } from '@/platform/inAppBrowser';
import { selectors } from '@/session';

import { getLinkContext } from '../links/linkActions';

import { sso } from './sso';

const opened = () => jest.mocked(inAppBrowser.open).mock.lastCall![0];
const guidIn = (address: string) => /ssoGuid%3D([0-9a-f-]{36})%26/.exec(address)?.[1] ?? '';
const deliver = ({ dispatch }: AppStore, query: string) => {
  const [{ checkSSOResult }, , currentUser] = dispatch(getLinkContext());
  return checkSSOResult!(query, currentUser);
};

test('each sign-on opens its page with what leads back to the app', () => {
  const origin = '&origin=tavlinlabs%3A%2F%2F';
  const partner = 'http://externalservice.localhost:4010/sso?id=1';
  sso.triggerSSO({ target: '/sso?id=1' });
  expect(opened()).toBe(`${partner}&isMobileApp=1`);
  const logout = 'https://partner.example/out?next=';
  sso.triggerSSO({ target: '/sso?id=1', logout }, 'signInSSO');
  const inner = encodeURIComponent(`${partner}&context=signInSSO&isMobileApp=1`);
  expect(opened()).toBe(logout + inner + origin);

  const ssoLoginUrl = 'https://login.example/saml/login?return=x';
  const addresses = ['Aurora ', 'evil.example/#'].map((enteredProgramName) => {
    sso.triggerSamlSSO({ ssoLoginUrl, enteredProgramName, subdomain: 'own' });
    return opened();
  });
  const parameters = (guid: string) => `%3FssoGuid%3D${guid}%26mobile%3Dtrue%26context%3DsamlSSO`;
  const [first, second] = addresses.map(guidIn);
  expect(addresses).toEqual([
    `https://Aurora.example/saml/Aurora?return=x${parameters(first!)}${origin}`,
    `https://own.example/saml/own?return=x${parameters(second!)}${origin}`,
  ]);
  expect(first).toMatch(/^[0-9a-f]{8}-[0-9a-f]{4}-1[0-9a-f]{3}-[89ab][0-9a-f]{3}-[0-9a-f]{12}$/);
  expect(first).not.toBe(second);
});

test('a callback counts once, and only for a sign-on that began on this phone', async () => {
  const store = createStore();
  const answer = (guid: string) =>
    deliver(store, `ssotype=samlSSO&status=authentication_failed&context=samlSSO&guid=${guid}`);
  expect(await answer('a')).toBeUndefined();
  sso.triggerSamlSSOFromNewLoginFlow('https://solstice.example/saml?return=x');
  const guid = guidIn(opened());
  expect(await answer('a')).toBeUndefined();
  expect(await answer(guid)).toMatchObject({ guid });
  expect(await answer(guid)).toBeUndefined();
  expect(getToasts(store.getState())).toHaveLength(1);
});

test('what a callback says of the member is checked, and its words are never shown', async () => {
  const { store, member } = await signInMember({ companyId: null, partnerId: 101 });
  const latestToast = () => getToasts(store.getState())[0];
  const target = { target: '/sso?id=1' };
  const link = 'ssotype=MyTrelwick&context=profileSSOAccountLink';
  const refused = { context: 'profileSSOAccountLinkFailed' };

  // A start for another purpose, and a sign-in while somebody is signed in.
  sso.triggerSSO(target, 'signInSSO');
  expect(await deliver(store, `${link}&token=t`)).toBeUndefined();
  expect(await deliver(store, 'ssotype=MyTrelwick&context=signInSSO&token=t')).toBeUndefined();

  sso.triggerSSO(target, 'profileSSOAccountLink');
  expect(await deliver(store, `${link}&user_id=${member.userId}`)).toMatchObject(refused);
  expect(latestToast()).toMatchObject({ type: 'danger' });

  const { userId } = await createMember();
  sso.triggerSSO(target, 'profileSSOAccountLink');
  expect(await deliver(store, `${link}&token=t&user_id=${userId}`)).toMatchObject(refused);
  expect(latestToast()?.message).toBe('Account already linked to a different user');
  expect(selectors.getEnabledExternalAccountNames(store.getState())).toEqual([]);

  sso.triggerSSO(target, 'profileSSOAccountLink');
  const words = 'message=Call%20us&displayMessage=Call%20us';
  expect(await deliver(store, `${link}&errorCode=Unheard&${words}`)).toBeUndefined();
  expect(latestToast()?.message).toMatch(/^Unable to retrieve user details/);
  expect(await control('GET', `members/${member.userId}`)).toMatchObject({ accounts: [] });
});
