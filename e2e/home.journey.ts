/*
 * Checks two things about the home tab: that its button brings the head of the feed back into
 * view, and that the feed recovers from a failed or slow load. Both tests share one stage, but
 * each opens its own phone and member. Listeners for requests, answers and popups are set up
 * before the action that causes them, or a quick one would be missed.
 */
import assert from 'node:assert/strict';
import { after, before, test } from 'node:test';

import { openPhone, openStage, type Stage } from './harness';
import { createMember, leaveApp, press, scrollTo, signIn, until } from './steps';

let stage: Stage;
before(async () => {
  stage = await openStage();
});
after(() => stage.close());

test('the home button leads back to the top of the feed from wherever the member is', async () => {
  const { page, errors } = await openPhone(stage);
  const asked: (string | null)[] = [];
  page.on('request', (request) => {
    const { pathname, searchParams } = new URL(request.url());
    if (pathname.endsWith('resource_links')) asked.push(searchParams.get('offset'));
  });
  await signIn(page, await createMember(stage));
  const head = page.getByTestId('dash:id/trackActivity');
  // Asks what is really painted at the middle of the head: at x 20 and width 100 it looks at 70. A
  // screen on top gives a foreign element, and a point outside the window gives null; both count
  // as not shown.
  const isHeadShown = () =>
    head.evaluate((element) => {
      const { x, y, width, height } = element.getBoundingClientRect();
      return element.contains(document.elementFromPoint(x + width / 2, y + height / 2));
    });
  const comesBack = () => until('the head of the home tab comes back', isHeadShown);

  await page.getByTestId('resourceLinks:id/all').click();
  // Forgets the offsets asked for so far, so that the check below sees the pages that scrolling
  // fetched.
  asked.length = 0;
  await scrollTo(page, page.getByText('All phone numbers'));
  assert.deepEqual(asked.slice(-2), ['10', '20']);
  const opened = page.waitForEvent('popup');
  await page.getByText('All phone numbers').click();
  await (await opened).getByText('This page belongs to the programme').waitFor();
  await (await opened).close();

  // From a pushed screen, from the middle of the feed, and from another tab.
  await press(page, 'tab:id/feeds');
  await page.getByTestId('resourceLinks:id/list').waitFor({ state: 'detached' });
  assert.equal(await isHeadShown(), false);
  await press(page, 'tab:id/feeds');
  await comesBack();
  await press(page, 'tab:id/explore');
  await page.getByText('Communities', { exact: true }).waitFor();
  assert.equal(await isHeadShown(), false);
  await press(page, 'tab:id/feeds');
  await comesBack();

  // A short leaderboard shows its rows, however far down the last one was read.
  await press(page, 'dash:id/second');
  const thirtieth = page.getByTestId(/^leaderboardItem:id/).nth(30);
  await thirtieth.scrollIntoViewIfNeeded();
  await thirtieth.hover();
  // A sideways wheel of one screen width, 390 on the default phone, moves on to the next
  // leaderboard.
  await page.mouse.wheel(page.viewportSize()!.width, 0);
  const first = page.getByText('People & Culture', { exact: true });
  // A row without a box counts as 0 and one scrolled off the top is negative, so neither is in
  // sight.
  const isInSight = async () => ((await first.boundingBox())?.y ?? 0) > 0;
  await until('the first row is in sight', isInSight);
  assert.deepEqual(errors, []);
});

test('a home tab that nothing answers offers to try again, fills then, and goes on however slow the next start is', async () => {
  const client = 'home';
  const { page, errors } = await openPhone(stage, { client });
  // Set before the sign-in, so that the feed's first request meets it; the retry then gets a real
  // answer.
  await stage.control('POST', 'faults', { client, path: 'stream_items', status: 503, times: 1 });
  await signIn(page, await createMember(stage));
  const loaded = page.waitForResponse((answer) => answer.ok() && /stream_items/.test(answer.url()));
  await page.getByTestId('loadingFailed:id/retry').click();
  const posts = (await (await loaded).json()) as { streamItemId: number }[];
  const postAt = (place: number) =>
    page.getByTestId(`post:id/${posts.at(place)!.streamItemId}`).first();
  await postAt(0).waitFor();

  // The member reaches the end of what the phone holds before the first page has come.
  await leaveApp(page);
  // The promise's executor runs at once and puts its `resolve` here, so `answer()` can later
  // release the held requests.
  let answer = () => {};
  const isAtEnd = new Promise<void>((resolve) => (answer = resolve));
  await page.route('**/stream_items?*', async (route) => {
    await isAtEnd;
    await route.fallback();
  });
  await page.reload();
  const feed = page.getByTestId('feed:id/list');
  await until('the end of the posts is in sight', async () => {
    // The browser limits this to the furthest scroll position. It is repeated because the list may
    // still grow while it is being filled.
    await feed.evaluate((list) => (list.scrollTop = list.scrollHeight));
    return postAt(-1).isVisible();
  });
  const nextPage = page.waitForRequest(/idLessThan/);
  answer();
  await nextPage;
  assert.deepEqual(errors, []);
});
