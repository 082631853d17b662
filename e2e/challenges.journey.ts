/*
 * Plays two journeys around personal goals and challenges in a browser page that stands in for the
 * phone. Both tests share one stage, opened before the first and closed after the last, and each
 * makes a member of its own. What a member already has is put there through the stage's control
 * calls; the rest is done and checked on the page.
 */
import assert from 'node:assert/strict';
import { after, before, test } from 'node:test';

import { openPhone, openStage, type Stage } from './harness';
import { back, createMember, leaveApp, openScreen, signIn, until } from './steps';

let stage: Stage;
before(async () => {
  stage = await openStage();
});
after(() => stage.close());

test('a member sets a third goal and is told why there is no fourth', async () => {
  const member = await createMember(stage);
  // With these two solo challenges in place, the goal set below is the third.
  for (const name of ['Walk', 'Stretch']) {
    const plan = { name, isSolo: true, counts: [{ activity: 'Walking' }] };
    await stage.control('POST', `members/${member.userId}/challenges`, plan);
  }
  const { page, errors } = await openPhone(stage);
  await signIn(page, member);
  await openScreen(page, 'setPersonalGoal');
  await page.getByText('Set this goal').first().click();
  await page.getByText('Undo').waitFor();

  // Where the button is off, the browser keeps the press from everything around it.
  const off = page.getByText('Set this goal').nth(2);
  await off.scrollIntoViewIfNeeded();
  // Force skips Playwright's own checks, which would otherwise hold the click back while the
  // button is off.
  await off.click({ force: true, position: { x: 5, y: 5 } });
  await page.getByText('OK', { exact: true }).click();
  await page.getByText('Undo').click();
  await page.getByText('Undo').waitFor({ state: 'detached' });
  assert.deepEqual(errors, []);
});

test('a link that starts the app finds the session, and the challenges are there', async () => {
  const { page } = await openPhone(stage);
  await signIn(page, await createMember(stage));
  await leaveApp(page);
  await page.goto(`${stage.url}/challenges`);
  await page.getByText('Created by members').waitFor();

  // Whoever looks at one from far down in the list comes back to that place.
  const list = page.getByTestId('challenges:id/list');
  const place = () => list.evaluate(({ scrollTop }) => scrollTop);
  await list.hover();
  await page.mouse.wheel(0, 1400);
  await until('the list has scrolled', async () => (await place()) > 1000);
  const row = list.getByTestId('touchable:id/ChallengeListItem').nth(-3);
  // A trial click scrolls the row into view without pressing it, so the place is measured after
  // that scrolling.
  await row.click({ trial: true });
  const before = await place();
  await row.click();
  await back(page);
  // The place is read once, without retrying, so a late jump gets time to happen first.
  await page.waitForTimeout(500);
  assert.equal(await place(), before);
});
