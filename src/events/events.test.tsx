import { act, fireEvent, screen, waitFor } from '@testing-library/react-native';
import dayjs from 'dayjs';

import { createMember, signInMember } from '@test/member';
import { calls, control } from '@test/platform';
import { renderScreen } from '@test/render';
import { actions as core } from '@/core';
import { ROUTES } from '@/core/routes';
import { getUserName } from '@/core/utils/userName';
import { i18n, loadTexts } from '@/i18n';

import * as actions from './actions';
import { CreateEvent } from './CreateEvent';
import { EventDetails } from './EventDetails';
import { EventMembers } from './EventMembers';
import { Events } from './Events';
import { EventsAll } from './EventsAll';
import { EventsList } from './EventsList';
import { ProfileEvents } from './ProfileEvents';
import { reducer } from './reducer';
import * as selectors from './selectors';
import * as services from './services';
import type { Event, EventsState } from './types';

/**
 * Makes the event on the platform alone. The store knows nothing of it until a thunk or a screen
 * loads it.
 */
const addEvent = async (userId: number, fields: object) =>
  (await control<{ id: number }>('POST', `members/${userId}/events`, fields)).id;

/**
 * Signs in first, because the event is made under that member's userId. Gives back the store, the
 * member and the new id.
 */
const withEvent = async (fields: object, member?: object) => {
  const signedIn = await signInMember(member);
  return { ...signedIn, id: await addEvent(signedIn.member.userId, fields) };
};

/**
 * The body of the first PUT to this event, or undefined while none was sent, which lets waitFor
 * poll it.
 */
const editOf = (id: number) =>
  calls.find(({ method, url }) => method === 'PUT' && url.endsWith(`events/${id}`))?.body;

// The language belongs to the shared i18n object, so it is put back after each case; otherwise a
// French case would change the texts of later tests.
describe('texts', () => {
  afterEach(() => i18n.changeLanguage('en-CA'));

  // Crosses two languages with events that end on the same day or the next. Whole hours lose their
  // minutes, so 09:00 reads "9 AM" or "9h", while 17:05 keeps them as "17h05".
  test.each([
    ['en-CA', '2029-03-05T17:30:00', 'Mon, Mar 5 at 9 AM to 5:30 PM'],
    ['en-CA', '2029-03-06T17:00:00', 'Mon, Mar 5 at 9 AM to \nTue, Mar 6 at 5 PM'],
    ['fr-CA', '2029-03-05T17:05:00', 'lun. le 5 mars de 9h à 17h05'],
    ['fr-CA', '2029-03-06T17:05:00', 'lun. le 5 mars à 9h jusqu’au mar. 6 mars à 17h05'],
  ])('in %s an event until %s reads "%s"', async (language, eventEndDateTime, text) => {
    // The texts are loaded before the switch, so that the words taken from t are there when the
    // sentence is built.
    await loadTexts(language);
    i18n.changeLanguage(language);
    i18n.acceptLanguage();
    const event = { eventId: 1, eventDateTime: '2029-03-05T09:00:00', eventEndDateTime };
    expect(services.eventStartEndString(event)).toBe(text);
  });

  // Amounts may run from 0 to 99999: -1 and 100000 fail, 99999 passes. A plain user's amounts are
  // not checked at all. The number 100000 passes as maxParticipants because only typed text is
  // checked there. "12a" is read as 12, and an empty amount is no error.
  test.each([
    [{ points: '-1', cost: '100000' }, ['errorPoints', 'errorCost']],
    [{ points: '-1', cost: '100000', isUserRole: true }, []],
    [
      { name: '', maxParticipants: 100000, isSelectedLocations: true },
      ['errorName', 'errorLocations'],
    ],
    [{ maxParticipants: '12a', points: '', cost: '99999' }, []],
  ])('the form with %j has %j', (fields, errors) => {
    // The base form is valid, so any error found comes from the fields of the case.
    const now = new Date();
    const base = { isUserRole: false, name: 'Walk', startDate: now, startTime: now, endTime: now };
    expect(Object.keys(services.checkForErrors({ ...base, ...fields }))).toEqual(errors);
  });
});

// Reads the recommended list, joins its first event, and reads the list again from the start.
test('what the member goes to already is not recommended, and a short page ends the list', async () => {
  const { store } = await signInMember();
  // No user id is needed here: only the member's own list and a profile's list are read by user.
  await store.dispatch(services.onRefresh('recommended', null));
  const [event] = selectors.getRecommendedEventsSelector(store.getState());
  await store.dispatch(actions.joinEvent(event!.eventId));
  await store.dispatch(services.onRefresh('recommended', null));
  const listed = selectors.getRecommendedEventsSelector(store.getState());
  expect(listed).not.toContainEqual(expect.objectContaining({ eventId: event!.eventId }));
  // The count covers only the last page that came. The refresh replaced the list with that one
  // page, so the two numbers must agree.
  expect(selectors.getNewEventsCount(store.getState(), 'recommended')).toBe(listed.length);
});

