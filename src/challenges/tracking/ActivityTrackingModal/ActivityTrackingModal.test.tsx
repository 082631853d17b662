/*
 * Runs the tracking modal through the two things that decide what it sends: the quantity the
 * member types and the quantity a daily goal puts in the field at the start. The first group hands
 * the modal a callback, so an accepted entry is read from the mock and nothing is sent. The daily
 * goal cases sign a member in, create a challenge on the test platform and load it into the store
 * before the modal is drawn.
 */
import { act, fireEvent, screen, waitFor } from '@testing-library/react-native';

import type { RouteParams, ScreenProps } from '@/core/navigationRef';
import { ROUTES } from '@/core/routes';
import { actions, services } from '@/challenges/model';
import { control } from '@test/platform';
import { signInMember } from '@test/member';
import { renderScreen } from '@test/render';

import { ActivityTrackingModal, type ActivityTrackingModalProps } from '.';

/** The app hands a screen its route's parameters as properties. */
const Modal = ({ navigation, route }: ScreenProps) => (
  <ActivityTrackingModal
    {...{ navigation, route }}
    {...(route.params as unknown as ActivityTrackingModalProps)}
  />
);

const today = services.helper.today();
/**
 * It has no quantity, so the field starts empty unless a case adds one. At 10 points a unit, 119
 * comes to 1190 points and passes, while 120 comes to 1200 and asks for a confirmation.
 */
const unit = {
  activityId: 1,
  activityUnitId: 2,
  activityName: 'Rowing',
  unitName: 'km',
  unitPoints: 10,
  date: today,
};

/**
 * Both routes are ones the modal opens by itself. The over-tracking case finds its screen by the
 * route's name, shown as text.
 */
const open = (params: RouteParams) =>
  renderScreen(Modal, {
    params,
    routes: [ROUTES.overTrackingModal(), ROUTES.congratsFirstTrackChallenge()],
  });
const getField = () => screen.getByTestId('activityTracking:id/quantity');
const getButton = () => screen.getByTestId('activityTracking:id/track');

describe('a typed quantity', () => {
  beforeEach(() => jest.useFakeTimers());
  // The confirmation opens from a timer, so what is still pending runs here, before the real clock
  // returns, and can not spill into the next case.
  afterEach(() => {
    act(() => jest.runAllTimers());
    jest.useRealTimers();
  });

  // The last column has three readings: the route's name means a confirmation opens, a leading
  // digit means the quantity handed to the callback, and other text is the message of the toast.
  test.each([
    ['a comma is a point', {}, '1,5', '1.5'],
    ['less than one', {}, '0.5', 'The minimum required quantity is 1'],
    ['nothing', {}, '0', 'Enter an amount before you track.'],
    ['no change', { quantity: '5' }, '5', 'Change the amount before you track.'],
    ['almost too much', {}, '119', '119'],
    ['too much', {}, '120', ROUTES.overTrackingModal()],
  ])('%s', async (_what, entry, typed, outcome) => {
    const callback = jest.fn();
    const { store } = open({ activity: { ...unit, ...entry }, callback });
    fireEvent.changeText(getField(), typed);
    fireEvent.press(getButton());
    // The second press comes at once, to prove that one entry is handed over once.
    fireEvent.press(getButton());
    if (outcome === ROUTES.overTrackingModal()) {
      // Each press schedules its own push, so more than one match is accepted.
      await screen.findAllByText(outcome);
      expect(callback).not.toHaveBeenCalled();
    } else if (/^\d/.test(outcome)) {
      expect(callback).toHaveBeenCalledTimes(1);
      expect(callback).toHaveBeenCalledWith({ ...unit, quantity: outcome });
    } else {
      expect(store.getState().core.toasts[0]?.message).toBe(outcome);
      expect(callback).not.toHaveBeenCalled();
    }
  });

  test('what is no number can not be sent', () => {
    open({ activity: unit, callback: jest.fn() });
    // Here the empty field disables the button; after '12a' the error does.
    expect(getButton()).toBeDisabled();
    fireEvent.changeText(getField(), '12a');
    expect(screen.getByText('Please enter a number')).toBeTruthy();
    expect(getButton()).toBeDisabled();
  });
});

// With 4 of 10 tracked the field offers 6; with 12 of 10 nothing is left and it stays empty. A
// target of 1 is met by one unit, so the field is not drawn.
test.each([
  ['what is left of the day', 10, 4, '6'],
  ['nothing once the day is done', 10, 12, ''],
  ['no field where one unit is all', 1, 0, null],
])('a daily goal opens with %s', async (_what, target, trackedQuantity, expected) => {
  const { store, member } = await signInMember();
  const { challengeId } = await control<{ challengeId: number }>(
    'POST',
    `members/${member.userId}/challenges`,
    {
      name: 'Row',
      isSolo: true,
      type: 'goal',
      frequency: 'daily',
      counts: [{ activity: 'Rowing', unit: 'km', quantity: target }],
    },
  );
  // The modal works out its first quantity once, on its first render, so the challenge has to be
  // in the store by then.
  await act(() => store.dispatch(actions.getChallenge(challengeId)) as Promise<unknown>);
  renderScreen(Modal, {
    store,
    params: { activity: unit, challengeId, progress: { trackedQuantity }, callback: jest.fn() },
  });
  // A missing field proves something only once the modal is drawn, so the button is awaited first.
  await waitFor(() => expect(getButton()).toBeTruthy());
  if (expected === null) expect(screen.queryByTestId('activityTracking:id/quantity')).toBeNull();
  else expect(getField().props.value).toBe(expected);
});
