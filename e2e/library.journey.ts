/*
 * Follows library content through the app: an article behind a shared link, a video that is
 * searched for, saved and watched, and the Fernwise edition with its categories. What the screen
 * shows is compared with the member's shelf, read over the control path. The first two tests share
 * a stage, while the edition is served from another folder and opens and closes a stage of its
 * own.
 */
import assert from 'node:assert/strict';
import { after, before, test } from 'node:test';

import { FERNWISE_FOLDER, openPhone, openStage, type Stage } from './harness';
import {
  back,
  choose,
  createMember,
  deliver,
  enterPassword,
  onScreen,
  openRoute,
  openScreen,
  press,
  signIn,
  signOnOutside,
  topOf,
} from './steps';

let stage: Stage;
before(async () => {
  stage = await openStage();
});
after(() => stage.close());

const LINK_ID = '70014';

/** What an article must not do: run, frame, redirect, open. */
const HOSTILE = `<script>parent.postMessage({webView:'{"link":"https://a.example/script"}'},'*')</script>
<img src="x" onerror="parent.postMessage({webView:'{&quot;link&quot;:&quot;https://a.example/image&quot;}'},'*')">
<iframe src="https://a.example/frame"></iframe><meta http-equiv="refresh" content="0;url=https://a.example/redirect">
<p><a href="https://website.example/more">More about it</a></p>${'<p>A line of the article.</p>'.repeat(80)}`;

test('a shared link opens its article on a fresh phone; reading pays once, and only the member opens links', async () => {
  const member = await createMember(stage);
  // Puts the article's content in place before the phone opens, because the link is followed
  // straight after the sign-in.
  await stage.control('POST', `members/${member.userId}/library/${LINK_ID}`, {
    preview_metadata: HOSTILE,
  });
  const path = `/?link=${encodeURIComponent(`tavlinlabs://library/view/${LINK_ID}`)}`;
  const { context, page, errors } = await openPhone(stage, { path });
  const asked: string[] = [];
  // Answers requests to `.example` hosts itself and notes them, so anything the article loads or
  // opens on its own ends up in `asked`.
  await context.route('https://*.example/**', (route) => {
    asked.push(route.request().url());
    return route.fulfill({ contentType: 'text/html', body: 'outside' });
  });
  await enterPassword(page, member.email, member.password);
  const article = page.frameLocator('iframe');
  await article.getByText('More about it').waitFor();
  // Gives the script, the image's error handler, the frame and the redirect time to act; an
  // immediate check would pass too early.
  await page.waitForTimeout(500);
  assert.deepEqual(asked, []);

  const opened = page.waitForEvent('popup');
  await article.getByText('More about it').click();
  assert.equal((await opened).url(), 'https://website.example/more');
  await (await opened).close();

  // The wheel acts on what lies under the mouse, so the pointer goes over the article first.
  await page.getByTestId('library:id/article').hover();
  await page.mouse.wheel(0, 700);
  await page.getByText('You earned this bonus!').waitFor();
  await page.mouse.wheel(0, 9000);
  await page.getByTestId('Grinning Face').click();
  await page.getByText('Submit', { exact: true }).click();
  await page.getByText('Thanks for your feedback!').waitFor();
  const shelf = await stage.control('GET', `members/${member.userId}/library`);
  // The shelf names the article 2014, although the link's id is 70014. It is there once, after two
  // scrolls and the feedback.
  assert.deepEqual(shelf, { saved: [], read: [2014], opened: [] });
  assert.deepEqual(errors, []);
});

test('an item is found, saved, listed and removed; a video counts as watched; the list goes on by pages', async () => {
  const member = await createMember(stage);
  const { page, errors } = await openPhone(stage);
  await signIn(page, member);
  await openScreen(page, 'content');
  await page.getByText('Video', { exact: true }).click();
  await page.getByTestId('library:id/search').fill('sleep');
  const video = onScreen(page, /in five minutes$/);
  await video.click();
  await page.getByTestId('library:id/bookmark').click();
  await page.getByTestId('library:id/open').click();
  // A time above 0 means that playback has really begun; until the element exists, the time counts
  // as 0.
  await page.waitForFunction(() => (document.querySelector('video')?.currentTime ?? 0) > 0);
  // It is not heard below a screen that opens above it.
  await openRoute(page, 'feedback');
  // Without a video element this is undefined and the wait goes on, so the video must still be
  // there, paused, below the other screen.
  await page.waitForFunction(() => document.querySelector('video')?.paused);
  await back(page);
  await topOf(page.getByLabel('Close')).click();
  await topOf(page.getByLabel('back', { exact: false })).click();
  // A press waits for the screen above to be gone, and filling in a field doesn't.
  await page.getByTestId('library:id/search').click();
  await page.getByTestId('library:id/search').fill('');
  await page.getByText('Saved', { exact: true }).click();
  await page.getByTestId('library:id/saved').click();
  await page.getByText('You don’t have any saved content').waitFor();
  const shelf = await stage.control<{ saved: number[]; read: number[] }>(
    'GET',
    `members/${member.userId}/library`,
  );
  // Removing the bookmark empties `saved` but leaves 2033 in `read`, where the watched video was
  // entered.
  assert.deepEqual([shelf.saved, shelf.read], [[], [2033]]);

  await page.getByText('For you', { exact: true }).click();
  const rows = page.getByTestId(/^touchable:id\/content/);
  const list = page.getByTestId('library:id/list');
  await rows.nth(8).waitFor();
  // Measured before scrolling, as the height with the first rows loaded.
  const before = await list.evaluate((one) => one.scrollHeight);
  await list.hover();
  await page.mouse.wheel(0, 9000);
  // The callback runs in the page and can't see this test's variables, so selector and height are
  // handed over. A list of 2400 pixels has to exceed 3400, which takes more than a row or two.
  await page.waitForFunction(
    ([selector, height]) =>
      document.querySelector(selector as string)!.scrollHeight > Number(height) + 1000,
    ['[data-testid="library:id/list"]', before] as const,
  );
  assert.deepEqual(errors, []);
});

test('the Fernwise edition has categories in place of topics, and promotes on the home tab', async () => {
  // A second platform and browser, which the `after` hook knows nothing about; the `finally` below
  // closes them even when a step fails.
  const fernwise = await openStage(FERNWISE_FOLDER);
  try {
    const { page, errors } = await openPhone(fernwise);
    await page.getByTestId('welcome:id/signin').click();
    await signOnOutside(page, page.getByTestId('signin:id/partner'), 'Sign in');
    await page.getByTestId('tab:id/feeds').waitFor();
    await deliver(page, 'tavlinfernwise://library');
    await page.getByRole('tab', { name: 'Eat', exact: true }).click();
    await onScreen(page, 'Cooking at home: how to begin').waitFor();
    // `count` doesn't wait, so this comes after the item above has appeared; on a list still
    // loading, a zero would prove nothing.
    assert.equal(await page.getByText('Your company', { exact: true }).count(), 0);

    // The home tab begins with what is promoted, in a new language too.
    await openScreen(page, 'settings');
    await choose(page, 'Account');
    await page.getByLabel('Language').click();
    await page.getByRole('radio', { name: 'Français (Canada)' }).click();
    await press(page, 'account:id/save');
    // The French heading shows that the new language has arrived before the home tab is opened.
    await topOf(page.getByText('Compte', { exact: true })).waitFor();
    await press(page, 'tab:id/feeds');
    await onScreen(page, /^La musculation.*trois erreurs/).waitFor();
    assert.deepEqual(errors, []);
  } finally {
    await fernwise.close();
  }
});
