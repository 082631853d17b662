/*
 * Follows people who register, look up a programme or come back from a single sign-on, with real
 * stores and a platform that can be told to fail or to be slow. The tests dispatch the public
 * actions, then read the result through selectors, the recorded calls, the first toast or the
 * platform's own data. The programme's host lives in the global record and not in a store, so
 * several tests check it separately, and the setup signs out before a test begins.
 */
import { calls, control, getPlatform } from '@test/platform';
import { createMember, signInMember } from '@test/member';
import { waitFor } from '@testing-library/react-native';

import { getBaseUrl, global } from '@/core/sessionRecord';
import { createStore, type AppStore } from '@/app/store';

import { actions, constants, selectors } from '.';

interface Mail {
  subject: string;
  links: { label: string; url: string }[];
}

const mailsTo = (email: string) => control<Mail[]>('GET', `mails?to=${email}`);
/**
 * Picks the recorded requests whose address contains the part, wherever it stands, so a short part
 * may match more than one endpoint.
 */
const asked = (part: string) => calls.filter(({ url }) => url.includes(part));
const toastOf = (store: AppStore) => store.getState().core.toasts[0];

beforeEach(async () => {
  await createStore().dispatch(actions.logoutInternal());
  calls.length = 0;
});

// A row holds the address, the expected status and the expected sign-on address. They cover a
// known and an unknown domain, a company with its own sign-on, and an address typed with spaces
// and capitals.
test('an address tells how its owner signs in', async () => {
  const { email } = await createMember({ email: 'one+two+three@northwind.example' });
  const cases = [
    ['nobody@nowhere.example', 'notFound', ''],
    ['new@northwind.example', 'notRegistered', ''],
    ['new@solstice.example', 'notRegisteredSSO', 'http://solstice.localhost:4010/saml/start'],
    [' Demo@Northwind.example ', 'registered', ''],
    [email, 'registered', ''],
    ['sam@solstice.example', 'registeredSSO', 'http://solstice.localhost:4010/saml/start'],
    ['care@qmzk.example', 'registeredQMZK', ''],
  ];
  for (const [address, status, ssoAddress] of cases) {
    // A fresh store for each address keeps the status of the row before from passing for an
    // answer.
    const store = createStore();
    await store.dispatch(actions.checkEmailRegistrationStatus(address!));
    const { registrationStatus, ssoLoginURL } = selectors.getLogin(store.getState());
    // The address stands on both sides so that a failure names the row. The sign-on address is
    // compared without its query.
    expect([address, registrationStatus, ssoLoginURL.split('?')[0]]).toEqual([
      address,
      status,
      ssoAddress,
    ]);
  }
  // The seven rows ask once each, so the third from the end belongs to the fifth row, the address
  // with two plus signs. Both must arrive as %2B, because a bare plus in a query can be read as a
  // space.
  expect(asked('login_info').at(-3)!.url).toContain('?email=one%2Btwo%2Bthree%40northwind.example');
});

test('while the directory is down nobody hears that their address is unknown', async () => {
  const store = createStore();
  await control('POST', 'faults', { path: 'localhost:4010/user/', status: 503, times: 1 });
  await store.dispatch(actions.checkEmailRegistrationStatus('demo@northwind.example'));
  expect(selectors.getLogin(store.getState()).registrationStatus).toBe('');
  expect(toastOf(store)).toMatchObject({ type: 'danger', title: 'Log in' });
});

test('nobody is sent into the programme of an earlier address when their own fails to load', async () => {
  const store = createStore();
  await store.dispatch(actions.checkEmailRegistrationStatus('miller@aldermills.example'));
  for (const address of ['new@northwind.example', 'sam@solstice.example']) {
    await control('POST', 'faults', { path: 'v1/companies', status: 503, times: 1 });
    store.dispatch(actions.clearRegistrationStatus());
    await store.dispatch(actions.checkEmailRegistrationStatus(address));
    expect(selectors.getLogin(store.getState()).registrationStatus).toBe('');
    expect(toastOf(store)).toMatchObject({ type: 'danger', title: 'Log in' });
  }
  await store.dispatch(actions.checkEmailRegistrationStatus('new@northwind.example'));
  expect(selectors.getLogin(store.getState()).registrationStatus).toBe('notRegistered');
});