// The four numbers are the membership flag, the attendee count, the length of the attendee list
// and the length of the member's own list. They go from 0, 1, 1, 0 to 1, 2, 2, 1 and back.
test('joining and leaving show in the event and in the own list, once however often one presses', async () => {
  const { store, member, id } = await withEvent({ name: 'Rooftop Picnic', isInvited: true });
  const { dispatch, getState } = store;
  await dispatch(actions.getEventById(id));
  const shown = () => {
    const { isMember, numEventAttendees, eventAttendees } = selectors.getEvent(getState(), id)!;
    return [isMember, numEventAttendees, eventAttendees?.length, getState().events.myItems.length];
  };
  expect(shown()).toEqual([0, 1, 1, 0]);
  // Both joins are dispatched before either is awaited, so the second meets the first still under
  // way. It must resolve to something falsy and count nobody twice. The id goes in as text
  // although the platform gave a number, which the reducer has to treat as the same event.
  const joins = [1, 2].map(() => dispatch(actions.joinEvent(String(id))));
  expect((await Promise.all(joins)).map(Boolean)).toEqual([true, false]);
  expect(shown()).toEqual([1, 2, 2, 1]);
  await dispatch(actions.leaveEvent(String(id), member.userId));
  expect(shown()).toEqual([0, 1, 1, 0]);
});

// Calls the storage step directly on a small state, without a store or the platform.
test('the phone keeps the events that a list names, with those who attend them', () => {
  // The saved form hangs on the reducer function itself, which its type does not tell, hence the
  // cast.
  const { toStored } = (reducer as { savedForm?: { toStored?: (state: object) => object } })
    .savedForm!;
  const event = (eventId: number): Event => ({ eventId });
  // Event 2 is held but in no list, so it goes together with its attendee 8. Event 3 is listed but
  // not held, so its id goes.
  const state: Partial<EventsState> = {
    items: { 1: event(1), 2: event(2) },
    myItems: [1, 3],
    members: { items: { 7: { id: 7 }, 8: { id: 8 } }, ids: { 1: [7], 2: [8] } },
  };
  expect(toStored!(state)).toMatchObject({
    items: { 1: event(1) },
    myItems: [1],
    members: { items: { 7: { id: 7 } }, ids: { 1: [7] } },
  });
  // toMatchObject accepts extra keys, so the absence of event 2 needs a check of its own.
  expect(Object.keys((toStored!(state) as EventsState).items)).toEqual(['1']);
});

// Scrolls through three pages and once more at the end.
test('all events are read to their end', async () => {
  const { store } = await signInMember();
  renderScreen(EventsAll, { store });
  const list = await screen.findByTestId('events:id/all');
  const held = () => selectors.getAllEventsSelector(store.getState()).length;
  // Each round waits for its page before it scrolls; scrolling earlier could fall into a load that
  // is still running.
  for (const count of [24, 48]) {
    await waitFor(() => expect(held()).toBe(count));
    await act(async () => fireEvent(list, 'endReached'));
  }
  await waitFor(() => expect(held()).toBeGreaterThan(48));
  await act(async () => fireEvent(list, 'endReached'));
  // The last scroll must add no fourth request. The pattern is tied to the end of the address, so
  // a request with a further filter after the offset would not count.
  expect(calls.filter(({ url }) => /\/events\?maxCount=24&offset=\d+$/.test(url))).toHaveLength(3);
});

