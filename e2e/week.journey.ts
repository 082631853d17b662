import assert from 'node:assert/strict';
import { after, before, test } from 'node:test';

import { openPhone, openStage, setClock, type Phone, type Stage } from './harness';
import {
  back,
  choose,
  createMember,
  leaveApp,
  menu,
  onScreen,
  openRoute,
  openScreen,
  press,
  signIn,
  until,
} from './steps';

let stage: Stage;
before(async () => {
  // A Sunday.
  await setClock('2026-03-08T09:00:00Z');
  stage = await openStage();
});
after(() => stage.close());

/** The app lies in the background until then. */
async function comeBackAt(time: string, phone: Phone): Promise<void> {
  await leaveApp(phone.page);
  await setClock(time, phone);
  await phone.page.evaluate(() => {
    Object.defineProperty(document, 'visibilityState', { value: 'visible', configurable: true });
    document.dispatchEvent(new Event('visibilitychange'));
  });
}

const SYNCS = [
  ['2026-03-08T13:00:00Z', 4500, '4,500 steps'],
  ['2026-03-08T19:00:00Z', 7000, '7,000 steps'],
] as const;
const COUNTS = [{ activity: 'Walking', unit: 'steps', quantity: 8000 }];

test('over a week, whoever comes back to a screen sees it as it is now', async () => {
  const member = await createMember(stage);
  const give = <T>(what: string, body: object) =>
    stage.control<T>('POST', `members/${member.userId}/${what}`, body);
  const sync = (quantity: number) =>
    give('activity_logs', {
      logs: [{ activity: 'Walking', unit: 'steps', quantity, isFromDevice: true }],
    });
  const plan = { counts: COUNTS, start: -1, days: 20 };
  for (const name of ['Evening walk', 'Morning walk']) {
    await give('challenges', { ...plan, name, isSolo: true, isRestarting: true });
  }
  const { challengeId } = await give<{ challengeId: number }>('challenges', {
    ...plan,
    name: 'The race',
    type: 'competition',
    isCreator: true,
  });
  const { streamItemId } = await give<{ streamItemId: number }>('posts', { text: 'Who walks?' });
  await sync(2000);

  const phone = await openPhone(stage, { client: 'maya', timezoneId: 'UTC' });
  const { page } = phone;
  await signIn(page, member);
  const other = await openPhone(stage, { client: 'other', timezoneId: 'UTC' });
  await signIn(other.page, member);

  // Her watch counts on, and replaces what it has told of the day.
  await openScreen(page, 'activityLog');
  await onScreen(page, '2,000 steps').waitFor();
  for (const [time, steps, shown] of SYNCS) {
    await sync(steps);
    await comeBackAt(time, phone);
    await onScreen(page, shown).waitFor();
    assert.equal(await onScreen(page, /^[\d,]+ steps$/).count(), 1);
  }
  await back(page);

  // A colleague answers while the post lies open.
  await press(page, 'tab:id/explore');
  await onScreen(page, 'Sunrise Yoga').waitFor();
  await openRoute(page, 'feedDetails', { streamItemId });
  await page.getByTestId('post:id/comment').fill('Who else');
  await stage.control('POST', 'members/1/comments', {
    commentedItemId: streamItemId,
    commentText: 'I do!',
  });
  await comeBackAt('2026-03-08T20:00:00Z', phone);
  await onScreen(page, 'I do!').waitFor();
  assert.equal(await page.getByTestId('post:id/comment').inputValue(), 'Who else');
  await back(page);
  await onScreen(page, 'Sunrise Yoga').waitFor();

  // What she deletes on her other phone is gone on this one.
  await openRoute(page, 'challengeDetails', { challengeId });
  await onScreen(page, 'Progress').waitFor();
  await openRoute(other.page, 'challengeDetails', { challengeId });
  await menu(other.page);
  await choose(other.page, 'Delete The race');
  await choose(other.page, 'I understand this cannot be undone');
  await choose(other.page, /^Delete (challenge|competition)$/);
  await other.page.getByRole('alert').waitFor();
  await comeBackAt('2026-03-08T21:00:00Z', phone);
  await onScreen(page, /^The content you're trying to view is not currently available/).waitFor();

  await back(page);
  await onScreen(page, 'Sunrise Yoga').waitFor();

  // On Thursday its events are over, and each weekly goal has begun anew once.
  await comeBackAt('2026-03-12T09:00:00Z', phone);
  await onScreen(page, 'Sunrise Yoga').waitFor({ state: 'detached' });
  await onScreen(page, 'Quiet Hour').waitFor();
  await press(page, 'tab:id/me');
  await page.getByTestId('me:id/goal').getByText('2', { exact: true }).waitFor();
  await press(page, 'me:id/goal');
  await onScreen(page, 'Evening walk').waitFor();
  assert.equal(await onScreen(page, 'Restarts every week').count(), 2);
  assert.deepEqual([...phone.errors, ...other.errors], []);
});

test('after a weekend full of news, a reader of the home feed finds every post', async () => {
  await setClock('2026-03-13T09:00:00Z');
  const member = await createMember(stage);
  const write = (text: string) =>
    stage.control<{ streamItemId: number }>('POST', 'members/1/posts', { text });
  const { streamItemId } = await write('Who hikes?');
  const phone = await openPhone(stage, { client: 'reader', timezoneId: 'UTC' });
  const { page, errors } = phone;
  await signIn(page, member);
  await onScreen(page, 'Who hikes?').waitFor();
  await leaveApp(page);

  // The talk about an older post lifts it among the new ones, to the end of their first page.
  const news = Array.from({ length: 25 }, (_, index) => `News ${index + 1}`);
  await setClock('2026-03-13T20:00:00Z');
  for (const text of news.slice(0, 6)) await write(text);
  await setClock('2026-03-15T20:00:00Z');
  for (const text of news.slice(6)) await write(text);
  for (const commentText of ['Me', 'You', 'They', 'All', 'Nobody', 'Somebody']) {
    await stage.control('POST', 'members/1/comments', {
      commentedItemId: streamItemId,
      commentText,
    });
  }
  await comeBackAt('2026-03-16T09:00:00Z', phone);
  await onScreen(page, 'News 25').waitFor();

  const seen = new Set<string>();
  await page.mouse.move(200, 500);
  await until('every new post has been in sight', async () => {
    const texts = await onScreen(page, /^(News \d+|Who hikes\?)$/).allTextContents();
    for (const text of texts) seen.add(text);
    await page.mouse.wheel(0, 600);
    return seen.size > news.length;
  });
  assert.deepEqual(errors, []);
});
