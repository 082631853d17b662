/*
 * Follows events from both sides: a host who makes, changes and deletes one, a guest who joins and
 * leaves one, and a visitor who reaches a colleague's profile through one. All tests share a
 * stage, while members and events are made anew in each. Links open the screens directly, so the
 * way back is checked as well as the way in. Two tests let a request fail once, to show that a
 * second try works.
 */
import assert from 'node:assert/strict';
import { after, before, test } from 'node:test';

import type { Page } from 'playwright-core';

import { openPhone, openStage, type Stage } from './harness';
import { back, choose, createMember, deliver, type Member, menu, signIn, topOf } from './steps';

let stage: Stage;
before(async () => {
  stage = await openStage();
});
after(() => stage.close());

/**
 * It gives no answer but waits: a text that doesn't come ends the test with a timeout.
 */
const isShown = (page: Page, text: string) => topOf(page.getByText(text)).waitFor();

/**
 * The event is made on behalf of this member, and only its id is handed on, since links and faults
 * are built from it.
 */
const addEvent = async ({ userId }: Member, fields: object) =>
  (await stage.control<{ id: number }>('POST', `members/${userId}/events`, fields)).id;

async function openEvents(page: Page): Promise<void> {
  // The link works from any screen; the wait makes sure that the list is there before a button on
  // it is pressed.
  await deliver(page, 'tavlinlabs://events');
  await page.getByTestId('events:id/all').waitFor();
}

test('an event is made, refused once, saved, changed and deleted', async () => {
  const member = await createMember(stage);
  const client = 'host';
  const { page, errors } = await openPhone(stage, { client });
  await signIn(page, member);
  await openEvents(page);
  await topOf(page.getByLabel('Create', { exact: true })).click();
  await page.getByTestId('createEvent:id/name').fill('Roof Picnic');
  await page.getByTestId('createEvent:id/description').fill('Bring a blanket.');
  // Dates are entered as year, month and day and times on the 24-hour clock, whatever form the
  // field shows afterwards. Nothing is taken over before "Confirm".
  const pick = async (field: string, value: string) => {
    await page.getByTestId(`createEvent:id/${field}`).click();
    await page.getByTestId('datePicker:id/input').fill(value);
    await choose(page, 'Confirm');
  };
  // Adds whole days in milliseconds and keeps the first ten characters of the ISO form:
  // "2031-03-05T09:00:00.000Z" becomes "2031-03-05".
  const dayIn = (days: number) => new Date(Date.now() + days * 86400000).toISOString().slice(0, 10);
  await pick('startDate', dayIn(3));
  await pick('startTime', '18:30');
  // Only a time is picked for the end; the test leaves its day to the form.
  await pick('endTime', '20:00');

  const body = { displayMessage: 'Please try again tomorrow.' };
  // One refusal for this phone only, so the same form goes through when "Create" is pressed again.
  const fault = { path: '/events', method: 'POST', status: 503, times: 1, client, body };
  await stage.control('POST', 'faults', fault);
  await choose(page, 'Create');
  await isShown(page, body.displayMessage);
  // Nothing is lost, and the form is still there.
  await choose(page, 'Create');
  await isShown(page, 'Event created successfully.');
  // The form has to close first, so that the description is then looked for on the event's own
  // page.
  await page.getByTestId('createEvent:id/name').waitFor({ state: 'detached' });
  await isShown(page, 'Bring a blanket.');

  await menu(page);
  await choose(page, 'Edit event');
  await page.getByTestId('createEvent:id/name').fill('Garden Picnic');
  // On another day it takes place at the same time.
  await pick('startDate', dayIn(5));
  // The field shows 18:30 as "6:30 PM". Looking for the value through a locator waits until the
  // new day has been worked in, where reading it once might come too early.
  await page.getByTestId('createEvent:id/startTime').locator('[value="6:30 PM"]').waitFor();
  await page.getByTestId('createEvent:id/endTime').locator('[value="8:00 PM"]').waitFor();
  await choose(page, 'Save');
  await isShown(page, 'Event updated successfully.');
  await page.getByTestId('createEvent:id/name').waitFor({ state: 'detached' });
  await isShown(page, 'Garden Picnic');

  await menu(page);
  await choose(page, 'Delete event');
  await isShown(page, 'Are you sure you want to delete this event?');
  await page.getByText('I understand this cannot be undone').click();
  // The menu entry and the confirming button bear the same words. The second press counts only
  // after the box above is ticked.
  await choose(page, 'Delete event');
  await isShown(page, 'Event deleted successfully.');
  await page.getByTestId('events:id/all').waitFor();
  assert.deepEqual(errors, []);
});

