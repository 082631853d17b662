/*
 * Checks the settings feature through its public actions, selectors and services. Conversions and
 * field validation run on plain values; the other tests dispatch actions to a store and read the
 * outcome back through selectors, the recorded calls or the key-value store. Tests that need a
 * member begin with signInMember, and control changes the test platform behind the app's back, for
 * example to make a request fail. Order matters in these tests, since several compare the state
 * before and after a step, or look at the latest calls.
 */
import { actions as core } from '@/core';
import { http } from '@/core/http';
import { followChanges, restore } from '@/core/persistence';
import { url } from '@/core/sessionRecord';
import { keyValueStore } from '@/platform/keyValueStore';
import { createStore } from '@/app/store';
import { signInMember } from '@test/member';
import { calls, control } from '@test/platform';

import { actions, selectors, services } from '.';
import type { ProfileEditorField } from './types';

/**
 * The label key is simply the state key here. `more` is spread last, so a case can add bounds, a
 * unit or feet, or even replace the name.
 */
const field = (stateKey: string, value: ProfileEditorField['value'], more = {}) =>
  ({ stateKey, name: stateKey, value, ...more }) as ProfileEditorField;

// A fault that a failing test left unused would otherwise answer a request of the next test.
afterEach(() => control('DELETE', 'faults'));

describe('conversions', () => {
  // The calls run while the table is built, so one that throws stops the tests from being
  // collected instead of failing a single case. Feet and inches split at 12: 70.5 inches less five
  // feet leaves 10.5. A height without inches, or of nothing at all, becomes an empty text and not
  // "0.00". A decimal comma is accepted: "68,2" gives 31.00, which is 68.2 / 2.2.
  test.each([
    [services.convertCmToFtAndInches(180), { ft: 5, inches: 11 }],
    [services.convertCmToFtAndInches(182), { ft: 5, inches: 12 }],
    [services.convertFtAndInchesToCm(5, '11.9'), '180.20'],
    [services.convertFtAndInchesToCm(0, 0), ''],
    [services.convertFtAndInchesToCm(5, ''), ''],
    [services.convertInchesToFtAndInches(70.5, 'in'), 10.5],
    [services.convertLbsToKg('68,2').toFixed(2), '31.00'],
  ])('%p is %p', (result, expected) => expect(result).toEqual(expected));
});

describe('what is wrong with a field', () => {
  // Height bounds are in inches whatever unit is typed. For feet and inches the sum counts: 1 ft
  // 10 is 22, under 23, and 9 ft 0 is 108, which already fails because the upper bound is
  // excluded. In centimetres the bounds are 58.42 and 274.32, told without their decimals, so 58
  // fails, 59 passes and 275 fails.
  const height = { minimum: 23, maximum: 108 };
  const [LOW, HIGH] = ['The value must be more than', 'The value must be less than'];
  // Only a required field complains about being empty. The same field when optional accepts 0,
  // although that is below its minimum of 40.
  const range = 'Please provide a valid Resting heart rate value between minimum value 40';
  test.each([
    ['heightInches', 10, { ...height, ftValue: 1 }, 'inches', `${LOW} 23 inches`],
    ['heightInches', 0, { ...height, ftValue: 9 }, 'inches', `${HIGH} 108 inches`],
    ['heightInches', '58', height, 'cm', `${LOW} 58 `],
    ['heightInches', '59', height, 'cm', ''],
    ['heightInches', '275', height, 'cm', `${HIGH} 274 `],
    ['heightInches', '', height, 'cm', ''],
    ['weightLbs', '4', {}, 'kg', `${LOW} 4 kg`],
    ['weightLbs', '455', {}, 'kg', `${HIGH} 455 kg`],
    ['weightLbs', '454,5', {}, 'kg', ''],
    ['weightLbs', '1000', {}, 'lbs', `${HIGH} 1000 lbs`],
    ['weightLbs', '', {}, 'lbs', ''],
    ['waistCircumferenceInches', '204', { unit: 'cm' }, '', `${HIGH} 204 cm`],
    ['waistCircumferenceInches', 80, { unit: 'inches' }, '', `${HIGH} 80 inches`],
    [
      'restingHeartRate',
      '',
      { minimum: 40, maximum: 120, required: true },
      '',
      `You need to specify a value ${range} and maximum value 120`,
    ],
    ['restingHeartRate', 0, { minimum: 40, maximum: 120 }, '', ''],
    ['dateOfBirth', '1986-05-01', { minimum: '1916-01-01', maximum: '2008-01-01' }, '', ''],
  ])('%s %p %p in %s: %s', (stateKey, value, more, unit, message) =>
    expect(services.validateValue(field(stateKey, value, more), unit, unit)).toBe(message),
  );
});

