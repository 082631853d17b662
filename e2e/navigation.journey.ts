/*
 * Drives the app in a browser page through two kinds of input: touches that follow each other too
 * fast, and Escape pressed as the Android back key. The tests share one stage, opened before the
 * first and closed after the last, but each opens its own phone and signs in a newly made member,
 * so no account carries state from one to the next. Each ends by checking that the error list
 * handed out by openPhone is still empty.
 */
import assert from 'node:assert/strict';
import { after, before, test } from 'node:test';

import type { Locator } from 'playwright-core';

import { openPhone, openStage, type Stage } from './harness';
import { back, choose, createMember, openRoute, openScreen, signIn } from './steps';

let stage: Stage;
before(async () => {
  stage = await openStage();
});
after(() => stage.close());

/** Two taps on one place, the second while the screen that the first one opened comes in. */
async function tapTwice(element: Locator): Promise<void> {
  // A trial click waits until the element is visible, still and able to take a press, but does not
  // press it. The place is then measured once, because both taps have to land there even when the
  // element has gone.
  await element.click({ trial: true });
  const { x, y, width, height } = (await element.boundingBox())!;
  // Raw coordinates are tapped, as a locator would wait for its element and miss the moment
  // between two screens. A box at x 20 that is 100 wide is tapped at 20 + 100 / 2 = 70.
  const tap = () => element.page().touchscreen.tap(x + width / 2, y + height / 2);
  await tap();
  await tap();
}

for (const os of ['ios', 'android']) {
  test(`a second tap presses nothing on the screen that the first one opens, on ${os}`, async () => {
    const { page, errors } = await openPhone(stage, { path: `/?os=${os}` });
    await signIn(page, await createMember(stage));
    await tapTwice(page.getByTestId('dash:id/trackActivity'));
    const activity = page.getByText('Acrobatics (min)', { exact: true });
    await tapTwice(activity);
    await activity.last().waitFor();
    const days = page.getByRole('checkbox');
    await days.last().click();
    // One ticked box shows that no second tap reached a day. A stray tick would make the count
    // two, or zero if it had hit the last day and this click took it back.
    assert.equal(await page.getByRole('checkbox', { checked: true }).count(), 1);
    assert.equal(await days.count(), 5);
    assert.deepEqual(errors, []);
  });
}

test('Escape is the back key of the Android preview: a screen may answer it, and else it closes', async () => {
  const { context, page, errors } = await openPhone(stage, { path: '/?os=android' });
  await signIn(page, await createMember(stage));
  await openScreen(page, 'trackActivityForm');
  await page.getByText('Show my activity log').click();
  const log = page.getByTestId('activityModal/:back');
  await log.waitFor();
  // The log slides out before it closes, and takes nothing with it.
  await page.keyboard.press('Escape');
  await log.waitFor({ state: 'detached' });
  // The pause gives a wrong second closing time to happen. Without it the search field could be
  // visible merely because its screen had not begun to leave.
  await page.waitForTimeout(500);
  const search = page.getByTestId('chooseActivity:id/search');
  assert.ok(await search.isVisible());
  await page.keyboard.press('Escape');
  await search.waitFor({ state: 'detached' });

  // A form asks before it drops what was typed, as its own button does.
  await openScreen(page, 'settings');
  await choose(page, 'Account');
  const name = page.getByTestId('profile:id/preferredName');
  await name.fill('Mimi');
  await page.keyboard.press('Escape');
  await page.getByText('Unsaved changes').waitFor();
  await page.keyboard.press('Escape');
  await page.getByText('Unsaved changes').waitFor({ state: 'detached' });
  // The second Escape answered the question and not the form, so the typed name has to be there
  // still.
  assert.equal(await name.inputValue(), 'Mimi');
  await back(page);
  await choose(page, 'Discard changes');
  await name.waitFor({ state: 'detached' });

  // While a post is sent the key does nothing there, and leads back from a screen above.
  await openRoute(page, 'feedPostEditor');
  const post = page.getByRole('textbox').last();
  await post.fill('Hello all');
  // It is never answered.
  await context.route('**/stream_items', () => {});
  await choose(page, 'Post');
  await page.getByRole('progressbar').waitFor();
  await page.keyboard.press('Escape');
  await openRoute(page, 'feedback');
  const feedback = page.getByText('Give feedback', { exact: true });
  await feedback.waitFor();
  await page.keyboard.press('Escape');
  await feedback.waitFor({ state: 'detached' });
  await page.getByRole('progressbar').waitFor();
  assert.deepEqual(errors, []);
});
