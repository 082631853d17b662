/*
 * Sends links to the app in different states (signed in, signed out, closed and offline) and
 * checks which screen and tab they lead to. It also covers starts that go wrong: damaged stored
 * data, an uncaught error and an outdated app. The tests share a stage, but each opens a fresh
 * phone, so storage and sign-in don't carry over. Where a later start matters, a new page in the
 * same context or a reload stands for it.
 */
import assert from 'node:assert/strict';
import { after, before, test } from 'node:test';

import type { Page } from 'playwright-core';

import { openPhone, openStage, type Stage } from './harness';
import {
  back,
  deliver,
  DEMO,
  enterPassword,
  leaveApp,
  onScreen,
  openRoute,
  signIn,
  signOut,
  until,
} from './steps';

let stage: Stage;
before(async () => {
  stage = await openStage();
});
after(() => stage.close());

const pathOf = (page: Page) => new URL(page.url()).pathname;
/**
 * Compares the path alone, so a query such as `?from=mail` makes no difference.
 */
const isAt = (page: Page, path: string) => page.waitForURL((url) => url.pathname === path);
const isSelected = async (page: Page, tab: string) =>
  (await page.getByTestId(`tab:id/${tab}`).getAttribute('aria-selected')) === 'true';

test('a link opens its screen once, in its tab, above the first screen of the tab', async () => {
  const { page, errors } = await openPhone(stage);
  await signIn(page);
  // A missing one is told by a toast, which may slide under the press on "Back".
  const event = await stage.control<{ id: number }>('POST', 'members/1/events', { name: 'Picnic' });
  // Each case holds the link, the path it opens, the tab that must be selected, and the path that
  // one step back leads to.
  const cases = [
    ['tavlinlabs://groups/view/5', '/groups/view/5', 'explore', '/explore'],
    [
      `https://northwind.tavlinlabs.example/events/view/${event.id}?from=mail`,
      `/events/view/${event.id}`,
      'explore',
      '/explore',
    ],
    ['tavlinlabs://stream/view/31', '/stream/view/31', 'feeds', '/streams'],
    ['tavlinlabs://user/devices', '/user/devices', 'me', '/'],
  ] as const;
  for (const [link, path, tab, below] of cases) {
    await deliver(page, link);
    // Delivered twice on purpose: had the screen opened twice, one step back would stay on the
    // same path instead of reaching `below`.
    await deliver(page, link);
    await isAt(page, path);
    await until(`${link} belongs to the tab ${tab}`, () => isSelected(page, tab));
    await back(page);
    await isAt(page, below);
  }
  assert.deepEqual(errors, []);
});

test('a link that finds nobody signed in opens its screen after the sign-in, and never again', async () => {
  const launching = '/?link=https%3A%2F%2Fnorthwind.tavlinlabs.example%2Fchallenges%2Fview%2F12';
  const { page, errors } = await openPhone(stage, { path: launching });
  await enterPassword(page, DEMO.email, DEMO.password);
  await isAt(page, '/challenges/view/12');
  // A challenge has the whole screen, also in a tab that opens with it.
  await page.getByTestId('tab:id/explore').waitFor({ state: 'hidden' });

  await back(page);
  await signOut(page);
  // Arrives while nobody is signed in and leads to no known screen. After the sign-in the home tab
  // must be selected, so neither this link nor the earlier challenge may open.
  await deliver(page, 'tavlinlabs://nowhere/at/all');
  await signIn(page);
  // Leaves time for a remembered link to open, which would select another tab.
  await page.waitForTimeout(500);
  assert.ok(await isSelected(page, 'feeds'));
  assert.deepEqual(errors, []);
});

test('a member who comes back by a link meets its screen, and a reload keeps it', async () => {
  const { context, page } = await openPhone(stage);
  await signIn(page);
  await leaveApp(page);
  // Closes the page but keeps its context, and with it the stored sign-in that the next page
  // starts from.
  await page.close();

  const later = await context.newPage();
  await later.goto(`${stage.url}/?link=tavlinlabs%3A%2F%2Fgroups%2Fview%2F5`);
  await isAt(later, '/groups/view/5');
  await later.reload();
  await later.getByTestId('tab:id/explore').waitFor();
  assert.equal(pathOf(later), '/groups/view/5');
  // The home feed listens although the preview came up on another tab.
  await deliver(later, 'tavlinlabs://user/accounts');
  await isAt(later, '/user/accounts');
  // A screen that only an unopened tab holds opens with that tab.
  await openRoute(later, 'score');
  await onScreen(later, 'Your progress').waitFor();
});

test('damaged data does not stop the app; what does is recorded, and the next start is signed in', async () => {
  const { context, page } = await openPhone(stage);
  await signIn(page);
  await leaveApp(page);
  // Damages the state after the app was left and just before the page closes, so that the next
  // start reads it.
  await page.evaluate(() => {
    localStorage.removeItem('app/userSelectedLanguage');
    localStorage.setItem('app/state/general', JSON.stringify({ current_user: null }));
  });
  await page.close();

  // Without the platform's answers nothing mends the damaged state.
  const later = await context.newPage();
  // A handler that does nothing leaves the requests pending: they neither succeed nor fail.
  await context.route('**/v1/**', () => {});
  await later.goto(stage.url);
  await later.getByTestId('tab:id/feeds').waitFor();
  await later.evaluate(() => {
    // Thrown from a timer, the error is uncaught in the page; thrown directly, it would reject
    // `evaluate` and fail the test instead.
    setTimeout(() => {
      throw new TypeError('null is no step');
    });
  });
  await later.getByText('The app has stopped.').waitFor();
  const crash = await later.evaluate(
    () => JSON.parse(localStorage.getItem('app/lastCrash')!) as { error: string; stack: unknown[] },
  );
  assert.match(crash.error, /null/);
  assert.ok(crash.stack.length > 0);
  await later.getByText('Start it again').click();
  await later.getByTestId('tab:id/feeds').waitFor();
  // The message must stay away after the restart, so a crash that comes back gets half a second to
  // show.
  await later.waitForTimeout(500);
  assert.equal(await later.getByText('The app has stopped.').count(), 0);
});

test('an app that is too old asks for its update, and again after a step back', async () => {
  const client = 'outdated';
  // Placed before the phone opens, because the prompt is expected without any press.
  await stage.control('POST', 'faults', {
    client,
    path: 'check_version',
    body: { forceUpdate: true },
  });
  const { page, errors } = await openPhone(stage, { client });
  const prompt = page.getByText('It looks like your app is out of date', { exact: false });
  await prompt.waitFor();
  assert.equal(pathOf(page), '/', 'a modal has no address');
  await page.goBack();
  // The old prompt has to go first, or the next wait would be satisfied by it and not by a new
  // one.
  await prompt.waitFor({ state: 'detached' });
  await prompt.waitFor();
  assert.deepEqual(errors, []);
});

test('a screen that is first opened offline waits for the connection', async () => {
  const { context, page, errors } = await openPhone(stage);
  await signIn(page);
  // Cut off after the sign-in but before the accounts screen is first opened, so what that screen
  // needs can't be fetched.
  await context.setOffline(true);
  await deliver(page, 'tavlinlabs://user/accounts');
  // By its role: the home tab below may have failed to load as well, and is hidden from readers.
  const retry = page.getByRole('button', { name: 'Retry', exact: true });
  await retry.waitFor();
  // Nobody presses "Retry": the screen has to load by itself once the connection is back, and the
  // button has to go.
  await context.setOffline(false);
  await page.getByText('Manage linked accounts').waitFor();
  await retry.waitFor({ state: 'detached' });
  assert.deepEqual(errors, []);
});