// Of 27 attendees some are hidden. Those who show come in pages of ten, and the hidden ones appear
// as a single closing row.
test('everybody who attends is listed, and those who hide are counted', async () => {
  const { store, id } = await withEvent({ name: 'Relay', isOthers: true, size: 27 });
  await store.dispatch(actions.getEventById(id));
  const path = `memberships/events/${id}`;
  // Only the attendees' address fails. The event was loaded just before, as the number of hidden
  // attendees is read from it.
  await control('POST', 'faults', { path, status: 503, times: 1 });
  renderScreen(EventMembers, { store, params: { eventId: id } });
  fireEvent.press(await screen.findByTestId('loadingFailed:id/retry'));
  const hidden = selectors.getEventPrivateMembersCount(store.getState(), id);
  expect(hidden).toBeGreaterThan(0);
  const held = () => selectors.getEventMembers(store.getState(), id).length;
  for (const count of [10, 20]) {
    await waitFor(() => expect(held()).toBe(count));
    // An event fired on a row climbs to the nearest parent with a handler for it, so this reaches
    // the list's endReached without a test id.
    const [row] = await screen.findAllByText(/ \| /);
    await act(async () => fireEvent(row!, 'endReached'));
  }
  await waitFor(() => expect(held()).toBe(27 - hidden));
  const rows = selectors.getEventMembersAndPrivateSummary(store.getState(), id);
  // The summary stands last and has a name like any other row, so getUserName can read it.
  expect(getUserName(rows.at(-1)!)).toBe(`${hidden} private attendee(s)`);
});

// Company 2 stands for the programme without events. The loading status says that the first load
// is over, so the screen can tell an empty list from one still loading.
test('a programme without events invites to make the first one', async () => {
  const { store } = await signInMember({ companyId: 2 });
  const exploreLoadingStatus = { isLoadingAllExplore: false, initialLoadDataComplete: true };
  renderScreen(Events, {
    store,
    params: { type: 'allItems', exploreLoadingStatus },
    routes: [ROUTES.createEvent()],
  });
  fireEvent.press(await screen.findByText('Create an event'));
  expect(await screen.findAllByText(ROUTES.createEvent())).toBeTruthy();
});

// Both profiles share one store and its single "user" list, so Ann's events are still held when
// Bo's profile opens.
test('a profile shows its own member’s events alone, though they come late or not at all', async () => {
  const { store } = await signInMember();
  const [ann, bo] = [await createMember(), await createMember()];
  await addEvent(ann.userId, { name: 'Choir' });
  await addEvent(bo.userId, { name: 'Chess' });
  const open = (userId: number) => renderScreen(ProfileEvents, { store, params: { userId } });
  const first = open(ann.userId);
  await screen.findByText('Choir');
  first.unmount();
  // Bo's first load fails, so nothing replaces Ann's list in the state.
  await control('POST', 'faults', { path: `users/${bo.userId}`, status: 503, times: 1 });
  const second = open(bo.userId);
  await waitFor(() => expect(calls.at(-1)!.url).toContain(`users/${bo.userId}`));
  // Lets the failed answer settle and the screen render again. Without this, the check below could
  // pass merely because it came too early.
  await act(async () => {});
  expect(screen.queryByText('Choir')).toBeNull();
  second.unmount();
  // The fault is used up by now, so opening the profile again loads Bo's own event.
  open(bo.userId);
  await screen.findByText('Chess');
});

// The params carry only the member's id and no name, so the title has to come from loaded data.
test('a list that was opened from a profile is named after its member, and leads back there', async () => {
  const { store } = await signInMember();
  const ann = await createMember({ firstName: 'Ann' });
  await addEvent(ann.userId, { name: 'Choir' });
  const params = { type: 'user', userId: ann.userId, areProfileEvents: true };
  renderScreen(EventsList, { store, params, routes: [ROUTES.userProfile()] });
  await screen.findByText("Ann's events");
  fireEvent.press(screen.getByLabelText('Back'));
  expect(await screen.findAllByText(ROUTES.userProfile())).toBeTruthy();
});

// Changes nothing but the name and looks at what the request holds. The event spans several days,
// so a form that knew only its start day would move its end.
test('a moderator corrects a name: the company’s event keeps its kind, its places and its last day', async () => {
  const places = { isCompany: true, locations: [103], department: 7, cost: 12 };
  const { store, id } = await withEvent(
    { name: 'Hike', isOthers: true, days: 4, hour: 9, hours: 30, ...places },
    { role: 'moderator' },
  );
  await store.dispatch(actions.getEventById(id));
  // The days are taken before the edit, as the request is compared with them afterwards.
  const { eventDateTime, eventEndDateTime } = selectors.getEvent(store.getState(), id)!;
  renderScreen(CreateEvent, { store, params: { id, isAdminCreated: true } });
  fireEvent.changeText(await screen.findByTestId('createEvent:id/name'), 'Long hike');
  fireEvent.press(screen.getByText('Save'));
  await waitFor(() => expect(editOf(id)).toBeTruthy());
  const body = editOf(id) as Record<string, unknown>;
  expect(body).toMatchObject({
    name: 'Long hike',
    type: 'company',
    start_date: dayjs(eventDateTime).format('YYYY-MM-DD'),
    end_date: dayjs(eventEndDateTime).format('YYYY-MM-DD'),
  });
  // Keeps those of the four names that the body holds; none may be there, since the moderator
  // touched none of them.
  expect(['locations', 'department', 'cost', 'picture'].filter((field) => field in body)).toEqual(
    [],
  );
  // The answer must reach the store too, so that other screens show the new name.
  await waitFor(() =>
    expect(selectors.getEvent(store.getState(), id)?.eventName).toBe('Long hike'),
  );
});

