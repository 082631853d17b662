/*
 * These journeys check that the app's announcements and explanations come back until a member
 * answers them, and stay away afterwards. Both do the same in turn: dismiss the card by going
 * back, see it return, close it by its button, and see that it doesn't return. What was answered
 * has to outlast a reload in the first journey and a second visit to the screen in the other.
 */
import assert from 'node:assert/strict';
import { after, before, test } from 'node:test';

import type { Page } from 'playwright-core';

import { openPhone, openStage, type Stage } from './harness';
import { back, openScreen, signIn, topOf } from './steps';

let stage: Stage;
before(async () => {
  stage = await openStage();
});
after(() => stage.close());

/**
 * This is met at once when the text was never there, so callers wait for it to appear first.
 */
const isGone = (page: Page, text: string) => page.getByText(text).waitFor({ state: 'detached' });

test('an announcement comes back until it is closed', async () => {
  const { page, errors } = await openPhone(stage);
  await signIn(page, { email: 'nina@vosk.example', password: 'walkwell' });
  const title = 'Need support for your mental health?';
  await page.getByText(title).waitFor();
  // Going back hides the announcement but doesn't count as closing it, so it is due again after
  // the reload.
  await page.goBack();
  await isGone(page, title);

  await page.reload();
  await page.getByText(title).waitFor();
  await page.getByText('Close', { exact: true }).click();
  await isGone(page, title);

  await page.reload();
  // The count below doesn't wait. This text shows that the home screen has loaded, so a missing
  // announcement is not just one that is late.
  await page.getByText('Library picks for you').waitFor();
  assert.equal(await page.getByText(title).count(), 0);
  assert.deepEqual(errors, []);
});

test('how a friend is removed is explained once, with an arrow that ends at the icon', async () => {
  // A small screen, where the card has the least room beside the icon it points to.
  const { page, errors } = await openPhone(stage, { size: { width: 320, height: 568 } });
  await signIn(page);
  const title = 'Managing friends & family';
  const openFriends = async () => {
    await openScreen(page, 'settings');
    await topOf(page.getByText('Find friends & family', { exact: true })).click();
  };
  await openFriends();
  await page.getByText('Got it!').click();
  await page.getByText(title).waitFor();
  // A trial runs the checks of a click without pressing. It ends once the button stands still and
  // can be reached, so the positions measured next are final.
  await page.getByText('Got it!').click({ trial: true });
  const icon = await page
    .getByLabel(/^Added to friends & family: /)
    .first()
    .boundingBox();
  const button = await page.getByText('Got it!').boundingBox();
  // Positions grow downwards: a button at 300 that is 40 high ends at 340, and the icon has to
  // begin below that.
  assert.ok(button!.y + button!.height < icon!.y, 'the card covers the icon');
  await page.goBack();
  await isGone(page, title);
  await back(page);

  // The card was left by going back, so it is shown again. This time it is answered, and that is
  // what must be remembered.
  await openFriends();
  await page.getByText(title).waitFor();
  await page.getByText('Got it!').click();
  await isGone(page, title);
  await back(page);

  await openFriends();
  // The friends are drawn by then, so the explanation would have its icon to point to and could
  // appear.
  await page
    .getByLabel(/^Added to friends & family: /)
    .first()
    .waitFor();
  assert.equal(await page.getByText(title).count(), 0);
  assert.deepEqual(errors, []);
});
