/*
 * Tests notifications from the thunks and selectors up to the rendered screens. Tests that need a
 * platform sign in a member, put notifications there with send, dispatch real actions on the store
 * and check state, badges or screen. The table tests of performAction and NotificationItem work on
 * handmade records instead and need no member. Links, the in-app browser and navigation are mocks,
 * so those tests check what was handed to them.
 */
import { act, fireEvent, screen, waitFor } from '@testing-library/react-native';
import { Animated, StyleSheet } from 'react-native';

import { AppEventBus } from '@/core/eventBus';
import { http } from '@/core/http';
import { restore } from '@/core/persistence';
import { ROUTES, type RouteKey } from '@/core/routes';
import { getBaseUrl } from '@/core/sessionRecord';
import { inAppBrowser } from '@/platform/inAppBrowser';
import { keyValueStore } from '@/platform/keyValueStore';
import { systemLinks } from '@/platform/links';
import { createStore, type AppStore } from '@/app/store';
import { actions as session } from '@/session';
import { signInMember, type TestMember } from '@test/member';
import { calls, control } from '@test/platform';
import { renderScreen } from '@test/render';

import * as actions from './actions';
import { NotificationItem } from './NotificationItem';
import { Notifications } from './Notifications';
import { performAction } from './performAction';
import { PriorityNotifications } from './PriorityNotifications';
import * as selectors from './selectors';
import type { NotificationRecord } from './types';

/**
 * Creates a notification for the member on the test platform, with defaults for what the notice
 * leaves out. The answer holds its id, by which a test can find it in the store.
 */
const send = ({ userId }: TestMember, notice: object = {}) =>
  control<{ notificationId: number }>('POST', `members/${userId}/notifications`, notice);

/**
 * Ids in list order, so that one comparison checks both order and completeness.
 */
const listed = ({ getState }: AppStore) =>
  selectors.getAllNotifications(getState()).map(({ notificationId }) => notificationId);

/**
 * The first action names the target, the second a user with id 1. The expected routes follow the
 * first: 'challenge' opens the challenge '12', not the profile of 1.
 */
const about = (entityType: string, values?: object): Partial<NotificationRecord> => ({
  actions: [
    { entityType, entityId: '12' },
    { entityType: 'user', entityId: 1 },
  ],
  notificationMessage: { values: { ...values } },
});
/**
 * A record whose whole text is one value. The fields come last, so a case can add to it or replace
 * parts of it.
 */
const fromAdministrator = (notification: string, fields: object = {}) => ({
  notificationType: 'admin_notify',
  notificationMessage: { values: { notification } },
  ...fields,
});

// Posts and events are expected to get the id as the number 12, the others as the string '12'. A
// group with an empty challengeName leads to a community, one with 'Up' to a challenge. The last
// row has no actions, so the record's own entityType and entityId decide: 'user' and 3 open the
// profile with id 3.
test.each<[string, Partial<NotificationRecord>, RouteKey, object]>([
  ['a post', about('stream'), 'feedDetails', { streamItemId: 12 }],
  ['posts', about('streams'), 'feedDetails', { streamItemId: 12 }],
  ['a challenge', about('challenge'), 'challengeDetails', { challengeId: '12' }],
  ['challenges', about('challenges'), 'challengeDetails', { challengeId: '12' }],
  ['an event', about('event'), 'eventDetails', { itemId: 12 }],
  ['a community', about('group', { challengeName: '' }), 'communityDetails', { id: '12' }],
  ['a team', about('groups', { challengeName: 'Up' }), 'challengeDetails', { challengeId: '12' }],
  ['a badge', about('user_reward'), 'achievementDetails', { achievementId: '12' }],
  ['a device', about('apps_devices'), 'deviceDetails', { vendorId: '12', isNotification: true }],
  ['a person', about('user'), 'userProfile', { id: '12' }],
  ['itself', { actions: [], entityType: 'user', entityId: 3 }, 'userProfile', { id: 3 }],
])('a notification about %s opens its screen', async (_what, fields, route, params) => {
  const navigate = jest.fn();
  const item = { notificationId: 1, ...fields };
  expect(await performAction({ item, navigation: { navigate } })).toBe(true);
  // Compares the whole list of calls, so a second navigation would fail the test as well.
  expect(navigate.mock.calls).toEqual([[ROUTES[route](), params]]);
});

