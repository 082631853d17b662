/*
 * Runs the profile editors as whole screens against a platform that the tests control. A member
 * signs in, an editor opens over another screen, fields are typed in and buttons pressed, and then
 * the requests recorded in `calls` and the newest toast in the store are checked. Faults posted
 * through `control` make chosen requests fail, wait or answer with another body, and they are
 * removed after each test. Answers come asynchronously, so a test waits with `isIdle`, `isClosed`
 * or for a toast before it reads what a load or a save has led to.
 */
import { act, fireEvent, screen, waitFor } from '@testing-library/react-native';
import type { ComponentType } from 'react';

import type { AppStore } from '@/app/store';
import { Alert } from '@/core/alert';
import { navigationRef } from '@/core/navigationRef';
import { ROUTES } from '@/core/routes';
import { getToasts } from '@/core/selectors';
import { AlertComponent, InfoModal, SelectModal } from '@/ui';
import { signInMember } from '@test/member';
import { calls, control } from '@test/platform';
import { renderScreen } from '@test/render';

import { getUserBiometrics, getUserSettings } from '../actions';

import { AccountSettings } from './AccountSettings';
import { BiometricsEditor } from './BiometricsEditor';
import { LocationProfileEditor } from './LocationProfileEditor';
import { NameEditor } from './NameEditor';
import { PersonalEditor } from './PersonalEditor';

/** Opens an editor over another screen, so that it can close. */
async function open(Editor: ComponentType<never>, store: AppStore): Promise<void> {
  // The alert component is the screen underneath, so questions can still be drawn there while an
  // editor is open. The pickers and the info dialog are routes of their own and have to be
  // registered for the editors to reach them.
  renderScreen(AlertComponent, {
    store,
    screens: {
      editor: Editor,
      [ROUTES.selectModal()]: SelectModal,
      [ROUTES.infoModal()]: InfoModal,
    },
  });
  // Navigating from outside a press changes React state, so it has to run inside `act`.
  act(() => navigationRef.navigate('editor'));
  await isIdle();
}

/**
 * Progress bars hidden from accessibility count too; without `hidden` the wait could end while one
 * of them is still turning.
 */
const isIdle = () =>
  waitFor(() => expect(screen.queryAllByRole('progressbar', { hidden: true })).toEqual([]));
const type = (field: string, text: string) =>
  fireEvent.changeText(screen.getByTestId(`profile:id/${field}`), text);
/**
 * Reads what the input shows, which may differ from the stored value in unit, rounding or unsaved
 * typing.
 */
const valueOf = (field: string) => screen.getByTestId(`profile:id/${field}`).props.value as string;
/**
 * A string name has to match in full, so 'Delete' doesn't find 'Delete my account'.
 */
const press = (name: string) => fireEvent.press(screen.getByRole('button', { name }));
const isClosed = () => waitFor(() => expect(navigationRef.getCurrentRoute()!.name).toBe('screen'));
/**
 * Bodies come in the order of sending, refused requests included. Because the end of the URL is
 * compared, '/users' leaves out 'users/locations' and 'users/biometrics'.
 */
const puts = (path: string) =>
  calls.filter(({ method, url }) => method === 'PUT' && url.endsWith(path)).map(({ body }) => body);
const newestToast = (store: AppStore) => getToasts(store.getState())[0];

// Whoever asks calls `Alert.alert?.`, so a handler left over from one test would otherwise be
// called in the next.
beforeEach(() => {
  delete Alert.alert;
});
afterEach(() => control('DELETE', 'faults'));

test('a refused save keeps the editor and what was typed; one press sends one request', async () => {
  const { store } = await signInMember({ firstName: 'Ada', lastName: 'Reyes' });
  await open(NameEditor as never, store);
  type('lastName', '');
  press('Save');
  screen.getByText('You need to specify a value');
  expect(puts('/users')).toEqual([]);

  type('lastName', 'Stone');
  // `times: 1` uses the fault up on the first PUT, so the same form goes through when it is sent
  // again.
  await control('POST', 'faults', { path: '/users', method: 'PUT', status: 503, times: 1 });
  press('Save');
  press('Save');
  // Until the answer has come, the editor stays for what was typed.
  press('Back');
  await waitFor(() => expect(newestToast(store)).toMatchObject({ title: 'Error encountered' }));
  await isIdle();
  // Two presses gave one body, and it holds only the name that was changed.
  expect(puts('/users')).toEqual([{ lastName: 'Stone' }]);
  expect(valueOf('lastName')).toBe('Stone');

  // What isn't saved still counts as a change.
  press('Back');
  // This button runs the `onSave` handed to `showAlert`, which sends the kept text without
  // retyping.
  fireEvent.press(await screen.findByText('Save and continue'));
  // On its way it is none.
  press('Back');
  await isClosed();
  await waitFor(() => expect(newestToast(store)).toMatchObject({ type: 'success' }));
  // The two are the refused request and the repeated one.
  expect(puts('/users')).toHaveLength(2);
  expect(screen.queryByText('Save and continue')).toBeNull();
});

