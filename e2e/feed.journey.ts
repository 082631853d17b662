/*
 * Runs two journeys through the feed on one stage, which is opened before them and closed after
 * them. In the first, an author's post fails once on its way, is sent again, and is then read and
 * hidden on a second phone. In the second, a single phone takes a post through refusal, a delayed
 * answer, an edit and a refused comment, and at last deletes it. Posts are found by their text
 * first and by their id from then on, and each journey ends by checking that its phones gathered
 * no errors.
 */
import assert from 'node:assert/strict';
import { after, before, test } from 'node:test';

import type { Page } from 'playwright-core';

import { openPhone, openStage, type Stage } from './harness';
import {
  choosePhoto,
  deliver,
  onScreen,
  openFeed,
  press,
  type Member,
  topOf,
  until,
} from './steps';

/**
 * Set in `before`, so only hooks and tests may read it. What one journey posts is not cleared away
 * for the next, hence their different texts.
 */
let stage: Stage;
before(async () => {
  stage = await openStage();
});
after(() => stage.close());

/** People of one department, so new that the app asks them for nothing. */
const createColleague = () =>
  stage.control<Member>('POST', 'members', {
    dateRegistered: Math.floor(Date.now() / 1000),
    locationIds: [101],
    departmentId: 103,
  });

/**
 * The test id has the id after its slash: `post:id/57` splits into `post:id` and `57`. With
 * several matches the first counts, so the text should belong to one post only.
 */
const idOf = async (page: Page, text: string) => {
  const post = page.locator('[data-testid^="post:id/"]').filter({ hasText: text }).first();
  return (await post.getAttribute('data-testid'))!.split('/')[1]!;
};

/** Has the next request that writes to a path wait until the answer is called for. */
async function holdAnswer(page: Page, path: string): Promise<() => void> {
  // The promise runs its function at once, so by the time `answer` is returned it is the promise's
  // own `resolve`, not this empty function.
  let answer = () => {};
  const isAwaited = new Promise<void>((resolve) => (answer = resolve));
  // This must be in place before the press that sends. Reading requests pass at once; a POST waits
  // until the promise is resolved, and later ones then pass without delay, though the route stays.
  await page.route(`**/v1/${path}`, async (route) => {
    if (route.request().method() === 'POST') await isAwaited;
    await route.fallback();
  });
  return answer;
}

async function choose(page: Page, id: string, entry: string): Promise<void> {
  await page.getByTestId(`optionsBtn:id/${id}`).click();
  await page.getByRole('menuitem', { name: entry }).click();
}

test('a post with text, link and photo survives a failure and reaches the department', async () => {
  const client = 'author';
  const author = await openPhone(stage, { client });
  const { page } = author;
  await openFeed(page, await createColleague());
  await page.getByText('Share something…').click();
  await topOf(page.getByText('Everyone', { exact: true })).click();
  // Both members come from `createColleague` with the same `departmentId`, so a post for the
  // department has to turn up on the second phone.
  await page.getByText('Department (Customer Care)').click();
  await page.getByTestId('postEditor:id/text').fill('Trial & error <3');

  await page.getByText('Link', { exact: true }).click();
  await page.getByTestId('postEditor:id/link').fill('no link');
  await page.getByTestId('postEditor:id/saveLink').click();
  await page.getByText('Invalid URL').waitFor();
  await page.getByTestId('postEditor:id/link').fill('www.trail.example/map');
  await page.getByTestId('postEditor:id/saveLink').click();
  await page.getByText('trail.example', { exact: true }).waitFor();

  await page.getByText('Photo', { exact: true }).click();
  await choosePhoto(page);
  await page.getByTestId('postEditor:id/photo').waitFor();

  // Bound to this phone's client name and to one use: the first press on Post ends in an error,
  // the second goes through.
  const fault = { client, path: 'stream_items', method: 'POST', status: 503, times: 1 };
  await stage.control('POST', 'faults', fault);
  await page.getByTestId('postEditor:id/post').click();
  await page.getByText('Error', { exact: true }).waitFor();
  // A link that the member turns down for the draft never opens.
  await deliver(page, 'tavlinlabs://groups');
  await page.getByRole('menuitem', { name: 'Discard' }).waitFor();
  // Pressing outside the sheet keeps the draft, which the next line sends unchanged.
  await press(page, 'actionSheet:id/outside');
  await page.getByTestId('postEditor:id/post').click();
  await page.getByTestId('postEditor:id/post').waitFor({ state: 'detached' });
  await page.getByText('Trial & error <3').waitFor();

  const colleague = await openPhone(stage);
  await openFeed(colleague.page, await createColleague());
  await colleague.page.getByText('Trial & error <3').waitFor();
  await colleague.page.getByText('www.trail.example/map').waitFor();

  const id = await idOf(colleague.page, 'Trial & error');
  const hide = colleague.page.getByRole('menuitem', { name: /^Hide posts by/ });
  await colleague.page.getByTestId(`optionsBtn:id/${id}`).click();
  await hide.click();
  await colleague.page.getByTestId('okInfoModal').click();
  await colleague.page.getByText('User Hidden').waitFor();
  await colleague.page.getByText('Trial & error <3').waitFor({ state: 'detached' });
  // `count` does not wait, so it is asked at the very end, when a link that opened late would have
  // shown.
  assert.equal(await page.getByText('My communities').count(), 0);
  assert.deepEqual([...author.errors, ...colleague.errors], []);
});