test.each<[string, Partial<NotificationRecord>, boolean, string[], string[]]>([
  [
    'a link of the app',
    fromAdministrator('See https://a.example', { deep_link: '/challenges/view/5' }),
    true,
    ['tavlinlabs://challenges/view/5'],
    [],
  ],
  [
    'an HTML link',
    fromAdministrator('Read <a href="https://a.example/b?c=1&amp;d=2">here</a>.'),
    true,
    [],
    ['https://a.example/b?c=1&d=2'],
  ],
  [
    'an address in a sentence',
    fromAdministrator('Sign up at HTTPS:://a.example/b, or http://c.example.'),
    true,
    [],
    ['HTTPS://a.example/b'],
  ],
  ['words alone', fromAdministrator('Hello'), true, [], []],
  ['no message', { notificationType: 'admin_notify' }, false, [], []],
  ['nothing', { notificationType: 'comment_post', actions: [] }, false, [], []],
])('an administrator sends %s', async (_what, fields, isHandled, links, pages) => {
  const item = { notificationId: 1, ...fields };
  const navigation = { navigate: jest.fn() };
  expect(await performAction({ item, navigation })).toBe(isHandled);
  // Waited for, in case the link is handed on only after performAction has resolved.
  await waitFor(() => expect(jest.mocked(systemLinks.open).mock.calls.flat()).toEqual(links));
  expect(jest.mocked(inAppBrowser.open).mock.calls.flat()).toEqual(pages);
  expect(navigation.navigate).not.toHaveBeenCalled();
});

/**
 * Holds back GET answers for this path and fixes their body, so that another request can finish
 * first.
 */
const answerLate = (path: string, body: unknown) =>
  control('POST', 'faults', { path, method: 'GET', delay: 200, status: 200, body });

test('what is marked while the list and the count are under way stays marked', async () => {
  const { store } = await signInMember();
  const { dispatch, getState } = store;
  const badge = jest.fn();
  // Answers as they were before the platform marked anything.
  await answerLate('unread_count', { count: 4 });
  await answerLate('notifications_clicked', [{ notificationId: 1, read: 0, clicked: 0 }]);
  AppEventBus.on('updateInAppBadgeCount', badge);
  // Started but not awaited, so that both follow the marks from before the marking below. The cast
  // lets one map dispatch thunks with different results.
  const late = [actions.getAllNotifications(), actions.getUnreadCount()].map((one) =>
    dispatch(one as ReturnType<typeof actions.getUnreadCount>),
  );
  // Finishes while both answers are held back, which puts the mark between question and answer.
  await dispatch(actions.markAllNotificationsAsRead());
  await Promise.all(late);
  AppEventBus.off('updateInAppBadgeCount', badge);
  await control('DELETE', 'faults');
  expect(selectors.getUnreadCount(getState())).toBe(0);
  // The late answer said read 0 and the mark turns it into 1; clicked stays 0, since only the read
  // mark was made.
  expect(selectors.getAllNotifications(getState())).toMatchObject([{ read: 1, clicked: 0 }]);
  // One event comes from the marking and one from the late count, which reports 0 instead of its
  // 4.
  expect(badge.mock.calls).toEqual([[{ count: 0 }], [{ count: 0 }]]);
});