test('heights and weights are typed, switched and sent in their units', async () => {
  const { store } = await signInMember();
  // Holding the answer back lets the first press on Save come before any data.
  await control('POST', 'faults', { path: 'settings/personal', method: 'GET', delay: 100 });
  renderScreen(PersonalEditor, { store });
  // Nothing is held yet that a save could send.
  press('Save');
  await waitFor(() => expect(valueOf('heightFeet')).toBe('5'));
  await isIdle();
  expect(puts('settings/personal')).toEqual([]);
  expect([valueOf('heightInches'), valueOf('weightLbs')]).toEqual(['10', '150']);

  // The argument names the unit being left: pressing the one shown switches to the other. Where
  // the text occurs more than once, the last is taken.
  const unitOf = (name: string) => fireEvent.press(screen.getAllByText(name).at(-1)!);
  unitOf('in');
  // 5 ft 10 in are 70 inches, and 177.66 / 70 gives about 2.538 cm to the inch.
  expect(valueOf('heightInches')).toBe('177.66');
  unitOf('cm');
  expect([valueOf('heightFeet'), valueOf('heightInches')]).toEqual(['5', '10']);
  unitOf('lbs');
  // 150 / 2.2 is 68.18 when rounded, and 68.18 * 2.2 rounds back to 150 below.
  expect(valueOf('weightLbs')).toBe('68.18');
  unitOf('kg');
  expect(valueOf('weightLbs')).toBe('150');
  unitOf('lbs');

  // A decimal comma may stand at the end while typing goes on; a letter is refused and the text
  // before it stays.
  type('weightLbs', '68,');
  type('weightLbs', '68,x');
  expect(valueOf('weightLbs')).toBe('68,');
  type('heightInches', '');
  // A load that another screen began replaces nothing that was typed.
  await act(async () => void (await store.dispatch(getUserSettings())));
  expect([valueOf('weightLbs'), valueOf('heightInches')]).toEqual(['68,', '']);

  press('Save');
  await waitFor(() => expect(newestToast(store)).toMatchObject({ type: 'success' }));
  // The cleared inches count as 0, so 5 * 12 + 0 gives 60. '68,' is read as 68 kg and sent in
  // pounds, while the preferred units tell what was last switched to.
  expect(puts('settings/personal')).toEqual([
    {
      gender: null,
      dateOfBirth: '1986-05-01',
      heightInches: 60,
      weightLbs: 68 * 2.2,
      userPreferredHeightUnit: 'in',
      userPreferredWeightUnit: 'kg',
      waistInches: null,
    },
  ]);
});

test('biometrics are shown in the usual unit and sent in that of the platform', async () => {
  const { store } = await signInMember();
  await open(BiometricsEditor as never, store);
  // Kept as 95 mg/dL.
  expect(valueOf('bloodGlucose')).toBe('5.27');
  expect(valueOf('percentageBodyFat')).toBe('');
  press('Save');
  screen.getByText(/^You need to specify a value/);

  // 121 is refused and 62 accepted, so the check looks at the range and not just at whether a
  // number is there.
  type('restingHeartRate', '121');
  press('Save');
  screen.getByText(/^Please provide a valid Resting heart rate/);
  type('restingHeartRate', '62');
  type('bloodCholesterol', '5,1');
  // A lone point is no number, so the field keeps '5,1'.
  type('bloodCholesterol', '.');
  expect(valueOf('bloodCholesterol')).toBe('5,1');
  // A fresh load in the middle of editing must not replace the typed values that the save then
  // sends.
  await act(async () => void (await store.dispatch(getUserBiometrics())));
  press('Save');
  await isClosed();
  // The comma becomes a point. Glucose was never touched and goes out as '95' again, not as
  // something computed from the rounded 5.27. Body fat was shown empty and is sent as '0', the hip
  // measure as an empty string.
  expect(puts('biometrics')).toEqual([
    expect.objectContaining({
      bloodCholesterol: '5.1',
      bloodGlucose: '95',
      hipCircumferenceInches: '',
      percentageBodyFat: '0',
      restingHeartRate: '62',
    }),
  ]);
});

test('formulas that nobody can read leave their units out', async () => {
  const { store } = await signInMember();
  // 'x(' never closes its bracket, so mmol/L can't be converted to and the value stays at 95 in
  // the default unit.
  const units = [
    { slug: 'mg/dL', name: 'mg/dL' },
    { slug: 'mmol/L', name: 'mmol/L', conversionFromDefault: 'x(', conversionToDefault: '$x' },
  ];
  const bloodGlucose = { value: 95, defaultUnit: 'mg/dL', preferredUnit: null };
  const body = { items: { bloodGlucose: { ...bloodGlucose, supportedUnits: units } } };
  await control('POST', 'faults', { path: 'users/biometrics', method: 'GET', body });
  await open(BiometricsEditor as never, store);
  expect(valueOf('bloodGlucose')).toBe('95');
  screen.getByText('mg/dL');
});