// Covers the two kinds of switches, whose values run in opposite directions on the way out: a
// notification is turned off by sending false, an e-mail by sending true. Both are kept as false
// once off.
test('switches are sent and kept as the platform understands them', async () => {
  const { store, member } = await signInMember();
  const { dispatch, getState } = store;
  await dispatch(actions.getNotificationsSettings());
  await dispatch(actions.getUserPrivacySettings('email'));
  await dispatch(actions.setNotificationsSetting(1, false));
  await dispatch(actions.setUserPrivacySetting('email', 12, true));
  // Counting from the end works because each setter was awaited and made one request,
  // notifications first. That one sends a list of changes, the other a single object with its
  // type.
  expect(calls.at(-2)!.body).toEqual([{ notificationSettingTypeId: 1, value: false }]);
  expect(calls.at(-1)!.body).toEqual({ type: 'email', privacySettingTypeId: 12, value: true });
  // Asked twice: first of what the setters left in the state, then of what a fresh read brings, so
  // the two have to agree.
  const isOff = () => {
    expect(selectors.getNotificationSettingsItems(getState())[1]!.value).toBe(false);
    expect(selectors.getPrivacySettingsItems(getState())[12]!.value).toBe(false);
  };
  isOff();
  await dispatch(actions.getNotificationsSettings());
  await dispatch(actions.getUserPrivacySettings('email'));
  isOff();

  // The link of an e-mail speaks for the member without a session, whatever signs its token has.
  const { token } = await control<{ token: string }>(
    'POST',
    `members/${member.userId}/unsubscription`,
  );
  // This store starts empty, so the address and the switches found in it below can only have come
  // by the token.
  const visitor = createStore();
  // The argument has the sense of the e-mail setter above, where true turned 12 off. False
  // therefore turns it on again, and it reads back as true.
  await visitor.dispatch(actions.setUnsubscribeSetting(12, false, token));
  await visitor.dispatch(actions.getUnsubscribeSettings(token));
  expect(selectors.getPrivacySettingsUserEmail(visitor.getState())).toBe(member.email);
  expect(selectors.getPrivacySettingsItems(visitor.getState())[12]!.value).toBe(true);
});

test('an area counts as visible until the member hides there, and a refusal changes nothing', async () => {
  const { store, member } = await signInMember();
  const { dispatch, getState } = store;
  // Reads the state at each call, so the same helper serves before and after a change.
  const isVisible = (slug: string) => selectors.isPrivacyVisibleInEntity(getState(), slug);
  const hide = () =>
    dispatch(actions.setCurrentUserPrivacySetting(member.userId, 'main_leaderboard', 23, true));
  // The answer holds no "unknown" area, and such an area still counts as visible.
  // isPrivacyNotExisting is what tells it apart from one that is really shown.
  await dispatch(actions.getCurrentUserPrivacySettings(member.userId));
  expect(isVisible('main_leaderboard')).toBe(true);
  expect(isVisible('unknown')).toBe(true);
  expect(selectors.isPrivacyNotExisting(getState(), 'unknown')).toBe(true);

  // The fault is good for one request: the first hide() uses it up and the second one gets
  // through. The first must also settle without throwing, or the test would end there.
  await control('POST', 'faults', { path: 'privacy_settings/main', status: 500, times: 1 });
  await hide();
  expect(isVisible('main_leaderboard')).toBe(true);
  await hide();
  expect(isVisible('main_leaderboard')).toBe(false);
  // Rows come grouped in titled sections, and the icons of a section are joined by commas. Just
  // the first row under Leaderboards may change to eye-slash; a second one would mean that hiding
  // had spread to other areas.
  const sections = selectors.getCurrentUserPrivacySettingsOptionsList(getState());
  expect(
    sections.map(({ title, data }) => `${title}: ${data.map((row) => row.rightTitleIcon)}`),
  ).toEqual([
    'Search: eye',
    'Challenges: eye,eye',
    'Leaderboards: eye-slash,eye',
    'Events & communities: eye,eye',
  ]);
});

