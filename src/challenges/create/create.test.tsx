import { act, fireEvent, screen, waitFor } from '@testing-library/react-native';
import { readdirSync } from 'node:fs';

import type { AppStore } from '@/app/store';
import { Alert } from '@/core/alert';
import { goBack, navigationRef, type ScreenProps } from '@/core/navigationRef';
import { ROUTES } from '@/core/routes';
import { entityNameValidation, isEmoji } from '@/core/utils/validation';
import { i18n, loadTexts } from '@/i18n';
import {
  actions,
  constants,
  selectors,
  type ActivityUnit,
  type CreateChallengeStep,
  type NewChallenge,
} from '@/challenges/model';
import { ActivityTrackingModal } from '@/challenges/tracking/ActivityTrackingModal';
import { Button, InfoModal } from '@/ui';
import { signInMember } from '@test/member';
import { calls, control } from '@test/platform';
import { renderScreen } from '@test/render';

import { getMinimumQuantity, isTooMuch } from './Activities/chosen';
import { CreateChallenge } from './CreateChallenge';
import { EditChallengeImage } from './EditChallengeImage';
import { getDefaultInstruction, getDefaultName, type Gathered } from './Finalize/review';

const { CREATE_CHALLENGE_DEFAULT_PROPS: DEFAULTS } = constants;

/** The stack that is opened for a step, without its own bar. */
const Flow = ({ params, ...rest }: ScreenProps & { params: object }) => (
  <CreateChallenge {...rest} {...params} />
);

/** Opens the wizard at a step, over a screen with a button. */
async function open(store: AppStore, step: CreateChallengeStep, built: NewChallenge = {}) {
  store.dispatch(actions.updateNewChallenge(built));
  const Opener = ({ navigation }: ScreenProps) => (
    <Button label="Begin" onPress={() => navigation.push(ROUTES.createChallenge(), { step })} />
  );
  const screens = {
    [ROUTES.createChallenge()]: CreateChallenge,
    [ROUTES.createFlow()]: Flow,
    [ROUTES.infoModal()]: InfoModal,
    [ROUTES.activityTrackingModal()]: ActivityTrackingModal,
  };
  const routes = [ROUTES.challengeDetails(), ROUTES.teamCreate(), ROUTES.inviteToChallenge()];
  renderScreen(Opener, { store, screens, routes });
  await press('Begin');
}

// What a screen shows once its module has loaded comes a moment later.
const press = async (text: string) => {
  const [found] = (await screen.findAllByText(text)).slice(-1);
  await act(async () => fireEvent.press(found!));
};
const built = (store: AppStore) => selectors.getNewChallenge(store.getState());

test.each([
  ['a goal that was given up', { ...DEFAULTS.personalGoal(), name: 'Old' }],
  ['a team challenge begun meanwhile', { ...DEFAULTS.teamSize(), minTeamMembers: '3' }],
])('a personal goal takes nothing of %s', async (_name, others) => {
  const { store } = await signInMember();
  await open(store, 'personalGoal');
  await screen.findByText('Create my own');
  store.dispatch(actions.updateNewChallenge(others));
  await press('Create my own');
  await screen.findByText('How frequently will you meet your goal?');
  expect(built(store)).toEqual(DEFAULTS.personalGoal());
});

test('a team has from two to ten people, and no fewer at most than at least', async () => {
  const { store } = await signInMember();
  await open(store, 'teamSize');
  const enter = async (least: string, most: string) => {
    fireEvent.changeText(await screen.findByTestId('teamSize:id/min'), least);
    fireEvent.changeText(screen.getByTestId('teamSize:id/max'), most);
    await press('Next');
  };
  for (const [least, most] of [
    ['6', '5'],
    ['1', '4'],
    ['2', '11'],
    ['2', ''],
  ] as const) {
    await enter(least, most);
    await screen.findByText('Min and max');
    await press('OK');
  }
  expect(built(store)).toEqual({});
  await enter('5', '5');
  await screen.findByText('Choose a challenge type');
  expect(built(store)).toEqual({ minTeamMembers: '5', maxTeamMembers: '5' });
});