// The menu is looked for under three roles in turn, on a screen that stays open.
test('only a known moderator manages what others have made', async () => {
  const { store, id } = await withEvent({ name: 'Hike', isOthers: true });
  renderScreen(EventDetails, { store, params: { itemId: id } });
  await screen.findAllByText('Hike');
  const isOffered = (role?: string) => {
    // An undefined role stands for a member whose role is not known yet, and must offer no menu.
    // The void keeps the callback from returning a value, so act stays synchronous.
    act(() => void store.dispatch(core.retrieveCurrentUserInfoSuccess({ role })));
    return screen.queryByLabelText('Menu') !== null;
  };
  expect([isOffered(), isOffered('moderator'), isOffered('user')]).toEqual([false, true, false]);
});

// The time picker must reach back to midnight, not just to the start that the event already has.
test('an event can begin earlier on its day than it did', async () => {
  const { store, id } = await withEvent({ name: 'Breakfast', hour: 9 });
  await store.dispatch(actions.getEventById(id));
  renderScreen(CreateEvent, { store, params: { id } });
  fireEvent.press(await screen.findByTestId('createEvent:id/startTime'));
  await screen.findByText('Confirm');
  // The wheels show no text to search for, so they are found by their props.
  const [wheels] = screen.UNSAFE_getAllByProps({ mode: 'time', display: 'spinner' });
  const { value, minimumDate } = wheels!.props as { value: Date; minimumDate: Date };
  // The value is 9 o'clock and lies 9 hours after the minimum, which puts the minimum at 0:00 of
  // the same day.
  expect([dayjs(value).hour(), dayjs(value).diff(minimumDate, 'hour')]).toEqual([9, 9]);
});

// Presses Create four times: without a name, into a fault, with success, and once more after the
// success.
test('a refused form keeps what was typed; after a success nothing is sent again', async () => {
  const { store } = await signInMember();
  renderScreen(CreateEvent, { store, routes: [ROUTES.eventDetails()] });
  const name = await screen.findByTestId('createEvent:id/name');
  // The empty name stops this press in the form, so no request leaves.
  fireEvent.press(screen.getByText('Create'));
  await screen.findByText('Name is required');
  fireEvent.changeText(name, 'Picnic');
  await control('POST', 'faults', { path: '/events', method: 'POST', status: 503, times: 1 });
  // Counts the attempts to create, failed ones included. Joining posts to an address that ends in
  // an id, so it does not count.
  const sent = () =>
    calls.filter(({ method, url }) => method === 'POST' && url.endsWith('/events'));
  const create = () => act(async () => fireEvent.press(screen.getByText('Create')));
  await create();
  await waitFor(() => expect(store.getState().core.toasts).toHaveLength(2));
  expect(name.props.value).toBe('Picnic');
  // The fault is spent, so the same form now goes through without being typed again.
  await create();
  await waitFor(() => expect(selectors.getLastCreatedEventId(store.getState())).toBeTruthy());
  await create();
  // One failed and one successful request; the press after the success adds none.
  expect(sent()).toHaveLength(2);
  // Index 1 is the attempt that succeeded. A plain member's request names no type.
  expect(sent()[1]!.body).toMatchObject({ name: 'Picnic', privacy: 1 });
  expect(sent()[1]!.body).not.toHaveProperty('type');
  expect(await screen.findAllByText(ROUTES.eventDetails())).toBeTruthy();
});

// The id holds slashes and dots, which must not turn into a path to event 2.
test('an event that is gone says so, whatever its link holds', async () => {
  const { store } = await signInMember();
  renderScreen(EventDetails, { store, params: { itemId: '1/../2' } });
  await screen.findByText(/not currently available/);
  // Compares the whole list of toasts, so a second message about the same failure would break the
  // test.
  expect(store.getState().core.toasts.map(({ message }) => message)).toEqual([
    'This event is no longer available.',
  ]);
  expect(selectors.getEventError(store.getState(), '1/../2')).toBeUndefined();
  // The slashes arrive escaped, so the id stays one segment of the address.
  expect(calls.some(({ url }) => url.endsWith('events/1%2F..%2F2'))).toBe(true);
});
