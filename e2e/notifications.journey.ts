/*
 * Follows notices from the platform to what the phone shows: a badge on the tab, rows in the list,
 * a card for important ones, or a screen opened by a push. Notices, posts and comments are stored
 * through stage.control, while the push helper posts a message into the page itself and stores
 * nothing. So a test first creates what is to be seen, and then lets the app find it through a
 * push, a sign-in or the passing of time. The stage is shared, and each test makes its own members
 * and phone.
 */
import assert from 'node:assert/strict';
import { after, before, test } from 'node:test';

import type { Page } from 'playwright-core';

import { openPhone, openStage, type Stage } from './harness';
import {
  back,
  choose,
  createMember,
  onScreen,
  scrollTo,
  signIn,
  type Member,
  topOf,
} from './steps';

let stage: Stage;
before(async () => {
  stage = await openStage();
});
after(() => stage.close());

const send = ({ userId }: Member, notice: object) =>
  stage.control<{ notificationId: number }>('POST', `members/${userId}/notifications`, notice);
/**
 * Resolves to the id of the stream item, which the tests put into a comment or a push to point
 * back at this post.
 */
const post = async ({ userId }: Member, text: string) =>
  (await stage.control<{ streamItemId: number }>('POST', `members/${userId}/posts`, { text }))
    .streamItemId;

/** A push message that reaches the phone while the app runs. */
const push = (page: Page, payload: object, isOpened = false) =>
  page.evaluate((message) => window.postMessage(message, '*'), { push: payload, isOpened });

const openCentre = (page: Page) => page.getByTestId('tab:id/notifications').click();
/**
 * The text is matched whole, so a count of 1 is not found in a badge that reads 10. It is a string
 * because a large count reads "9+".
 */
const badge = (page: Page, count: string) =>
  page.getByTestId('tab:id/notifications').getByText(count, { exact: true });

test('a colleague’s comment becomes a badge, a row and the opened post', async () => {
  const member = await createMember(stage);
  const colleague = await createMember(stage, { firstName: 'Zelda', lastName: 'Quist' });
  const about = { entityType: 'user', entityId: colleague.userId };
  // Being read already, this notice stays out of the badge, which has to read 1 after the comment
  // alone. Its row is needed further down.
  await send(member, { about, isRead: true, message: 'Say hello to Zelda' });
  // The size of 6 goes with the "7 attendees" pressed later, so the two have to be changed
  // together.
  await stage.control('POST', `members/${colleague.userId}/events`, { name: 'Moon walk', size: 6 });
  const commentedItemId = await post(member, 'Sunrise from the bridge');
  const { page, errors } = await openPhone(stage);
  await signIn(page, member);
  const comment = { commentedItemId, commentText: 'Wish I had been there!' };
  await stage.control('POST', `members/${colleague.userId}/comments`, comment);
  // The push names no screen and just makes the running app look for news. It comes after the
  // comment is stored, so that there is something to find.
  await push(page, {});
  await badge(page, '1').waitFor();

  await openCentre(page);
  const row = page.getByRole('button', { name: 'commented on your post: Sunrise' });
  await row.waitFor();
  // Opening the list is enough to clear the badge. The mark on the row itself is checked after the
  // row has been pressed.
  await badge(page, '1').waitFor({ state: 'detached' });
  await row.click();
  await onScreen(page, 'Wish I had been there!').waitFor();
  await back(page);
  await row.getByTestId('notifications:id/new').waitFor({ state: 'detached' });

  // A profile lies within the tab here, while what it explains opens above the tabs.
  await choose(page, 'Say hello to Zelda');
  await choose(page, 'Learn more about friends & family');
  await choose(page, 'Got it!');
  await page.getByText('Got it!').waitFor({ state: 'detached' });
  await onScreen(page, 'Zelda Quist').waitFor();
  // Whom the member meets on the way has a page of their own above.
  await choose(page, 'Moon walk');
  await choose(page, '7 attendees');
  await choose(page, 'Liam Schäfer');
  await onScreen(page, 'Add to friends & family').waitFor();
  // Going back has to end at the attendees, which shows that the profile lay above them and did
  // not take their place.
  await back(page);
  await onScreen(page, 'Attendees').waitFor();
  assert.deepEqual(errors, []);
});