test('a refused post is written anew, edited, opened by its link and deleted', async () => {
  const { page, errors } = await openPhone(stage);
  await openFeed(page, await createColleague());
  await page.getByText('Share something…').click();
  const field = page.getByTestId('postEditor:id/text');
  await field.fill('Never mind');
  await deliver(page, 'tavlinlabs://events');
  await page.getByRole('menuitem', { name: 'Discard' }).click();
  await page.waitForURL(/events$/);
  await press(page, 'tab:id/feeds');
  await page.getByText('Share something…').click();
  await field.fill('You grumblefudge');
  await page.getByTestId('postEditor:id/post').click();
  // The apostrophe may be curly or straight; either form will do.
  await page
    .getByText('Sorry, we can’t post this')
    .or(page.getByText("Sorry, we can't post this"))
    .waitFor();
  await page.getByTestId('okInfoModal').click();
  assert.equal(await field.inputValue(), 'You grumblefudge');
  await field.fill('See menu.pdf and a.example/b first');
  const answerPost = await holdAnswer(page, 'stream_items');
  await page.getByTestId('postEditor:id/post').click();
  await page.getByText('Processing').waitFor();
  // What is on its way can't be discarded any more.
  await topOf(page.getByLabel('Close', { exact: true })).click();
  // A link waits for it.
  await deliver(page, 'tavlinlabs://groups');
  answerPost();
  await onScreen(page, 'My communities').waitFor();
  // Neither Close nor the link, both tried during the sending, may have left a question about
  // discarding.
  assert.equal(await page.getByText('Discard', { exact: true }).count(), 0);
  await press(page, 'tab:id/feeds');

  const id = await idOf(page, 'See menu.pdf');
  await choose(page, id, 'Edit post');
  // Listening starts before the press, or the request could be gone before anyone waits for it.
  const sent = page.waitForRequest((request) => request.method() === 'PUT');
  await page.getByTestId('postEditor:id/post').click();
  const body = (await sent).postDataJSON() as { text: string };
  // `menu.pdf` and `a.example/b` look like links, yet editing must send the text back just as it
  // was typed.
  assert.equal(body.text, 'See menu.pdf and a.example/b first');
  await field.waitFor({ state: 'detached' });

  await deliver(page, `tavlinlabs://stream/view/${id}`);
  const comment = page.getByTestId('post:id/comment');
  await comment.fill('You grumblefudge');
  const answerComment = await holdAnswer(page, 'comments');
  await page.getByTestId('post:id/send').click();
  await page.getByText('Processing').waitFor();
  await comment.fill('Well done');
  answerComment();
  const discard = page.getByText('Discard', { exact: true });
  await discard.waitFor();
  // The refused comment returns above what was typed meanwhile, with a line break between them.
  assert.equal(await comment.inputValue(), 'You grumblefudge\nWell done');
  await discard.click();
  // `inputValue` reads the field just once, so the check is repeated until the refused line is
  // gone.
  await until(
    'only the refused one goes',
    async () => (await comment.inputValue()) === 'Well done',
  );
  await topOf(page.getByTestId(`optionsBtn:id/${id}`)).click();
  await page.getByRole('menuitem', { name: 'Delete post' }).click();
  await page.getByText('is not currently available', { exact: false }).waitFor();
  assert.deepEqual(errors, []);
});
