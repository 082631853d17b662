import { waitFor } from '@testing-library/react-native';
import * as phone from 'expo-notifications';

import { createStore } from '@/app/store';
import { openScreen } from '@/core/links/screenLinks';
import { ROUTES } from '@/core/routes';
import { analytics } from '@/platform/analytics';
import { Platform } from '@/platform/os';
import { calls } from '@test/platform';
import { signInMember } from '@test/member';

import * as PushService from './pushService';

jest.mock('@/platform/push', () => jest.requireActual<object>('@/platform/push'));
jest.mock('@/core/links/screenLinks', () => ({
  ...jest.requireActual<object>('@/core/links/screenLinks'),
  openScreen: jest.fn(),
}));
jest.mock('expo-notifications', () => ({
  setNotificationHandler: jest.fn(),
  addPushTokenListener: jest.fn(),
  addNotificationResponseReceivedListener: jest.fn(),
  getLastNotificationResponse: jest.fn(),
  setBadgeCountAsync: jest.fn(async () => true),
  setNotificationChannelAsync: jest.fn(async () => null),
  AndroidImportance: {},
}));

type Fields = Record<string, unknown>;
let count = 0;

/** A push as the phone's library hands it over: what is not under "body" stands in the trigger alone. */
const arrive = (fields: Fields, id = `push-${(count += 1)}`) =>
  ({
    request: {
      identifier: id,
      content: { title: 'Ann Lee', data: Platform.OS === 'ios' ? null : {} },
      trigger: {
        type: 'push',
        ...(Platform.OS === 'ios' ? { payload: fields } : { remoteMessage: { data: fields } }),
      },
    },
  }) as unknown as phone.Notification;

const given = <T>(install: unknown): T => (install as jest.Mock).mock.calls.at(-1)![0] as T;
const tap = (notification: phone.Notification) =>
  given<(response: object) => void>(phone.addNotificationResponseReceivedListener)({
    notification,
  });
const opened = () =>
  jest.mocked(openScreen).mock.calls.map(([{ screen, params }]) => [screen, params]);
const settle = () => new Promise((resolve) => setTimeout(resolve, 20));

const entity = (type: string, id: unknown = '5', verb = 'view') => ({
  notification_action_entity_type: type,
  notification_action_type: verb,
  notification_action_entity_id: id,
});
const CENTRE = [ROUTES.notifications(), undefined];
const toChallenge = (challengeId: string) => [ROUTES.challengeDetails(), { challengeId }];

test.each<['ios' | 'android', Fields, unknown[]]>([
  ['ios', { aps: { alert: 'Hi', ...entity('challenge', 5) } }, toChallenge('5')],
  ['android', { aps: 'x', ...entity('challenge') }, toChallenge('5')],
  ['ios', entity('group'), [ROUTES.communityDetails(), { id: '5' }]],
  ['ios', entity('event'), [ROUTES.eventDetails(), { itemId: '5' }]],
  ['ios', entity('stream'), [ROUTES.feedDetails(), { streamItemId: '5' }]],
  ['ios', entity('user_reward'), [ROUTES.achievementDetails(), { achievementId: '5' }]],
  ['ios', { ...entity('event'), deep_link: '/challenges/view/6' }, toChallenge('6')],
  [
    'android',
    { _od: 'https://northwind.tavlinlabs.example/challenges/view/7?a=1#b', deep_link: '/groups' },
    toChallenge('7'),
  ],
  ['ios', { _od: '/challenges/view/8?a=1' }, toChallenge('8')],
  ['ios', entity('challenge', ''), CENTRE],
  ['android', {}, CENTRE],
])('on %s a tapped push with %j opens its screen', async (system, fields, target) => {
  jest.replaceProperty(Platform, 'OS', system);
  PushService.initializePushService(createStore().dispatch);
  tap(arrive(fields));
  await settle();
  expect(opened()).toEqual([target]);
});

test('the push that launched the app opens once, and no log quotes it', async () => {
  const { dispatch } = createStore();
  PushService.initializePushService(dispatch);
  const notification = arrive({ aps: { alert: { body: 'Ann: secret' } } });
  jest.mocked(phone.getLastNotificationResponse).mockReturnValue({ notification } as never);
  PushService.popInitialNotification(dispatch);
  tap(notification);
  await settle();
  expect(opened()).toEqual([CENTRE]);
  const events = jest.mocked(analytics.log).mock.calls.map(([name]) => name);
  expect(events).toEqual(['popInitialNotification', 'processNotification']);
  expect(JSON.stringify([calls, jest.mocked(analytics.log).mock.calls])).not.toContain('secret');
});

test.each([
  ['ios', true, true],
  ['ios', undefined, false],
  ['android', 'true', true],
  ['android', 'false', false],
] as const)('on %s a push with showAlert %j is shown: %j', async (system, showAlert, isShown) => {
  const { store } = await signInMember();
  jest.replaceProperty(Platform, 'OS', system);
  PushService.initializePushService(store.dispatch);
  calls.length = 0;
  const handler = given<phone.NotificationHandler>(phone.setNotificationHandler);
  expect(await handler.handleNotification(arrive({ showAlert }))).toEqual({
    shouldShowBanner: isShown,
    shouldShowList: isShown,
    shouldPlaySound: false,
    shouldSetBadge: false,
  });
  await waitFor(() => expect(calls.map(({ url }) => url).join()).toContain('unread_count'));
});