test('pages lead to the last unread notification, and all can be marked as read', async () => {
  const client = 'pages';
  const member = await createMember(stage);
  // It is older than all others, and stands at the end of each page.
  await send(member, { isPriority: true, hoursAgo: 5000, message: 'Welcome' });
  // Awaiting each call fixes the order, with Notice 60 as the newest and Notice 1 as the oldest of
  // the numbered ones. With the welcome that makes 61 unread, hence the "9+".
  for (let index = 1; index <= 60; index += 1) await send(member, { message: `Notice ${index}.` });
  const { page, errors } = await openPhone(stage, { client });
  await signIn(page, member);
  await badge(page, '9+').waitFor();
  // What is marked leaves nothing to load.
  const fault = { client, path: 'notifications/read', status: 503, times: 1 };
  // The fault has to be stored before the list opens, since opening it is what sends the request.
  // With times at 1 it is used up there, and marking everything later goes through.
  await stage.control('POST', 'faults', fault);
  await openCentre(page);
  await page.getByText('Notice 60.').waitFor();
  await page.getByRole('alert').click();

  // A part of the row's text is enough here, but the full stop matters: "Notice 1." is not
  // contained in "Notice 10." or "Notice 19.".
  const first = page.getByText('Notice 1.', { exact: false });
  await scrollTo(page, first);
  // A mark has to be seen first, or the count of zero below would hold even if nothing had been
  // marked.
  await page.getByTestId('notifications:id/new').first().waitFor();
  await topOf(page.getByTestId('headerRight')).click();
  await page.getByText('Mark all notifications as read').click();
  await page.getByText('All notifications marked as read').waitFor();
  assert.equal(await page.getByTestId('notifications:id/new').count(), 0);
  assert.deepEqual(errors, []);
});

test('one important update shows itself after the sign-in, later ones are summed up', async () => {
  const member = await createMember(stage);
  const { context, page, errors } = await openPhone(stage);
  // The page is loaded anew after this, so that the app's timers belong to the controlled clock
  // from its start. The jump of five minutes below depends on that.
  await context.clock.install();
  await page.reload();
  // Dated after the session's start.
  const notice = { isPriority: true, hoursAgo: -0.05, title: 'Flu shots' };
  await send(member, { ...notice, message: 'On Thursday, second floor' });
  await signIn(page, member);
  const card = page.getByTestId('notifications:id/important');
  await card.getByText('On Thursday, second floor').waitFor();
  // The card leaves without being pressed. It has to be gone before the second notice is sent, so
  // that the next text belongs to a new card.
  await card.waitFor({ state: 'detached' });

  await send(member, { ...notice, message: 'On Friday, too' });
  // The jump is five minutes, written as minutes and seconds. The second notice is stored before
  // it, and the card then counts both, the one already shown included.
  await context.clock.fastForward('05:00');
  await card.getByText('You have 2 important updates').click();
  await page.getByTestId('notifications:id/list').getByText('On Friday, too').waitFor();
  assert.equal(await card.count(), 0);
  assert.deepEqual(errors, []);
});

test('a push opens its screen, whether it starts the app or is tapped while it runs', async () => {
  const member = await createMember(stage);
  const [first, second] = [await post(member, 'First snow'), await post(member, 'Last leaves')];
  const toPost = (id: number) => ({
    aps: {
      notification_action_entity_type: 'stream',
      notification_action_type: 'view',
      notification_action_entity_id: id,
    },
  });
  // The same payload serves both ways in: as encoded JSON in the address when a push starts the
  // app, and as a posted message while it runs.
  const path = `/?push=${encodeURIComponent(JSON.stringify(toPost(first)))}`;
  const { page, errors } = await openPhone(stage, { path });
  await signIn(page, member);
  await page.waitForURL(`**/stream/view/${first}`);
  await topOf(page.getByText('First snow')).waitFor();
  await push(page, toPost(second), true);
  await topOf(page.getByText('Last leaves')).waitFor();
  // One that names nothing leads to the list.
  await push(page, {}, true);
  // This member was sent no notices, so the list shows its text for being empty.
  await page.getByText("You're up to date").waitFor();
  assert.deepEqual(errors, []);
});