test('the account closes once language, place and names are all saved', async () => {
  const { store } = await signInMember({ locationIds: [101], departmentId: 101 });
  await open(AccountSettings as never, store);
  // The place that is there already is no change.
  press('Back');
  await isClosed();
  act(() => navigationRef.navigate('editor'));
  await isIdle();

  type('firstName', 'Ada');
  press('Language');
  fireEvent.press(await screen.findByRole('radio', { name: 'Français (Canada)' }));
  await waitFor(() => expect(screen.queryAllByRole('radio')).toEqual([]));
  // Kept so that the same name can be typed again later, which makes it no change.
  const lastName = valueOf('lastName');
  type('lastName', '');
  // Found by its test ID, because the button's label depends on the language just chosen.
  fireEvent.press(screen.getByTestId('account:id/save'));
  await screen.findByText('Indiquez une valeur');
  const message = 'Corrigez les erreurs avant d’enregistrer vos modifications';
  await waitFor(() => expect(newestToast(store)).toMatchObject({ message }));
  await isIdle();

  type('lastName', lastName);
  // Only the request for the place fails, so the save succeeds in part and the editor has to stay
  // open.
  await control('POST', 'faults', {
    path: 'users/locations',
    method: 'PUT',
    status: 500,
    times: 1,
  });
  fireEvent.press(screen.getByTestId('account:id/save'));
  // The earlier toast is still the newest until the answer arrives, so its message has to go
  // before the type is checked.
  await waitFor(() => expect(newestToast(store)).not.toMatchObject({ message }));
  expect(newestToast(store)).toMatchObject({ type: 'danger' });
  await isIdle();
  expect(valueOf('firstName')).toBe('Ada');
  screen.getByText('Supprimer le compte');

  fireEvent.press(screen.getByTestId('account:id/save'));
  await isClosed();
  // Other bodies may have gone to the same path. The one with the names lacks `lastName`, which
  // was emptied and then restored.
  expect(puts('/users')).toContainEqual({ firstName: 'Ada' });
});

test('who has a fixed place saves a name; who has no address deletes with an empty field', async () => {
  const nurse = await signInMember({ companyId: 6, locationIds: [601], departmentId: 601 });
  await open(AccountSettings as never, nurse.store);
  expect(screen.getByTestId('profile:id/lastName').props.editable).toBe(false);
  screen.getByText('This information is set automatically and can’t be changed');
  const department = screen.getByRole('button', { name: 'Department / division' });
  expect(department.props.accessibilityState).toMatchObject({ disabled: true });
  expect(department.props.accessibilityValue).toMatchObject({ text: 'People & Culture' });
  type('firstName', 'Nora');
  fireEvent.press(screen.getByTestId('account:id/save'));
  await isClosed();
  expect(puts('/users')).toEqual([{ firstName: 'Nora' }]);
  // The first member's screen has to go, or the queries below could find its fields as well.
  screen.unmount();

  const driver = await signInMember({ companyId: 5, hasNoEmail: true });
  await open(AccountSettings as never, driver.store);
  press('Delete my account');
  // A member without an address can't confirm with a made-up one; the second attempt leaves the
  // field empty and is sent.
  fireEvent.changeText(screen.getByTestId('account:id/deletionEmail'), 'somebody@else.example');
  press('Delete');
  await screen.findByText('Please enter a valid email address');
  fireEvent.press(screen.getByText('OK'));
  press('Delete my account');
  press('Delete');
  await waitFor(() => expect(calls.some(({ method }) => method === 'DELETE')).toBe(true));
});

test('the location editor wants a department and saves where the member works', async () => {
  const { store } = await signInMember({ locationIds: [101], departmentId: 101 });
  await open(LocationProfileEditor as never, store);
  // Picks one option by its label, then waits until the picker has gone and loading has ended, so
  // that the next press meets the editor again.
  const choose = async (field: string, option: string) => {
    press(field);
    fireEvent.press(await screen.findByRole('radio', { name: option }));
    await waitFor(() => expect(screen.queryAllByRole('radio')).toEqual([]));
    await isIdle();
  };
  // Moving to another location drops the department chosen before, which is why the save asks for
  // one.
  await choose('Location', 'Harbourfront Studio');
  press('Save');
  screen.getByText('You need to specify your department / division');
  // The department can be opened only once the button is no longer disabled.
  await waitFor(() =>
    expect(
      screen.getByRole('button', { name: 'Department / division' }).props.accessibilityState,
    ).toMatchObject({ disabled: false }),
  );
  await choose('Department / division', 'Finance');
  press('Save');
  await isClosed();
  expect(puts('/users')).toEqual([expect.objectContaining({ location_id: 102 })]);
});
