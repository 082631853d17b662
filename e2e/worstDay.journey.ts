import assert from 'node:assert/strict';
import { after, before, test } from 'node:test';

import type { Page } from 'playwright-core';

import type { RouteKey } from '../src/core/routes';

import { openPhone, openStage, type Stage } from './harness';
import {
  createMember,
  deliver,
  enterPassword,
  isUncovered,
  onScreen,
  openFeed,
  openRoute,
  openScreen,
  readLogs,
  topOf,
  until,
} from './steps';

let stage: Stage;
before(async () => {
  stage = await openStage();
});
after(() => stage.close());

const client = 'worst';
const fail = (fault: object) => stage.control('POST', 'faults', { client, ...fault });
/** Every request of the signed-in app. */
const OF_APP = { path: '/v1/' };
const METHODS = ['GET', 'POST', 'PUT', 'DELETE'];
const failAll = (fault: object) =>
  Promise.all(METHODS.map((method) => fail({ ...OF_APP, method, ...fault })));
const recover = async () => {
  await fetch(`${stage.url}/control/faults`, { method: 'DELETE', headers: { 'x-client': client } });
};

const retryOn = (page: Page) =>
  page.getByTestId('loadingFailed:id/retry').and(page.locator(':not([aria-hidden="true"] *)'));

/** What a screen may say of nothing only when the platform has said so. */
const NOTHING =
  /^(There are no |No events|No partners|You have no |The content you|It looks like you|Looks like there|Hmm… we can't)/;

/** A tab, a link, or a route with its parameters. */
type Way = string | [RouteKey, object?];

async function open(page: Page, way: Way): Promise<void> {
  if (typeof way !== 'string') return openRoute(page, ...way);
  if (way.startsWith('tab:')) await topOf(page.getByTestId(way)).click();
  else await deliver(page, way);
}

async function startPost(page: Page): Promise<void> {
  await page.getByText('Share something…').click();
  await page.getByTestId('postEditor:id/text').waitFor();
}

test('a day on which everything fails loses nothing and ends well', async () => {
  const member = await createMember(stage);
  const { context, page: first, errors } = await openPhone(stage, { client });
  let page = first;
  /** The phone ends the app, and the member opens it again. */
  const restart = async () => {
    await page.close();
    page = await context.newPage();
    page.on('pageerror', ({ message }) => errors.push(message));
    await page.goto(stage.url);
    await page.getByText(/^Welcome, /).waitFor();
  };
  await openFeed(page, member);
  const path = `members/${member.userId}`;
  const { streamItemId } = await stage.control<{ streamItemId: number }>('POST', `${path}/posts`, {
    text: 'Good morning',
  });
  const colleague = await createMember(stage, { firstName: 'Zora', lastName: 'Quill' });
  const liked = { likedItemType: 'stream', likedItemId: streamItemId };
  /** What the phone knows nothing of yet, what it shows once the platform answers, and how that refuses first. */
  const screens: [Way, string | RegExp, number?][] = [
    ['tab:id/explore', 'Library'],
    ['tavlinlabs://groups', 'Recently added'],
    [`tavlinlabs://stream/view/${streamItemId}`, 'Good morning'],
    [['rewardsDetails'], /^It looks like you have not made any transactions/, 429],
    [['leaderboard'], 'Operations', 403],
    [['eventsList', { type: 'recommended' }], 'Recommended'],
    [['nameEditor'], 'Save', 404],
    [['personalEditor'], 'Gender'],
    [['biometricsEditor'], 'Save', 429],
    [['notificationsEmailsSettings'], /^I would like to be notified/, 403],
    [['userProfile', { id: colleague.userId }], 'Zora Quill', 404],
    [['inviteToCommunity', { entity: 'group', entityId: 1 }], /^Aisha /],
    [['likes', liked], 'Thumbs up received'],
    [['reactionsList', liked], 'All'],
  ];

  // The platform goes down or refuses, and each screen says so, offers another try and recovers by it.
  for (const [way, content, status = 503] of screens) {
    await failAll({ status });
    await open(page, way);
    await retryOn(page).first().waitFor();
    assert.equal(await onScreen(page, NOTHING).count(), 0, String(way));
    await recover();
    await retryOn(page).first().click();
    await onScreen(page, content).first().waitFor();
    await retryOn(page).first().waitFor({ state: 'detached' });
    await isUncovered(page);
  }

  // A post: refused, then carried out without an answer. The text stays until the app knows that it has arrived.
  await deliver(page, 'tavlinlabs://streams');
  await page.getByText('Top posts').scrollIntoViewIfNeeded();
  await startPost(page);
  const text = () => page.getByTestId('postEditor:id/text');
  const post = () => page.getByTestId('postEditor:id/post');
  await text().fill('What a day');
  for (const fault of [{ status: 500 }, { isCut: 'answer' }]) {
    await fail({ path: 'stream_items', method: 'POST', times: 1, ...fault });
    await post().click();
    const told = topOf(page.getByText('Something went wrong', { exact: false }));
    await told.click();
    await told.waitFor({ state: 'detached' });
    await isUncovered(page);
    assert.equal(await text().inputValue(), 'What a day');
  }
  await post().click();
  await text().waitFor({ state: 'detached' });
  await onScreen(page, 'What a day').first().waitFor();

  // The app is closed while an activity is on its way, and comes back to a platform that is down.
  await openScreen(page, 'trackActivityForm');
  await page.getByTestId('chooseActivity:id/search').fill('Running');
  await topOf(page.getByText('Running (km)', { exact: true })).click();
  const today = new Date().toLocaleDateString('en-CA');
  await page.getByTestId(`checkbox/${today}`).click();
  await page.keyboard.type('3');
  // The platform carries it out, and the phone never learns of it.
  await fail({ path: 'activity_logs', method: 'POST', isCut: 'answer', times: 1 });
  await page.getByTestId('trackActivity:id/done').click();
  await until('the activity arrives', async () => (await readLogs(stage, member)).length > 0);
  await failAll({ status: 503 });
  await restart();
  await retryOn(page).first().waitFor();
  await recover();
  await retryOn(page).first().click();
  await onScreen(page, 'Ride to work').first().waitFor();
  assert.deepEqual(await readLogs(stage, member), [`${today} Running 3`]);

  // Nothing more fits on the phone: the app goes on, and what is tracked counts.
  await page.evaluate(() => {
    Storage.prototype.setItem = () => {
      throw new DOMException('Full', 'QuotaExceededError');
    };
  });
  for (const tab of ['explore', 'me', 'notifications', 'more']) {
    await page.getByTestId(`tab:id/${tab}`).click();
    await isUncovered(page);
  }
  await page.getByTestId('tab:id/feeds').click();

  // The session is ended from outside while a post is sent. Once signed in again, all is as it was.
  await page.getByText('Top posts').scrollIntoViewIfNeeded();
  await startPost(page);
  await text().fill('Anybody there?');
  await stage.control('DELETE', `members/${member.userId}/sessions`);
  await post().click();
  const farewell = page.getByText('Your session has expired', { exact: false });
  await farewell.waitFor();
  assert.equal(await text().inputValue(), 'Anybody there?');
  await page.getByText('OK', { exact: true }).click();
  await enterPassword(page, member.email, member.password);
  await page.getByText(/^Welcome, /).waitFor();
  await farewell.waitFor({ state: 'detached' });
  // Nothing lies over the tabs.
  await page.getByTestId('tab:id/more').click();
  assert.deepEqual(errors, []);
});