test('a competition has up to five activities, and a chosen one makes room for another', async () => {
  const { store } = await signInMember();
  await open(store, 'activities', { type: 'competition', frequency: 'total' });
  const tap = async (name: string) =>
    fireEvent.press(await screen.findByTestId(`plusIcon:id/${name}`));
  const names = ['Acrobatics', 'Aerial yoga', 'Aerobics', 'African dance', 'Aikido'];
  await press('Next');
  await press('OK');
  for (const name of [...names, 'Aqua cycling']) await tap(name);
  await screen.findByText('Maximum activities selected');
  await press('Edit');
  fireEvent.press(screen.getByLabelText('Remove Aikido min'));
  await tap('Aqua cycling');
  await press('Next');
  await screen.findByText('Choose a start date and duration');
  fireEvent.changeText(screen.getByTestId('createChallenge:id/duration'), '1');
  screen.getByText('day');
  const { activityQuantity, comboPoints } = built(store);
  const units = selectors.getActivityUnits(store.getState());
  expect(activityQuantity!.map((one) => units[one.activityUnitId]!.activityName)).toEqual([
    ...names.slice(0, 4),
    'Aqua cycling',
  ]);
  expect(activityQuantity!.every(({ quantityUnits }) => quantityUnits === undefined)).toBe(true);
  expect(comboPoints).toBe(0);

  // Two quick presses lead one step on, and one step back leads here again.
  const next = screen.getAllByText('Next').at(-1)!;
  await act(async () => [next, next].forEach((button) => fireEvent.press(button)));
  const photo = 'Add a photo for your challenge';
  await screen.findByText(photo);
  act(goBack);
  await waitFor(() => expect(screen.queryByText(photo)).toBeNull());
});

test('a goal finds its quantities again after a look at the competition', async () => {
  const { store } = await signInMember();
  await open(store, 'type', DEFAULTS.teamSize());
  const forward = async (...choices: string[]) => {
    for (const choice of [...choices, 'Selected activities']) await press(choice);
    await screen.findByText('Choose activities');
  };
  const goBackTo = async (title: string, steps: number) => {
    for (let step = 0; step < steps; step += 1) act(goBack);
    await waitFor(() => expect(screen.getAllByRole('heading').at(-1)).toHaveTextContent(title));
  };
  await forward('Set a target to meet', 'Weekly');
  fireEvent.press(await screen.findByTestId('plusIcon:id/Aerobics'));
  fireEvent.changeText(await screen.findByTestId('activityTracking:id/quantity'), '60');
  await press('Add');
  await screen.findByText('Aerobics 60 min');
  await goBackTo('Choose a challenge type', 3);
  await forward('Most points wins');
  await screen.findByText('Aerobics min');
  await goBackTo('Choose a challenge type', 2);
  await forward('Set a target to meet', 'Weekly');
  await screen.findByText('Aerobics 60 min');
});

test('two regions or more compete', async () => {
  const { store } = await signInMember();
  const alert = jest.fn();
  Alert.alert = alert;
  await open(store, 'region', DEFAULTS.companyMembers());
  const [first, second] = await screen.findAllByRole('checkbox');
  fireEvent.press(first!);
  await press('Next');
  expect(alert.mock.calls[0]![1]).toBe('Please select at least 2 regions!');
  fireEvent.press(second!);
  await press('Next');
  await screen.findByText('Choose a challenge type');
  expect(built(store).challengees).toEqual([{ id: '1' }, { id: '2' }]);
});

const GOAL = {
  name: 'Walk',
  type: 'goal',
  frequency: 'daily',
  start: '2030-01-01',
  duration: 7,
  comboPoints: 10,
  categoryQuantity: [{ categoryId: 1, quantityPoints: '10' }],
};

test('nobody leaves the review while their goal is created, and then it closes and the goal opens', async () => {
  const { store } = await signInMember();
  await open(store, 'finalize', { ...GOAL, ...DEFAULTS.personalGoal() });
  await control('POST', 'faults', { path: 'v1/challenges', method: 'POST', delay: 300, times: 1 });
  await press('Create');
  act(goBack);
  screen.getByText('Create a goal');
  await waitFor(() => expect(screen.queryByText('Create a goal')).toBeNull());
  expect(built(store)).toEqual({});
  await screen.findAllByText(ROUTES.challengeDetails());
  const { challengeId } = selectors.getLastCreatedChallenge(store.getState())!;
  expect(navigationRef.getCurrentRoute()!.params).toEqual({ challengeId, isModal: true });
  expect(
    calls.filter(({ method, url }) => method === 'POST' && /\/challenges$/.test(url)),
  ).toHaveLength(1);
});