test('pages go on behind the last regular notification; a poll without news changes nothing', async () => {
  const { store, member } = await signInMember();
  const { dispatch, getState } = store;
  // Much older than the rest, so it stands last in the list, where paging could mistake it for the
  // end of the regular ones.
  const old = await send(member, { isPriority: true, hoursAgo: 9000 });
  const ids: number[] = [];
  // Sent one after another, with each new id put in front, which gives the newest-first order of
  // the list.
  for (let index = 0; index < 30; index += 1) ids.unshift((await send(member)).notificationId);
  await dispatch(actions.getAllNotifications());
  await dispatch(actions.getPriorityNotifications());
  // The first page brings 25 of the 30 regular ones; the old priority one comes from its own
  // request.
  expect(listed(store)).toEqual([...ids.slice(0, 25), old.notificationId]);
  // Goes on from the 25th regular id and not from the old one at the end, so the other 5 land
  // before it.
  await dispatch(actions.getMoreNotifications(selectors.getLastRegularId(getState())));
  expect(listed(store)).toEqual([...ids, old.notificationId]);

  const { items, regular, priority } = getState().notifications;
  const list = selectors.getAllNotifications(getState());
  await dispatch(actions.getPriorityNotifications());
  // The check is for the same object, not an equal one: new references after a poll without news
  // would make selectors compute and screens draw again.
  expect(getState().notifications.items).toBe(items);
  expect(getState().notifications).toMatchObject({ regular, priority });
  expect(selectors.getAllNotifications(getState())).toBe(list);
});

test('members are told of what they have left on in their settings', async () => {
  const { store, member } = await signInMember();
  // With this setting off, the thumbsup_add sent below is expected to be missing, while the
  // comment_post comes through.
  await http.put(getBaseUrl('users/settings/notifications'), [
    { notificationSettingTypeId: 2, value: false },
  ]);
  for (const type of ['thumbsup_add', 'comment_post']) await send(member, { type });
  await store.dispatch(actions.getAllNotifications());
  expect(selectors.getAllRegular(store.getState())).toMatchObject([
    { notificationType: 'comment_post' },
  ]);
});

test('a copy that an earlier version saved is read, without what no list names', async () => {
  // Item 5 is in neither regular nor priority and is therefore dropped. The unreadCount of 3 is
  // not carried over, so the count starts at 0; pushNotifications is the part that survives.
  const copy = {
    items: { 5: { notificationId: 5 } },
    unreadCount: 3,
    pushNotifications: { deviceId: 'a' },
  };
  await keyValueStore.set('state/notifications', JSON.stringify(copy));
  const store = createStore();
  await restore(store, keyValueStore);
  expect(store.getState().notifications).toEqual({
    unread_count: { count: 0, priorityNotificationCount: 0 },
    regular: [],
    priority: [],
    items: {},
    isFirstPriorityLoad: true,
    pushNotifications: { deviceId: 'a' },
  });
});

// A string is the initials expected in place of a picture, as 'Ann Lee' gives 'AL'; a number is
// the picture's border radius. For target_change an imageUrl is rounded with 25, but a
// notificationIcon keeps square corners with 0.
test.each([
  ['comment_post', { userString: 'Ann Lee' }, {}, 'AL'],
  ['comment_post', {}, { imageUrl: 'http://a.example/a.png' }, 25],
  ['user_reward_grant', {}, { imageUrl: 'http://a.example/a.png' }, 0],
  ['target_change', {}, { imageUrl: 'http://a.example/a.png' }, 25],
  ['target_change', {}, { notificationIcon: 'http://a.example/a.png' }, 0],
])('a row of the kind %s with %j and %j shows %j', (notificationType, values, fields, shown) => {
  const info = { notificationId: 1, notificationType, notificationMessage: { values }, ...fields };
  renderScreen(NotificationItem, { params: { info, markAsClicked: jest.fn() } });
  if (typeof shown === 'string') {
    expect(screen.getByText(shown)).toBeTruthy();
    return;
  }
  // The prop may sit on a wrapper as well as on what it draws, so the first match is taken.
  const [picture] = screen.UNSAFE_getAllByProps({ contentFit: 'cover' });
  expect(StyleSheet.flatten(picture!.props.style as object)).toMatchObject({ borderRadius: shown });
});

