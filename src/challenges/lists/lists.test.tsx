/*
 * Drives the challenge and goal screens against a test platform: a case signs a member in, plants
 * data or faults through control, draws a screen, presses what a member would press, and checks
 * both the store and the texts. Faults must be planted before the request that is to meet them.
 * The two tables at the end need no platform; they check the progress ring's text and width and
 * the steps that createChallenge takes.
 */
import { act, fireEvent, screen, waitFor, within } from '@testing-library/react-native';
import { signInMember } from '@test/member';
import { calls, control } from '@test/platform';
import { renderScreen } from '@test/render';

import type { AppNavigation } from '@/core/navigationRef';
import { ROUTES } from '@/core/routes';
import { Alert } from '@/core/alert';
import { actions, selectors } from '@/challenges/model';
import { ActionSheet, ActionSheetModal, InfoModal } from '@/ui';

import { ChallengeProgressCircle } from './ChallengeProgressCircle';
import { Challenges } from './Challenges';
import { PersonalGoals } from './PersonalGoals';
import { createChallenge } from './services';

// Time goes on as usual, and what is due after a test goes with it.
beforeEach(() => jest.useFakeTimers({ advanceTimers: true }));
afterEach(() => jest.useRealTimers());

const COUNTS = [{ activity: 'Walking', unit: 'steps' }];
/**
 * Uses the query form, which gives an empty list and does not throw, so absence can be checked;
 * press below fails unless exactly one text matches.
 */
const isShown = (text: string) => screen.queryAllByText(text).length > 0;
const press = (text: string) => fireEvent.press(screen.getByText(text));

/** A signed-in member whom colleagues have invited to challenges. */
async function createInvited(plans: object[]) {
  const { store, member } = await signInMember();
  for (const plan of plans) {
    // The plan is spread last and so wins over the defaults: isMember true with invitedBy 0 turns
    // an invitation into a challenge of the member's own.
    await control('POST', `members/${member.userId}/challenges`, {
      type: 'competition',
      counts: COUNTS,
      share: 5,
      invitedBy: 1,
      isMember: false,
      ...plan,
    });
  }
  return store;
}

/** The card of an invitation. */
const cardOf = (name: string) =>
  within(
    screen
      .getAllByTestId('touchable:id/ChallengeInvitationItem')
      .find((card) => within(card).queryByText(name))!,
  );

