/*
 * Mounts the privacy notice over a real store and checks what it shows, what it hides and what it
 * remembers when put away. Each test fills the store by dispatching the same kind of success
 * actions that the reducers handle, then draws one notice for each props object. The record of
 * notices that were put away is global and outlives a store, so it is emptied before each test.
 */
import { act, fireEvent, screen } from '@testing-library/react-native';

import { createStore, type AppStore } from '@/app/store';
import { actions as core } from '@/core';
import type { ScreenProps } from '@/core/navigationRef';
import { ROUTES } from '@/core/routes';
import { global } from '@/core/sessionRecord';
import { renderScreen } from '@test/render';

import { GET_CURRENT_USER_PRIVACY_SETTINGS } from '../actionTypes';
import { PRIVACY_SLUGS } from '../constants';

import { PrivacySection } from './PrivacySection';

const { MAIN_LEADERBOARD, CHALLENGE_TEAMS, EVENTS } = PRIVACY_SLUGS;

/** A member who is hidden in some areas; the platform knows no others but the visible ones. */
function createMember({ hidden = [] as string[], visible = [] as string[], isEnhanced = true }) {
  // Ids are positions in the joined list, hidden areas first: with hidden [A] and visible [B], A
  // gets id 0 and disabled true, B gets id 1 and disabled false. Tests that name an id rely on
  // this order.
  const store = createStore();
  const slugs = [...hidden, ...visible];
  const items = Object.fromEntries(
    slugs.map((slug, id) => [id, { privacyTypeId: id, slug, disabled: hidden.includes(slug) }]),
  );
  store.dispatch({
    type: GET_CURRENT_USER_PRIVACY_SETTINGS.SUCCESS,
    payload: { items, ids: slugs.map((_, id) => id) },
  });
  const enhancedPrivacyInformationEnabled = isEnhanced ? 1 : 0;
  store.dispatch(core.retrieveCurrentUserInfoSuccess({ enhancedPrivacyInformationEnabled }));
  return store;
}

/**
 * The notice is spread last, so a slug in it replaces the leaderboard default; an empty object
 * draws the plain leaderboard notice.
 */
const draw = (store: AppStore, ...notices: object[]) =>
  renderScreen(
    ({ navigation }: ScreenProps) =>
      notices.map((notice, index) => (
        <PrivacySection key={index} slug={MAIN_LEADERBOARD} navigation={navigation} {...notice} />
      )),
    { store, routes: [ROUTES.privacySettings()] },
  );

beforeEach(() => {
  global.isHiddenPrivacyInformationText = [];
});

const ON = /^You are displayed on the overall leaderboards/;
const OFF = /^Your privacy settings currently hide you when others view the overall/;

// A row whose text is undefined expects no notice at all, judged by the missing settings link;
// otherwise getByText itself fails the test when the text isn't there.
test.each([
  ['an unknown area', {}, { isDisclaimerOnly: true }, undefined],
  ['a visible member', { visible: [MAIN_LEADERBOARD] }, {}, ON],
  ['without notices', { visible: [MAIN_LEADERBOARD], isEnhanced: false }, {}, undefined],
  ['a hidden one without notices', { hidden: [MAIN_LEADERBOARD], isEnhanced: false }, {}, OFF],
  [
    'a panel without notices',
    { hidden: [MAIN_LEADERBOARD], isEnhanced: false },
    { isDisclaimerOnly: true },
    undefined,
  ],
  [
    'a hidden one in teams',
    { hidden: [CHALLENGE_TEAMS] },
    { slug: CHALLENGE_TEAMS, isDisclaimerOnly: true },
    /^Your picture, name, and profile will always be visible/,
  ],
])('%s', (_name, member, notice, text) => {
  draw(createMember(member), notice);
  if (text) screen.getByText(text);
  else expect(screen.queryByText('Manage privacy settings')).toBeNull();
});

test('a notice that is put away stays away, the others stay, and each leads to the settings', () => {
  const store = createMember({ visible: [MAIN_LEADERBOARD, EVENTS] });
  draw(store, {}, { slug: EVENTS, modalLightDesign: true });
  // Notices are drawn in the order of their props, so the first Close button belongs to the
  // leaderboard.
  fireEvent.press(screen.getAllByRole('button', { name: 'Close' })[0]!);
  expect(screen.queryByText(ON)).toBeNull();
  expect(global.isHiddenPrivacyInformationText).toEqual([{ slug: MAIN_LEADERBOARD }]);

  // Whoever hides meanwhile sees the other form at once.
  act(() => {
    // Id 0 is the leaderboard, as it comes first in the visible list; value true hides the member
    // there.
    store.dispatch({
      type: 'SETTINGS/SET_CURRENT_USER_PRIVACY_SETTINGS_SUCCESS',
      payload: { privacyTypeId: 0, value: true },
    });
  });
  screen.getByText(OFF);
  fireEvent.press(screen.getAllByRole('link')[1]!);
  screen.getAllByText(ROUTES.privacySettings());
});