test('a press marks a notification, opens what it is about and an address in its words', async () => {
  const { store, member } = await signInMember();
  const notice = {
    type: 'target_change',
    text: 'Reach {new_target_amount} steps: www.survey.example/b',
    values: { new_target_amount: '1250000' },
    about: { entityType: 'challenge', entityId: 5 },
  };
  const { notificationId } = await send(member, notice);
  const routes = [ROUTES.challengeDetails()];
  renderScreen(Notifications, { store, routes });
  // The number is only part of a longer text, hence the inexact match.
  fireEvent.press(await screen.findByText('1,250,000', { exact: false }));
  expect(await screen.findAllByText(ROUTES.challengeDetails())).not.toHaveLength(0);
  expect(jest.mocked(inAppBrowser.open).mock.calls).toEqual([['http://www.survey.example/b']]);
  // The mark travels to the platform behind the navigation, so the store is waited for before the
  // request is looked up.
  await waitFor(() => expect(selectors.getAllRegular(store.getState())[0]!.clicked).toBe(1));
  expect(
    calls.find(({ method, url }) => method === 'PUT' && url.endsWith('/notifications'))!.body,
  ).toEqual({
    notificationId,
    read: 1,
    clicked: 1,
  });
});

test('an important update shows once, several are summed up, and none outlives its reading', async () => {
  const { store, member } = await signInMember();
  const { dispatch } = store;
  // Does what poll does in the component, inside act so that the effects which raise or clear turn
  // have run before the next check.
  const poll = () => act(async () => void (await dispatch(actions.getPriorityNotifications())));
  const isGone = () =>
    waitFor(() => expect(screen.queryByTestId('notifications:id/important')).toBeNull());
  // Slides end at once.
  jest.spyOn(Animated, 'timing').mockImplementation((value, { toValue }) => {
    // Sets the end value and reports finished within the same call, so a hide reaches
    // setShown(false) without any time passing.
    const start: Animated.CompositeAnimation['start'] = (onEnd) => {
      (value as Animated.Value).setValue(toValue as number);
      onEnd?.({ finished: true });
    };
    return { start, stop: jest.fn(), reset: jest.fn() };
  });
  renderScreen(PriorityNotifications, { store });
  // Until the first load is over the hook holds turn at 0, so an update sent earlier would count
  // as known and bring no card.
  await waitFor(() => expect(selectors.isFirstPriorityLoad(store.getState())).toBe(false));

  await send(member, { isPriority: true, message: 'Flu shots', title: 'Thursday' });
  await poll();
  expect(screen.getByText('Flu shots', { exact: false })).toBeTruthy();
  // Being granted the touch is what a swipe up leads to, and it runs hide. The update itself stays
  // unread.
  fireEvent(screen.getByTestId('notifications:id/important'), 'responderGrant');
  await isGone();
  // The same unread update comes back in an unchanged list, so turn stays and the hidden card does
  // not return.
  await poll();
  await isGone();

  // The swiped one is still unread, which makes two: the new id raises turn, and the summary takes
  // the toast's place.
  await send(member, { isPriority: true });
  await poll();
  expect(screen.getByText('You have 2 important updates')).toBeTruthy();
  // Leaves nothing unread, and the hook then sets turn to 0 without a press on the card.
  await act(async () => void (await dispatch(actions.markAllNotificationsAsRead())));
  await isGone();

  // Those before it have been read.
  await send(member, { isPriority: true, message: 'Office closed', title: 'Friday' });
  await poll();
  // The other two are read by now, so a single unread one is left and shows as a toast, not as a
  // summary of 3.
  expect(screen.getByText('Office closed', { exact: false })).toBeTruthy();
  // Signing out must take the card away too, though nobody has read or swiped it.
  await act(async () => void (await dispatch(session.logoutInternal())));
  await isGone();
});