describe('the challenges of a programme', () => {
  const team = { entity: 'group', subentity: 'userTeam' };
  const MATES = [{ name: 'Mates', size: 3 }];

  test('all that members made comes page by page to one without a challenge, and then nothing is asked for', async () => {
    const { store } = await signInMember();
    renderScreen(Challenges, { store });
    const own = () => selectors.getChallengesCreatedByUser(store.getState());
    await waitFor(() => expect(own().length).toBe(10));
    const total = selectors.getChallengesCreatedByUserCount(store.getState())!;
    // More than two pages are needed here, and no more than 60 challenges, as five further pages
    // of ten follow the first.
    expect(total).toBeGreaterThan(20);

    calls.length = 0;
    // With 25 challenges the count goes 20, 25, 25, 25, 25: the later turns reach the end with
    // nothing left and must send no request.
    for (let page = 1; page < 6; page += 1) {
      fireEvent(screen.getByTestId('challenges:id/list'), 'endReached');
      await waitFor(() => expect(own().length).toBe(Math.min(total, (page + 1) * 10)));
    }
    const asked = calls.map(({ url }) => new URL(url).searchParams);
    // For 25 challenges this gives ceil(2.5) - 1 = 2 requests, starting at 10 and 20; the first
    // page came before calls was emptied.
    const starts = Array.from({ length: Math.ceil(total / 10) - 1 }, (_, page) => `${page + 1}0`);
    expect(asked.map((query) => query.get('start'))).toEqual(starts);
    expect(asked.every((query) => query.get('isAdminChallenge') === '0')).toBe(true);
    expect(own().every(({ adminChallengeId }) => adminChallengeId === null)).toBe(true);

    // Another screen has asked for the first page again.
    const query = {
      filter: 'user',
      maxCount: 10,
      start: 0,
      isAdminChallenge: 0,
      isEnded: 0,
    } as const;
    await act(() => store.dispatch(actions.getChallengesList(query, true)));
    expect(own().length).toBe(10);
    // The list is short again although its end had been reached before, so paging has to resume
    // from the ten now held.
    fireEvent(screen.getByTestId('challenges:id/list'), 'endReached');
    await waitFor(() => expect(own().length).toBe(20));
  });

  test('the member’s running challenges come page by page, and what is completed below them', async () => {
    const running = Array.from({ length: 11 }, (_, at) => ({ name: `Running ${at}`, start: -at }));
    // It can still be tracked for.
    const late = { name: 'Just ended', start: -15, days: 14 };
    const done = { name: 'Done', start: -20, days: 5 };
    const own = [...running, late, done].map((plan) => ({ ...plan, isMember: true, invitedBy: 0 }));
    const store = await createInvited(own);
    renderScreen(Challenges, { store, params: { myTab: 1 } });
    await waitFor(() =>
      expect(selectors.getCompletedChallengesList(store.getState())).toHaveLength(1),
    );
    await screen.findByText('Running 2');
    // The oldest start comes first: Just ended, then Running 10 down to Running 2 make ten,
    // leaving Running 1 and Running 0 for the second page. Done is in the store already but waits
    // until the list above it is complete.
    expect(['Just ended', 'Running 1', 'Done'].map(isShown)).toEqual([true, false, false]);
    // Fails the second page once, so that the list offers Retry and the same page has to be asked
    // for again.
    await control('POST', 'faults', { path: 'start=10', status: 503, times: 1 });
    fireEvent(screen.getByTestId('challenges:id/list'), 'endReached');
    fireEvent.press(await screen.findByText('Retry'));
    await screen.findByText('Done');
    expect(isShown('Running 0')).toBe(true);
  });

  test('it says that there is nothing only when the platform has said so', async () => {
    const own = { isMember: true, invitedBy: 0 };
    const done = { ...own, name: 'Done', start: -20, days: 5 };
    const store = await createInvited([{ ...own, name: 'Mine' }, done]);
    const fault = (path: string, kind: object) =>
      control('POST', 'faults', { path, times: 1, ...kind });
    await fault('filter=attending', { delay: 500, status: 500 });
    renderScreen(Challenges, { store, params: { myTab: 1 } });
    await waitFor(() => expect(selectors.getCompanyChallenges(store.getState())).not.toEqual([]));
    // The delayed request is still open: neither the empty text nor the completed challenge may
    // show yet. After the failure Done appears along with Retry.
    expect(['Nothing to show right now', 'Done'].map(isShown)).toEqual([false, false]);
    const retry = await screen.findByText('Retry');
    expect(isShown('Done')).toBe(true);
    fireEvent.press(retry);
    await screen.findByText('Mine');
    expect(isShown('Retry')).toBe(false);
  });

  test('an answered invitation goes at once, and what was joined is the member’s own', async () => {
    const store = await createInvited([
      { name: 'Alone' },
      { name: 'Unwanted' },
      { name: 'Unliked' },
      { ...team, name: 'In a team', teams: MATES },
      { ...team, name: 'In any team', teams: MATES, isTeamOpen: true },
    ]);
    const screens = { [ROUTES.actionSheet()]: ActionSheetModal };
    renderScreen(Challenges, { store, screens, routes: [ROUTES.teamEdit()] });
    await screen.findByText('Alone');

    // As if it had been declined on another phone.
    await control('POST', 'faults', { path: '/invitations', method: 'DELETE', isCut: 'answer' });
    fireEvent.press(cardOf('Unwanted').getByText('Decline'));
    await waitFor(() => expect(isShown('Unwanted')).toBe(false));
    // The fault was planted without times, so it is removed by hand before further invitations are
    // answered.
    await control('DELETE', 'faults');
    await act(() => new Promise((resolve) => setTimeout(resolve, 500)));

    await control('POST', 'faults', { path: 'memberships/challenges', status: 500, times: 1 });
    fireEvent.press(cardOf('Alone').getByText('Accept'));
    // The failed Accept leaves its card in place, which is why Alone can be answered again in the
    // loop.
    await waitFor(() => expect(store.getState().core.toasts).toHaveLength(2));
    for (const [name, answer] of [
      ['Alone', 'Accept'],
      ['In a team', 'Accept'],
      ['Unliked', 'Decline'],
    ] as const) {
      fireEvent.press(cardOf(name).getByText(answer));
      await waitFor(() => expect(isShown(name)).toBe(false));
      // The next card comes under the finger: the second tap of two is not for it.
      fireEvent.press(cardOf('In any team').getByText('Accept'));
      await act(() => new Promise((resolve) => setTimeout(resolve, 500)));
      // Had the tap counted, the open team challenge would have asked which team to join; it does
      // so below, when pressed on its own.
      expect(isShown('Join a team')).toBe(false);
    }
    press('Your challenges');
    expect(['Alone', 'In a team', 'Unliked'].map(isShown)).toEqual([true, true, false]);

    press('On & upcoming');
    press('Accept');
    await screen.findByText('Join a team');
    press('Create a team');
    await screen.findAllByText(ROUTES.teamEdit());
  });
});