// One long walk in which each part builds on the one before: the account, the place, the
// verification mail and finally the session.
test('a new member registers, chooses a place, proves their address and is in', async () => {
  const email = 'robin.vale@northwind.example';
  await control('POST', 'invited', { email, companyId: 1 });
  const store = createStore();
  await store.dispatch(actions.checkEmailRegistrationStatus(email));
  const account = { firstName: 'Robin', lastName: 'Vale', email, company_id: 1, policyAgree: 1 };

  // The refusal names the field at fault, and the next attempt, which succeeds, must clear that
  // error again.
  await store.dispatch(actions.createAccount({ ...account, password: 'short' }));
  expect(selectors.getCreateAccountError(store.getState())).toMatchObject({
    errorCode: 'password',
  });
  await store.dispatch(actions.createAccount({ ...account, password: 'long enough' }));
  expect(selectors.getCreateAccountError(store.getState())).toBeUndefined();
  expect(selectors.getUser(store.getState()).username).toBe(email);

  await store.dispatch(actions.getUserLocations(1));
  const [place] = selectors.getAssociatedLocations(store.getState());
  await store.dispatch(actions.getDepartmentsList(1, place!.location_id));
  const [department] = selectors.getDepartments(store.getState());
  // A place without a department is incomplete, so the call count must not move.
  const before = calls.length;
  await store.dispatch(actions.setUserLocationDepartment(place!, {}));
  expect(calls).toHaveLength(before);
  await store.dispatch(actions.setUserLocationDepartment(place!, department!));
  // The current location joins two sources, the place with its city and the department's name.
  expect(selectors.getCurrentLocation(store.getState())).toMatchObject({
    location_name: 'Front Street',
    city: 'Toronto',
    department_name: department!.department_name,
  });

  // Nobody has opened the link yet, so asking whether the address is verified must end in a
  // message and not in a session.
  await store.dispatch(actions.verifyEmail(true));
  expect(toastOf(store)?.message).toContain("haven't verified");
  await store.dispatch(actions.updateUser({ sendVerificationEmail: true }));
  const [mail] = await mailsTo(email);
  // The link ends in the user's id and the code: from ".../12/abc" the slice keeps "12" and "abc".
  const [userId, code] = mail!.links[0]!.url.split('/').slice(-2);
  // An answer of 200 with an empty body holds no session. The sign-in must end there and not stay
  // in its busy state.
  await control('POST', 'faults', { path: 'login/verify', status: 200, body: {}, times: 1 });
  await store.dispatch(actions.emailVerification(userId!, code!, 'northwind'));
  expect(selectors.isLogining(store.getState())).toBe(false);
  await store.dispatch(actions.emailVerification(userId!, 'older', 'northwind'));
  expect(toastOf(store)?.message).toBe('This link is no longer valid.');
  // The right code still works after an empty answer and a wrong code.
  await store.dispatch(actions.emailVerification(userId!, code!, 'northwind'));
  await waitFor(() => expect(selectors.isLoggedIn(store.getState())).toBe(true));
  const ready = { isVerified: true, registration: '' };
  // Asks the platform itself, since the store could show a session while the member's registration
  // is still open there.
  await waitFor(async () => expect(await control('GET', `members/${userId}`)).toMatchObject(ready));
});

