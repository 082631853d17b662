/*
 * Checks the registration form's field list and three derived views of the session state, without
 * any request. A fresh store supplies one starting state, and withAuth lays the fields of a case
 * over its auth slice. The cases aim at order, at incomplete data and at results that must keep
 * their identity.
 */
import { createStore } from '@/app/store';
import type { AppState } from '@/core/state';

import { selectors, services, type AuthState, type UserInfo } from '.';

const start = createStore().getState();
/**
 * The merge is shallow, so a case that sets user has to spread the starting user itself.
 */
const withAuth = (auth: Partial<AuthState>): AppState => ({
  ...start,
  auth: { ...start.auth, ...auth },
});

test('the registration form shows what the company asks for, in order, the consent last', () => {
  const { getRegistrationFields } = services.helper;
  const namesOf = (fields?: object[], build = 'tavlin') =>
    getRegistrationFields(fields as never, build, build === 'myfernwise').map(({ name }) => name);
  // Without wishes from the company the form falls back to its standard fields.
  expect(namesOf([])).toEqual(['firstName', 'lastName', 'email', 'password', 'policyAgree']);
  const asked = [
    { name: 'costCentre', enabled: true },
    { name: 'email', enabled: true },
    { name: 'password', enabled: false },
    { name: 'firstName', enabled: true, order: 6 },
  ];
  // The password is dropped as disabled, firstName with order 6 lands between email and costCentre
  // although it is listed last, and the consent is added without being asked for.
  expect(namesOf(asked)).toEqual(['email', 'firstName', 'costCentre', 'policyAgree']);
  const [comms] = getRegistrationFields(
    [{ name: 'allowMarketingComms', enabled: true }],
    'myfernwise',
    true,
  );
  expect(comms).toMatchObject({ type: 'bool', defaultValue: true });
});

test('a place from the HR system counts only when it is whole', () => {
  const company = { companyId: 6, configurations: { isHRISEnabled: true } };
  const named = { id: 4, name: 'Named' };
  const profile = {
    country: 'Canada',
    department: named,
    location: named,
    city: named,
    region: named,
    company: named,
  };
  const stateOf = (otherInfo: UserInfo) =>
    withAuth({ company, user: { ...start.auth.user, otherInfo } });
  // Every part is present here; the two cases further down each take one away, and that alone must
  // undo the prefilling.
  expect(selectors.isDataPrefilled(stateOf(profile))).toBe(true);
  expect(selectors.getCurrentLocation(stateOf(profile))).toMatchObject({
    location: { id: 4, label: 'Named' },
  });
  expect(selectors.isDataPrefilled(stateOf({ ...profile, country: '' }))).toBe(false);
  expect(selectors.isDataPrefilled(stateOf({ ...profile, region: null }))).toBe(false);
});

test('the tree of places becomes options, with the places that have no city', () => {
  const place = (location_id: number) => ({ location_id, location_name: `Place ${location_id}` });
  const regions = [
    { name: 'Ontario', cities: [{ name: 'Ottawa', locations: [place(1)] }], locations: [place(2)] },
    { name: 'Yukon', locations: [place(3)] },
  ];
  const state = withAuth({ locations: { countries: [{ name: 'Canada', regions }] } });
  const [canada] = selectors.getCountriesForSelect(state);
  expect(canada).toMatchObject({ id: 'Canada', label: 'Canada' });
  // The options take id and label from location_id and location_name, here 1 and "Place 1".
  expect(canada!.regions[0]!.cities?.[0]?.locations?.[0]).toMatchObject({
    id: 1,
    label: 'Place 1',
  });
  // Yukon has no cities, and its place hangs directly on the region and still becomes an option
  // with the original fields kept.
  expect(canada!.regions[1]).toEqual({
    name: 'Yukon',
    id: 'Yukon',
    label: 'Yukon',
    locations: [{ ...place(3), id: 3, label: 'Place 3' }],
  });
  // Place 1 alone is expected: it lies in a city, while places 2 and 3 hang on their regions.
  expect(selectors.getAssociatedLocations(state)).toEqual([place(1)]);
  // The copied state is a new object with the same slices, so toBe requires the cached result; a
  // fresh tree on each call would make connected components render again.
  expect(selectors.getCountriesForSelect(state)).toBe(
    selectors.getCountriesForSelect({ ...state }),
  );
});