describe('what can be done with the last creation', () => {
  test.each([
    [DEFAULTS.teamSize(), 'Challenge created', ['Create a team', 'Invite others to join']],
    [DEFAULTS.personalGoal(), 'Goal created!', ['Go to my goal']],
  ])('%j', async (fields, title, buttons) => {
    const { store, member } = await signInMember();
    const challenger = member.userId;
    const created = await store.dispatch(
      actions.createCustomChallenge({ ...fields, ...GOAL, challenger }),
    );
    expect(created).toBeTruthy();
    await open(store, 'additional');
    await screen.findByText(title);
    buttons.forEach((label) => screen.getByText(label));
    expect(screen.queryAllByText('Create a team')).toHaveLength(buttons.length - 1);
    await press('Finish');
    await waitFor(() => expect(screen.queryByText(title)).toBeNull());
  });
});

test('a picture that the platform refuses stays on the screen, and a toast says so', async () => {
  const { store, member } = await signInMember();
  const { challengeId } = await control<{ challengeId: number }>(
    'POST',
    `members/${member.userId}/challenges`,
    { name: 'Walk', isSolo: true, counts: [{ activity: 'Walking' }] },
  );
  await store.dispatch(actions.getChallenge(challengeId));
  const picture = selectors.getChallenge(store.getState(), challengeId)!.challengeImageURL;
  const Opener = ({ navigation }: ScreenProps) => (
    <Button label="Change" onPress={() => navigation.push('edit', { challengeId })} />
  );
  renderScreen(Opener, { store, screens: { edit: EditChallengeImage } });
  await press('Change');
  await control('POST', 'faults', { path: `challenges/${challengeId}`, status: 500, times: 1 });
  await press('Submit');
  await waitFor(() => expect(store.getState().core.toasts[0]?.type).toBe('danger'));
  await press('Submit');
  await waitFor(() => expect(screen.queryByText('Submit')).toBeNull());
  const sent = calls.filter(({ method, url }) => method === 'PUT' && url.includes('challenges'));
  expect(sent.map((call) => call.body)).toEqual([{ challengeId }, { challengeId }]);
  // Without a new picture it keeps its own.
  expect(selectors.getChallenge(store.getState(), challengeId)!.challengeImageURL).toBe(picture);
});

test.each([
  [0.3, 4],
  [2, 1],
  [0.01, 100],
  [0, 1],
])('a unit of %s points counts from %i on', (unitPoints, minimum) => {
  expect(getMinimumQuantity({ unitPoints } as ActivityUnit)).toBe(minimum);
});

test.each([
  [1500, 'daily', false],
  [1500.01, 'daily', true],
  [7 * 1500, 'weekly', false],
  [30 * 1500 + 1, 'monthly', true],
  [1e6, 'total', false],
])('%s points are too much for a %s goal: %s', (points, frequency, expected) => {
  expect(isTooMuch(points, frequency)).toBe(expected);
});

describe('the texts that a goal begins with', () => {
  const unit = { activityName: 'Water', unitName: 'glasses', unitSingular: 'glass' };
  const activities = [{ ...unit, quantityUnits: '8' }] as Gathered['activities'];
  const goal: Gathered = {
    built: { solo: 1, type: 'goal', frequency: 'daily', comboPoints: 40 },
    activities,
    pointsName: 'points',
    pointsUnit: 'pts',
  };
  afterEach(() => i18n.changeLanguage('en-CA'));

  test.each([
    ['en-CA', 'Track 2.5 glasses of Water every day and earn 40 pts daily'],
    ['fr-CA', 'Notez chaque jour\u00a0: Water (2,5 glasses). Vous gagnerez 40 pts par jour'],
    ['zh-CN', '每天打卡 Water（2.5 glasses），每天赚取 40 pts'],
  ])('speak the language of %s', async (tag, expected) => {
    await loadTexts(tag.replace('-', '_'));
    i18n.changeLanguage(tag);
    const gathered = { ...goal, activities: [{ ...goal.activities[0]!, quantityUnits: '2.5' }] };
    expect(getDefaultInstruction(gathered)).toBe(expected);
  });

  test.each(readdirSync('src/i18n/texts').filter((name) => !name.endsWith('.json')))(
    'can be sent as they are: %s',
    async (language) => {
      await loadTexts(language);
      i18n.changeLanguage(language.replace('_', '-'));
      for (const type of ['goal', 'competition']) {
        const gathered = { ...goal, built: { ...goal.built, type } };
        for (const text of [getDefaultName(gathered), getDefaultInstruction(gathered)]) {
          expect([text, entityNameValidation(text) && !isEmoji(text)]).toEqual([text, true]);
        }
      }
    },
  );
});