describe('the goal gallery', () => {
  test('lets a member set three goals, tells them of the limit, and takes one back', async () => {
    const { store } = await signInMember();
    const showAlert = jest.fn();
    Alert.alert = showAlert;
    renderScreen(PersonalGoals, { store });
    await screen.findByText('Just keep swimming!');

    await control('POST', 'faults', {
      path: 'v1/challenges',
      method: 'POST',
      status: 500,
      times: 1,
    });
    const set = () => fireEvent.press(screen.getAllByText('Set this goal')[0]!);
    const count = () => selectors.getUncompletedPersonalGoalsCount(store.getState());
    const isIdle = () =>
      waitFor(() => expect(selectors.isSettingPersonalGoals(store.getState())).toBe(false));
    set();
    await isIdle();
    expect([count(), isShown('Goal set')]).toEqual([0, false]);
    for (const number of [1, 2, 3]) {
      set();
      await waitFor(() => expect(count()).toBe(number));
      // The card may follow the store later, so its Undo is awaited apart from the count.
      await waitFor(() => expect(screen.getAllByText('Undo').length).toBe(number));
    }
    screen.getByText('You have the maximum number of goals set.');
    expect(showAlert).not.toHaveBeenCalled();
    // A press on a button that is off is still answered; reaching the limit by itself raised no
    // alert.
    fireEvent.press(screen.getByTestId('goalItem:id/off/Get stronger'));
    expect(showAlert).toHaveBeenCalledTimes(1);

    fireEvent.press(screen.getAllByText('Undo')[0]!);
    await waitFor(() => expect(count()).toBe(2));
    await waitFor(() => expect(screen.getAllByText('Undo').length).toBe(2));
  });

  test('shows the goals that the start did not bring, and deletes one after a question', async () => {
    const { store, member } = await signInMember();
    const plan = { name: 'Walk more', isSolo: true, counts: COUNTS };
    // Made after sign-in, so the store does not hold it until the screen asks for it.
    await control('POST', `members/${member.userId}/challenges`, plan);
    const screens = { [ROUTES.infoModal()]: InfoModal };
    renderScreen(PersonalGoals, { store, screens, routes: [ROUTES.challengeDetails()] });
    fireEvent.press(await screen.findByTestId('trashBtn:id/Walk more'));
    await screen.findByText('Are you sure you want to delete this goal?');
    press('I understand this cannot be undone');
    // It was deleted on another phone.
    await control('POST', 'faults', { path: 'v1/challenges/', method: 'DELETE', status: 404 });
    // A 404 means that the goal is gone already, so the card must vanish as after a success.
    press('Delete goal');
    await waitFor(() => expect(isShown('Walk more')).toBe(false));
  });
});

// Columns are the fill, further props, the expected text and the expected width. The text is
// neither rounded nor capped: 33.3333 and 130 stay as they are. A small ring is 84 wide in en-CA
// but 116 in fr-CA.
test.each([
  [33.3333, { language: 'en-CA' }, '33.3333%', 112],
  [130, { language: 'en-CA', type: 'small' }, '130%', 84],
  [5, { language: 'fr-CA', type: 'small' }, '5%', 116],
  [5, { isUpdating: true }, 'Updating...', 116],
] as const)('a ring of %s percent with %j', (fill, props, text, size) => {
  renderScreen(() => <ChallengeProgressCircle fill={fill} {...props} />);
  screen.getByText(text);
  expect(screen.getByRole('progressbar')).toHaveStyle({ width: size });
});

// Columns are the extended role, the number of options, the index of the one chosen, the step it
// leads to and fields the new challenge must have. The 57 given to createChallenge has to come
// back as the challengee of the first row.
test.each([
  [false, 2, 0, 'type', { solo: 0, public: 0, entity: 'user', challengees: [{ id: 57 }] }],
  [false, 2, 1, 'teamSize', { subentity: 'userTeam', challengees: [] }],
  [true, 4, 1, 'teamSize', { entity: 'group', subentity: 'companyTeam' }],
])('a new challenge (extended role: %s) of %i kinds', (isExtended, kinds, at, step, fields) => {
  const open = jest.spyOn(ActionSheet, 'open').mockImplementation(() => {});
  // Leftovers of a challenge given up earlier; calling updateNewChallenge with no argument empties
  // them, and the last check wants name gone.
  let built: Record<string, unknown> = { name: 'Given up' };
  const steps: unknown[] = [];
  const opened = jest.fn();
  const actions = {
    updateNewChallenge: (next?: object) => {
      built = next ? { ...built, ...next } : {};
    },
    updateCreateChallengeStep: (...args: unknown[]) => steps.push(args),
  };
  // Copies the challenge at the moment of navigation, so fields written only after push would be
  // missing in the checks.
  const push = (_route: string, params: unknown) => opened(params, { ...built });
  createChallenge({ dismissModal: true }, isExtended, 57, actions, {
    push,
  } as unknown as AppNavigation);
  // Read before mockRestore, which also clears the recorded calls.
  const [options, , title] = open.mock.calls[0]!;
  open.mockRestore();
  expect([options.length, title]).toEqual([kinds, isExtended ? 'Company' : null]);
  options[at]!.onPress!();
  expect(steps).toEqual([[step, true]]);
  const [params, seen] = opened.mock.calls[0] as [object, object];
  expect(params).toEqual({ step, dismissModal: true });
  expect(seen).toMatchObject(fields);
  expect(seen).not.toHaveProperty('name');
});