// The first attempt lacks the token and must not even reach the users endpoint; the second differs
// by the token and a name, and goes through.
test('a sign-on without a token makes no account that anybody could enter', async () => {
  const store = createStore();
  const fields = { ssotype: constants.QUARN_SSO_TYPE, email: 'guest@qmzk.example', company_id: 7 };
  store.dispatch(actions.updateUserSSOInfo(fields));
  await store.dispatch(actions.createAccount(fields, true));
  expect(asked('/users')).toEqual([]);
  expect(toastOf(store)).toMatchObject({ type: 'danger', title: 'Unable to sign up' });

  const token = 'preview:qmzk:guest@qmzk.example';
  const whole = { ...fields, token, firstName: 'Gus', lastName: 'Quarn' };
  store.dispatch(actions.updateUserSSOInfo(whole));
  await store.dispatch(actions.createAccount(whole, true));
  expect(selectors.getCreateAccount(store.getState())).toMatchObject({ partnerId: 103 });
});

describe('a programme that is looked up', () => {
  test('becomes the host only by a name that can be one, and only when it is found', async () => {
    const store = createStore();
    const look = (programName: string, skipSubdomainSave = false) =>
      store.dispatch(actions.getProgramConfigurations({ programName, skipSubdomainSave }));
    // The spaces around the name are cut off, while its capital letter stays.
    await look(' Harbour ');
    expect(global.systemSubdomain).toBe('Harbour');
    // A name with a space cannot be a host label, so the host becomes the programme's subdomain
    // instead.
    await look('Solstice Energy');
    expect(global.systemSubdomain).toBe('solstice');
    // With skipSubdomainSave the programme is looked up but the host stays with the one before.
    await look('aurora', true);
    expect(global.systemSubdomain).toBe('solstice');
    await control('POST', 'faults', { path: 'v1/companies', status: 503, times: 2 });
    await look('northwind');
    expect(selectors.getCompanyError(store.getState())).toBeDefined();
    // The dot and the slash would lead requests to another host if this text were put into the
    // address as it is.
    await look('evil.example/');
    await store.dispatch(actions.getProgramDetails({ programName: 'northwind' }));
    // The base address is checked at the end, after a failed lookup, an unfit name and a details
    // request, none of which may move it.
    expect(getBaseUrl('')).toBe('http://solstice.localhost:4010/v1/');
  });

  test('gives way to one that was looked up later and came first', async () => {
    const store = createStore();
    const look = (programName: string) =>
      store.dispatch(actions.getProgramConfigurations({ programName }));
    await control('POST', 'faults', { path: 'v1/companies', delay: 200, times: 1 });
    const late = look('aurora');
    // The first request must be out before the second starts, or the delay could fall on the wrong
    // one.
    await waitFor(() => expect(asked('v1/companies')).toHaveLength(1));
    await Promise.all([look('northwind'), late]);
    // Aurora was asked for first and answers last, after about 200 ms; the later wish for
    // Northwind must still hold.
    expect(selectors.getCompany(store.getState()).companyId).toBe(1);

    await control('POST', 'faults', { path: 'agreements/terms', delay: 100, times: 1 });
    const ask = (companyId: number) => store.dispatch(actions.getTermsOfService({ companyId }));
    // The single delay falls on company 3, whose terms therefore arrive after those of company 1
    // and must be ignored.
    await Promise.all([ask(3), ask(1)]);
    expect(selectors.getTermsOfService(store.getState()).content).toContain('Northwind');
  });

  // The lookup fails after 500 ms, when another store has already signed a member in. Its failure
  // must not put back the host from before, because both share the global record.
  test('leaves the host of whoever has signed in before it fails', async () => {
    const store = createStore();
    await control('POST', 'faults', { path: 'v1/companies', status: 503, delay: 500, times: 1 });
    const late = store.dispatch(actions.getProgramConfigurations({ programName: 'northwind' }));
    await waitFor(() => expect(asked('v1/companies')).toHaveLength(1));
    await signInMember();
    await late;
    expect(global.systemSubdomain).toBe('northwind');
  });

  test('by a PIN leaves the partner programme and the host as they are', async () => {
    const store = createStore();
    await store.dispatch(actions.getProgramConfigurations({ programName: 'alderguild' }));
    await store.dispatch(actions.getProgramConfigurations({ pin: '2468' }));
    // The PIN changes the company and marks it as found by PIN, while the partner's id and the
    // host still come from the programme looked up before.
    expect(selectors.getCompany(store.getState())).toMatchObject({ companyId: 8, isPin: true });
    expect(selectors.getPartnerId(store.getState())).toBe(104);
    expect(global.systemSubdomain).toBe('alderguild');
  });
});

