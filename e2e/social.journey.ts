/*
 * These journeys check what a member does with posts: reading and writing comments, reacting, and
 * joining an event from the feed. Posts and other people's comments are written by one fixed
 * author through the stage's control, while the member under test acts through the page. Faults
 * and delays are ordered for a client name before the press they are to meet. The second journey
 * goes on in a new page of the same browser context, which shares the storage of the first.
 */
import assert from 'node:assert/strict';
import { after, before, test } from 'node:test';

import { openPhone, openStage, type Stage } from './harness';
import {
  createMember,
  deliver,
  leaveApp,
  onScreen,
  openFeed,
  press,
  scrollTo,
  signIn,
  until,
} from './steps';

let stage: Stage;
before(async () => {
  stage = await openStage();
});
after(() => stage.close());

const AUTHOR = 12;
/**
 * Returns the id of the new post, from which the tests build the link to it and the test ids of
 * its buttons and reactions.
 */
const write = (post: object) =>
  stage.control<{ streamItemId: number }>('POST', `members/${AUTHOR}/posts`, post);

test('comments are read to the first one, written, refused, edited and deleted', async () => {
  const { streamItemId } = await write({ text: 'Long talk', comments: 5 });
  const { page, errors } = await openPhone(stage);
  await signIn(page, await createMember(stage));
  await deliver(page, `tavlinlabs://stream/view/${streamItemId}`);

  await onScreen(page, 'Comment 5').waitFor();
  // Only the last comments come with the post. The earlier ones have to be asked for.
  assert.equal(await onScreen(page, 'Comment 3').count(), 0);
  // A locator is looked up anew at each use, so this one serves for every later press, and its
  // count tells when nothing is left to load.
  const more = onScreen(page, 'See previous comments...');
  await more.click();
  await onScreen(page, 'Comment 1').waitFor();
  // Others go on writing; the post comes again with a reaction, and with its last comments alone.
  for (let index = 6; index <= 25; index += 1) {
    const comment = { commentedItemId: streamItemId, commentText: `Comment ${index}` };
    await stage.control('POST', `members/${AUTHOR}/comments`, comment);
  }
  await press(page, `reactionBtn:id/${streamItemId}`);
  await press(page, 'reactions:id/love');
  await onScreen(page, 'Comment 25').waitFor();
  // Each look presses at most once and then counts. The button goes away when the first comment is
  // reached, and that ends the wait.
  await until('all comments are shown', async () => {
    if (await more.isVisible()) await more.click();
    return !(await more.count());
  });
  // Comments 1 to 5 were read before the twenty others came, and the post then returned with its
  // last ones alone. The exact list shows a gap between the two parts, a comment shown twice, or a
  // wrong order, where a count of 25 could miss the last.
  const shown = await onScreen(page, /^Comment \d+$/).allTextContents();
  assert.deepEqual(
    shown,
    Array.from({ length: 25 }, (_, index) => `Comment ${index + 1}`),
  );

  const field = page.getByTestId('post:id/comment');
  await field.fill('You grumblefudge');
  await page.getByTestId('post:id/send').click();
  await page.getByText("Sorry, we can't post this").waitFor();
  await page.getByTestId('okInfoModal').click();
  // The refused text stays in the field, so that the member can change it rather than write it
  // again.
  assert.equal(await field.inputValue(), 'You grumblefudge');
  await field.fill('Fish & <chips>');
  await page.getByTestId('post:id/send').click();
  await page.getByRole('progressbar').first().waitFor({ state: 'detached' });

  await onScreen(page, 'Fish & <chips>').click();
  await page.getByRole('menuitem', { name: 'Edit comment' }).click();
  await page.getByTestId('commentEdit:id/text').fill('Salad');
  // Pressed twice: the second press must neither fail nor leave the editor open.
  await page.getByTestId('commentEdit:id/save').dblclick();
  await page.getByTestId('commentEdit:id/text').waitFor({ state: 'detached' });
  await onScreen(page, 'Salad').click();
  await page.getByRole('menuitem', { name: 'Delete comment' }).click();
  await page.getByText('Comment deleted').waitFor();
  await onScreen(page, 'Salad').waitFor({ state: 'detached' });
  assert.deepEqual(errors, []);
});

test('quick reactions stay over slow answers and a restart; an event is joined at the second try', async () => {
  const client = 'reacting';
  const { streamItemId } = await write({ text: 'React to this' });
  const { context, page, errors } = await openPhone(stage, { client });
  // The first press on the smiley asks again for what there is to choose from.
  await stage.control('POST', 'faults', { client, path: 'v1/emojis', status: 503, times: 1 });
  await openFeed(page, await createMember(stage));
  // Two slow answers, one for each reaction below. Nothing fails here, the answers only come 700
  // ms late.
  const fault = { client, path: 'v1/likes', method: 'POST', delay: 700, times: 2 };
  await stage.control('POST', 'faults', fault);
  for (const kind of ['love', 'fire']) {
    await page.getByTestId(`reactionBtn:id/${streamItemId}`).click();
    // The second tap falls on a sheet that slides away.
    await page.getByTestId(`reactions:id/${kind}`).dblclick();
    // The sheet has to be gone before the next round, or the press on the smiley would fall on it.
    await page.getByTestId(`reactions:id/${kind}`).waitFor({ state: 'detached' });
  }
  // The slash at the end keeps other posts out: without it, 12 would also match 123.
  const chips = page.locator(`[data-testid^="reaction:id/${streamItemId}/"]`);
  await chips.nth(1).waitFor();
  // Twelve looks 150 ms apart take at least 1.8 seconds, longer than both delays together. A late
  // answer to the first reaction that removed the second, or counted one twice, would show in
  // between.
  for (let look = 0; look < 12; look += 1) {
    assert.deepEqual(await chips.allTextContents(), ['1', '1']);
    await page.waitForTimeout(150);
  }

  const offers = page.getByTestId(/^joinBtn:id/).filter({ hasText: 'RSVP for event' });
  await scrollTo(page, offers);
  // The button is held by its own test id from here on. The locator above goes by the label and
  // would move on to another event once this one is joined.
  const join = page.getByTestId((await offers.first().getAttribute('data-testid'))!);
  const path = 'memberships/events';
  await stage.control('POST', 'faults', { client, path, method: 'POST', status: 503, times: 1 });
  await join.getByRole('button').click();
  await page.getByText('Error', { exact: true }).waitFor();
  await join.getByRole('button').click();
  await page.getByText('You have joined the event').waitFor();
  await join.waitFor({ state: 'detached' });
  // The state is saved when the app goes to the background, so this comes before the page is
  // closed.
  await leaveApp(page);
  await page.close();

  // Nothing answers yet, and the reactions are there at once.
  const later = await context.newPage();
  // A handler that neither answers nor passes a request on leaves it hanging. Whatever the new
  // page shows of the reactions must come from what was stored.
  await context.route('**/v1/**', () => {});
  await later.goto(stage.url);
  await later.getByTestId(`reaction:id/${streamItemId}/love`).waitFor();
  await later.getByTestId(`reaction:id/${streamItemId}/fire`).waitFor();
  assert.deepEqual(errors, []);
});