test('who hides is missing from the leaderboard of others, and stays on their own', async () => {
  const { store, member } = await signInMember({ firstName: 'Quentin', lastName: 'Hidden' });
  const logs = [{ activity: 'Walking', unit: 'steps', quantity: 90000 }];
  await control('POST', `members/${member.userId}/activity_logs`, { logs });
  const isListed = async () => {
    // The whole answer is searched as text, so the surname has to be one that no other name or key
    // in it contains.
    const { data } = await http.get<unknown>(url`leaderboards?timePeriodId=${1}`);
    return JSON.stringify(data).includes('Hidden');
  };
  // The area goes in as an object here, with both its slug and its type id, and true hides the
  // member.
  await store.dispatch(
    actions.hideMember(member.userId, { slug: 'main_leaderboard', privacyTypeId: 23 }, true),
  );
  expect(await isListed()).toBe(true);
  // The plain http client reads as the member who signed in last, so from here on the list is seen
  // through someone else's eyes.
  await signInMember();
  expect(await isListed()).toBe(false);
  // Showing the member again brings them back, which proves that hiding was the reason for their
  // absence and not, say, a low place.
  await control('POST', `members/${member.userId}/privacy/main_leaderboard`, { isHidden: false });
  expect(await isListed()).toBe(true);
});

test('biometrics are the same list in either form of the answer', async () => {
  const own = await signInMember();
  // The fields may lie in the answer itself or under `items`. The two kinds of membership bring
  // both forms, and the lists made of them must not differ.
  const partners = await signInMember({ companyId: null, partnerId: 102 });
  const lists = [];
  for (const { store } of [own, partners]) {
    await store.dispatch(actions.getUserBiometrics());
    lists.push(selectors.getUserBiometricsData(store.getState()));
  }
  expect(lists[0]).toEqual(lists[1]);
  // The chosen unit and the one the platform keeps can differ: the value is shown in mmol/L while
  // mg/dL stays the default. `units` holds the names to choose from.
  expect(lists[0]!.find(({ stateKey }) => stateKey === 'bloodGlucose')).toMatchObject({
    unit: 'mmol/L',
    units: ['mg/dL', 'mmol/L'],
    defaultUnit: 'mg/dL',
  });
});

test('the change of the score is told from a tenth on', () => {
  const store = createStore();
  // Scores are given newest first. The state is copied with the surveys put in and the store is
  // left alone, so no call affects the next.
  const told = (...scores: number[]) => {
    const hra = scores.map((score, id) => ({ id, score, status: 'completed', created: 1 }));
    const state = store.getState();
    const healthSurvey = { ...state.onboarding.healthSurvey, status: { hra } };
    const onboarding = { ...state.onboarding, healthSurvey };
    const changed = { ...state, onboarding };
    return [selectors.getStatus(changed), selectors.updatedPercentage(changed)];
  };
  // The first score less the second, to one decimal: 71.26 - 70.2 is 1.06, told as +1.1. A
  // difference of -0.04 rounds to nothing and counts as no change, just like a single score with
  // nothing to compare.
  expect(told(71.26, 70.2)).toEqual(['inc', '+1.1']);
  expect(told(70.2, 70.24)).toEqual(['nan', '']);
  expect(told(60, 70)).toEqual(['dec', '-10.0']);
  expect(told(60)).toEqual(['nan', '']);
});

test('what an earlier version saved leaves only the notices that were put away', async () => {
  const stored = {
    isHiddenPrivacyInformationText: [{ slug: 'private_search' }],
    privacySettings: { 5: { privacyTypeId: 5 } },
    feedbackMetadata: { categories: [] },
  };
  await keyValueStore.set('state/root/settings', JSON.stringify(stored));
  const store = createStore();
  // Taken before restoring, as the measure for both checks: restoring may change the notices
  // alone, and a reset must undo even that.
  const { settings: initial } = store.getState();
  await restore(store as never, keyValueStore);
  expect(store.getState().settings).toEqual({
    ...initial,
    isHiddenPrivacyInformationText: [{ slug: 'private_search' }],
  });
  store.dispatch(core.resetState());
  expect(store.getState().settings).toEqual(initial);
});

test('no measurement and no date of birth lies on the phone', async () => {
  await signInMember();
  const store = createStore();
  // Following starts before the requests, so that their answers are changes it gets to see.
  const write = followChanges(store as never, keyValueStore);
  await Promise.all([
    store.dispatch(actions.getUserBiometrics()),
    store.dispatch(actions.getUserSettings()),
  ]);
  const { biometrics, personalSettings } = store.getState().settings;
  // Both lists must have been filled. Otherwise their absence from the saved text would prove
  // nothing.
  expect([biometrics, personalSettings]).not.toContainEqual([]);
  await write();
  // A record that was never written fails the test too: null parses to null, and Object.keys
  // throws on it.
  const saved = JSON.parse((await keyValueStore.get('state/root/settings'))!) as object;
  // Only top-level names are looked at. "waistInches" also catches waistInchesValue, and
  // "personal" catches personalSettings.
  expect(Object.keys(saved).filter((name) => /biometrics|personal|waistInches/.test(name))).toEqual(
    [],
  );
});