test('a link opens an event, which is joined at the second try, read and left', async () => {
  const member = await createMember(stage);
  // Three people attend before the member does: joining makes it "4 attendees", and leaving brings
  // back "3 attendees".
  const id = await addEvent(member, { name: 'Lantern Walk', isInvited: true, size: 3 });
  const otherId = await addEvent(member, { name: 'Paper Boats' });
  // Both posts go to the stream of the first event, one about that event itself and one about the
  // other, so that a press on each name can be compared.
  const feed = { type: 'event', id };
  const tellOf = (about: number) =>
    stage.control<{ streamItemId: number }>('POST', `members/${member.userId}/posts`, {
      kind: 'add_event',
      feed,
      about: { type: 'event', id: about },
    });
  await tellOf(id);
  await tellOf(otherId);
  const client = 'guest';
  const { page, errors } = await openPhone(stage, { client });
  await signIn(page, member);
  await deliver(page, `tavlinlabs://events/view/${id}`);
  await isShown(page, 'Lantern Walk');
  const body = { displayMessage: 'The list is being written.' };
  // The path holds the event's id, so only joining this event is refused, and only once.
  const path = `memberships/events/${id}`;
  await stage.control('POST', 'faults', {
    path,
    method: 'POST',
    status: 503,
    times: 1,
    client,
    body,
  });
  await page.getByTestId('event:id/join').click();
  await isShown(page, body.displayMessage);
  await page.getByTestId('event:id/join').click();
  await choose(page, 'Stream');
  await isShown(page, 'Share something…');
  // Its own name opens nothing new; another event opens above.
  await choose(page, 'Lantern Walk');
  await choose(page, 'Paper Boats');
  await isShown(page, '1 attendee');
  // A single step back has to reach the stream again. Had the event's own name opened another
  // page, that page would lie in between.
  await back(page);
  await isShown(page, 'Share something…');
  await choose(page, '4 attendees');
  await isShown(page, 'Attendees');
  await back(page);
  await menu(page);
  // The entry in the menu comes first, then the button with the same words that confirms it.
  await choose(page, 'Leave event');
  await choose(page, 'Leave event');
  await page.getByTestId('event:id/join').waitFor();
  await isShown(page, '3 attendees');
  await back(page);
  // An event opened by a link has the explore tab beneath it, so going back doesn't leave the
  // member without a screen.
  await page.waitForURL(/explore$/);
  assert.deepEqual(errors, []);
});

test('a colleague’s events lead back to their profile', async () => {
  const member = await createMember(stage);
  const colleague = await createMember(stage, { firstName: 'Zelda', lastName: 'Quist' });
  // The event belongs to the colleague, who is its one attendee, so the list of attendees leads to
  // their profile.
  const id = await addEvent(colleague, { name: 'Kite Day' });
  const { page, errors } = await openPhone(stage);
  await signIn(page, member);
  await deliver(page, `tavlinlabs://events/view/${id}`);
  await choose(page, '1 attendee');
  await choose(page, 'Zelda Quist');
  // This button serves as the sign that the profile is on the screen.
  const profile = page.getByText('Add to friends & family');
  await profile.waitFor();
  // The explore tab below may show the same card.
  await topOf(page.getByTestId(`touchable:id/event/${id}`)).click();
  // The profile has to be gone before going back; otherwise the wait after it would be met by the
  // old screen and prove nothing.
  await profile.waitFor({ state: 'detached' });
  await topOf(page.getByTestId('event:id/join')).waitFor();
  await back(page);
  await profile.waitFor();
  await choose(page, 'View all');
  await isShown(page, "Zelda's events");
  // The same holds for the list of all events: the profile must leave first, so that finding it
  // again shows a real return.
  await profile.waitFor({ state: 'detached' });
  await back(page);
  await profile.waitFor();
  assert.deepEqual(errors, []);
});