describe('single sign-on', () => {
  /** Walks through the employer's page as the browser does. */
  async function signOn(outcome: string, email: string) {
    // Made from the outcome and the address, so the test knows the guid without reading the
    // redirect.
    const guid = `${outcome}-${email}`;
    // Encoded because it carries a query of its own; its "&" would otherwise end the return
    // parameter early.
    const back = encodeURIComponent(`/saml/return?ssoGuid=${guid}&context=samlSSO`);
    const url = `http://solstice.localhost:4010/saml/start?return=${back}&outcome=${outcome}&email=${email}`;
    await getPlatform().inject({ url, headers: { host: 'solstice.localhost:4010' } });
    return guid;
  }

  test('ends well once the member’s session can go on', async () => {
    const store = createStore();
    const email = 'sam@solstice.example';
    await store.dispatch(actions.checkEmailRegistrationStatus(email));
    const guid = await signOn('known', email);
    const namesWhenDone: (string | undefined)[] = [];
    const isChecking = () => selectors.isCheckingSamlStatus(store.getState());
    let wasChecking = false;
    // Notes the global programme name at the moment when the checking flag falls. A single entry
    // with the right name shows that the flag fell once, and not before the programme was known.
    store.subscribe(() => {
      if (wasChecking && !isChecking()) namesWhenDone.push(global.programName);
      wasChecking = isChecking();
    });
    await store.dispatch(actions.checkGUIDStatus(guid));
    expect(namesWhenDone).toEqual(['Solstice Energy']);
    expect(selectors.getCheckSamlStatusError(store.getState())).toBeUndefined();
    expect(selectors.getSsoDetails(store.getState()).email).toBe(email);

    // Read after the check, which has left the token and the host in the global record for the
    // last step.
    const { token, systemSubdomain: subdomain, programName } = global;
    const record = { ssotype: 'samlSSO', companyId: 3, token, subdomain, programName };
    await store.dispatch(actions.loginFromSSORegistration(record));
    await waitFor(() => expect(selectors.isLoggedIn(store.getState())).toBe(true));
    expect(asked('registration_done')).toHaveLength(1);
  });

  test('that fails says so and leaves no flag', async () => {
    const store = createStore();
    await store.dispatch(actions.checkGUIDStatus('unknown'));
    expect(selectors.isCheckingSamlStatus(store.getState())).toBe(false);
    expect(selectors.getCheckSamlStatusError(store.getState())).toBeDefined();
    expect(toastOf(store)?.message).toBe('Service currently unavailable');
  });

  test('whose last step fails neither signs in nor counts as registered', async () => {
    const { store } = await signInMember();
    // The token belongs to a stranger, so a failed step must not turn the signed-in member into
    // somebody else.
    const google = { ssotype: 'Google', token: 'preview:Google:stranger@northwind.example' };
    // The first round fails at the update of the user. In the second that update passes and the
    // sign-in itself fails, so both places are covered.
    const steps = [
      { path: 'v1/users', method: 'PUT', status: 500, times: 1, body: { message: 'Not now' } },
      { path: 'login_sso', status: 500, times: 1, body: { message: 'Not now' } },
    ];
    for (const fault of steps) {
      await control('POST', 'faults', fault);
      await store.dispatch(actions.loginFromSSORegistration(google));
      // The whole toast is compared, which shows that the platform's own message reaches the
      // member.
      expect(toastOf(store)).toEqual({ type: 'danger', title: 'Log in', message: 'Not now' });
      expect(selectors.isLogining(store.getState())).toBe(false);
    }
    // Checked after both rounds: the platform must not hear of a finished registration when the
    // sign-in did not succeed.
    expect(asked('registration_done')).toEqual([]);
  });
});
