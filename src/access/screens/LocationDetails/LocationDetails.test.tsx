/*
 * Drives the location picker as a member would, by pressing fields and rows, and checks what it
 * reports and shows. The three tests sign in a member who works at location 101 and render Owner
 * together with the select modal that the fields open. Owner hands the shared onChange mock to the
 * picker, so the last call on it is the selection as a surrounding form would get it. Faults
 * posted to the test platform make requests fail, come back empty or come late.
 */
import { act, fireEvent, screen, waitFor } from '@testing-library/react-native';

import type { ScreenProps } from '@/core/navigationRef';
import { ROUTES } from '@/core/routes';
import { SelectModal } from '@/ui';
import { signInMember } from '@test/member';
import { control } from '@test/platform';
import { renderScreen } from '@test/render';

import { LocationDetails } from '.';

const onChange = jest.fn();
const Owner = ({ navigation }: ScreenProps) => (
  <LocationDetails navigation={navigation} changeLocationCallback={onChange} />
);

const valueOf = (field: string) =>
  screen.getByRole('button', { name: field }).props.accessibilityValue.text as string;

/**
 * The rows come up in the select modal after the press, so this waits for them before a caller
 * looks for one.
 */
async function open(field: string): Promise<void> {
  fireEvent.press(screen.getByRole('button', { name: field }));
  await screen.findAllByRole('radio');
}

/**
 * Waits until no row is left, so that a following choose or open does not find the rows of the
 * modal that is still closing.
 */
async function choose(field: string, option: string): Promise<void> {
  await open(field);
  fireEvent.press(screen.getByRole('radio', { name: option }));
  await waitFor(() => expect(screen.queryAllByRole('radio')).toEqual([]));
}

afterEach(() => control('DELETE', 'faults'));

test('the picker begins where the member works, and a choice empties the levels below', async () => {
  const { store } = await signInMember({ locationIds: [101], departmentId: 101 });
  renderScreen(Owner, { store, screens: { [ROUTES.selectModal()]: SelectModal } });
  await waitFor(() => expect(onChange).toHaveBeenCalledTimes(1));
  expect(onChange).toHaveBeenLastCalledWith(
    expect.objectContaining({
      country: expect.objectContaining({ id: 'Canada' }),
      location: expect.objectContaining({ location_id: 101, location_name: 'Front Street' }),
      department: expect.objectContaining({ department_id: 101 }),
      isCorporateLocation: true,
    }),
  );

  await choose('Region', 'Québec');
  // Jest's comparison passes over properties that are undefined, so this also holds for a report
  // that has city, location and department as undefined keys. A leftover place in one of them
  // would fail it.
  expect(onChange).toHaveBeenLastCalledWith({
    country: expect.objectContaining({ id: 'Canada' }),
    region: expect.objectContaining({ id: 'Québec' }),
    isCorporateLocation: true,
  });
  expect(['Region', 'City', 'Location', 'Department / division'].map(valueOf)).toEqual([
    'Québec',
    '',
    '',
    '',
  ]);
});

test('a place without departments is enough; one whose departments failed to come asks again', async () => {
  const { store } = await signInMember({ locationIds: [101], departmentId: 101 });
  // The 503 is for one request only. The retry then meets the next fault, an empty list, which
  // stays until the faults are deleted further down.
  await control('POST', 'faults', { path: '/departments', status: 503, times: 1 });
  await control('POST', 'faults', { path: '/departments', status: 200, body: [] });
  onChange.mockClear();
  renderScreen(Owner, { store, screens: { [ROUTES.selectModal()]: SelectModal } });
  const retry = await screen.findByTestId('loadingFailed:id/retry');
  // Departments that failed to come do not count as none: the selection still asks for one.
  expect(onChange).toHaveBeenLastCalledWith(expect.objectContaining({ isCorporateLocation: true }));
  fireEvent.press(retry);
  const isEnough = (location_id: number) =>
    waitFor(() =>
      expect(onChange).toHaveBeenLastCalledWith(
        expect.objectContaining({
          location: expect.objectContaining({ location_id }),
          isCorporateLocation: false,
        }),
      ),
    );
  await isEnough(101);
  expect(screen.queryByRole('button', { name: 'Department / division' })).toBeNull();

  await choose('Location', 'Harbourfront Studio');
  await isEnough(102);
  await control('DELETE', 'faults');
  await choose('Location', 'Front Street');
  await screen.findByRole('button', { name: 'Department / division' });
  expect(onChange).toHaveBeenLastCalledWith(expect.objectContaining({ isCorporateLocation: true }));
});

test('departments that come after another choice of location are not offered', async () => {
  const { store } = await signInMember({ locationIds: [101], departmentId: 101 });
  renderScreen(Owner, { store, screens: { [ROUTES.selectModal()]: SelectModal } });
  await waitFor(() => expect(valueOf('Location')).toBe('Front Street'));
  // The answer for 102 is held back 300 ms, long enough for the member to go back to Front Street
  // first.
  await control('POST', 'faults', { path: 'location_id=102', delay: 300 });
  await choose('Location', 'Harbourfront Studio');
  await choose('Location', 'Front Street');
  // Outlasts the delay of 300 ms, so the late answer has had its time to arrive before the rows
  // are read.
  await act(() => new Promise((resolve) => setTimeout(resolve, 400)));
  await open('Department / division');
  const names = screen.getAllByRole('radio').map((row) => row.props.accessibilityLabel as string);
  expect(names).toEqual(['People & Culture', 'Finance', 'Operations', 'Research']);
});
