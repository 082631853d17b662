/*
 * Connects and disconnects devices as a member would: an outside account, the phone's own health
 * store, a device that is broken, and the insurer's edition with its consent. The first three
 * tests share one stage, while the last opens another from its own folder. The page shows what the
 * member is told, and control calls and logs read from the stage show what the platform has
 * recorded. Devices are reached by a link to their list, which works from whatever screen is open.
 */
import assert from 'node:assert/strict';
import { after, before, test } from 'node:test';

import type { Page } from 'playwright-core';

import { FERNWISE_FOLDER, openPhone, openStage, type Stage } from './harness';
import {
  createMember,
  deliver,
  leaveApp,
  readLogs,
  signIn,
  signOnOutside,
  topOf,
  until,
} from './steps';

let stage: Stage;
before(async () => {
  stage = await openStage();
});
after(() => stage.close());

/** A device's row on the screen that is shown; others may list it below. */
const row = (page: Page, vendor: string) => topOf(page.getByTestId(`devices:id/${vendor}`));

/** Opens a device from the list of all. */
async function openDevice(page: Page, vendor: string, scheme = 'tavlinlabs'): Promise<void> {
  // Each edition answers to its own scheme, so the insurer's test has to pass another one than the
  // default.
  await deliver(page, `${scheme}://user/devices`);
  await row(page, vendor).click();
}

async function disconnect(page: Page): Promise<void> {
  // The device's own page has to be open, since the menu behind this button belongs to the screen
  // on top.
  await topOf(page.getByTestId('headerRight')).click();
  await page.getByRole('menuitem', { name: 'Disconnect' }).click();
}

test('an outside account is connected, pays its task once, counts in a goal and is disconnected', async () => {
  const member = await createMember(stage);
  const setUp = (path: string, body: object) =>
    stage.control<{ challengeId: number }>('POST', `members/${member.userId}/${path}`, body);
  await setUp('tasks', { groups: ['apps_and_devices'] });
  // The goal is counted in steps and small enough for a single sync to fill it, which the 100%
  // further down relies on.
  const { challengeId } = await setUp('challenges', {
    name: 'Walk more',
    isSolo: true,
    counts: [{ activity: 'Walking', unit: 'steps', quantity: 1000 }],
  });
  const client = 'norvik';
  const { page, errors } = await openPhone(stage, { client });
  await signIn(page, member);

  await openDevice(page, 'norvik');
  // The member refuses on the outside page first. The next try presses the same button, so a
  // refusal has to leave it in place.
  await signOnOutside(page, page.getByTestId('device:id/connect'), 'Refuse');
  // Placed after the refusal and just before the connection, so that the one request to fail is
  // the one that loads the devices anew.
  const lost = { client, path: 'apps_devices', method: 'GET', status: 503, times: 1 };
  await stage.control('POST', 'faults', lost);
  await signOnOutside(page, page.getByTestId('device:id/connect'), 'Connect');
  await page.getByText('Your app or device is connected').waitFor();
  // The list that would tell so hasn't come: nobody is to connect it again.
  await page.getByTestId('device:id/connect').waitFor({ state: 'detached' });
  await topOf(page.getByTestId('loadingFailed:id/retry')).click();
  // The device's page has closed by itself.
  await page.getByText('Connected', { exact: true }).waitFor();
  const tasks = () => stage.control<string[]>('GET', `members/${member.userId}/tasks`);
  // The platform may note the task a little after the page reports the connection, so it is asked
  // again until the task is there.
  await until('the task is done', async () => (await tasks()).includes('apps_devices'));

  await row(page, 'norvik').click();
  await page.getByText('In progress...').waitFor();
  await page.getByTestId('device:id/sync').click();
  await page.getByText('Successfully synced Norvik Watch').waitFor();
  const logs = await readLogs(stage, member);
  // The number is exact, so logs sent twice would show as well as logs that are lacking.
  assert.equal(logs.length, 7 * 4);

  await deliver(page, `tavlinlabs://challenges/view/${challengeId}`);
  // Screens below may hold the same text without showing it, so only a visible one counts.
  await page.getByText('100%').filter({ visible: true }).first().waitFor();
  await page.getByText('These linked apps and devices are tracking towards this goal:').waitFor();
  await row(page, 'norvik').click();
  await disconnect(page);
  await page.getByText('You have successfully disconnected Norvik Watch.').waitFor();
  await page.getByText('No applicable apps or devices linked').click();
  await topOf(page.getByText('Link apps and devices')).waitFor();
  assert.deepEqual(errors, []);
});

test('the phone’s health store is allowed, sends what is new at the next start, and is disconnected', async () => {
  const member = await createMember(stage);
  const { page, errors } = await openPhone(stage);
  await signIn(page, member);
  await openDevice(page, 'healthKit');
  await page.getByTestId('device:id/connect').click();
  await page.getByRole('button', { name: 'Refuse' }).click();
  // Refusing leaves the device unconnected with its button still there, and the second press asks
  // for permission again.
  await page.getByTestId('device:id/connect').click();
  await page.getByRole('button', { name: 'Allow', exact: true }).click();
  await page.getByText('Your app or device is connected').waitFor();
  // This sign stands for the whole connection: it comes with the permission, is there again after
  // a restart and goes when the store is disconnected.
  const sign = page.getByLabel('Health data is uploaded in the background');
  await sign.waitFor();
  const hasSteps = async () =>
    (await readLogs(stage, member)).some((log) => log.includes('Walking'));
  await until('the steps are uploaded', hasSteps);
  // Taken once the steps have arrived, to compare with the logs after the restart.
  const before = await readLogs(stage, member);

  // The wait is set up before the app is left, because the request may go out as soon as that
  // happens and would be missed afterwards.
  const submission = page.waitForRequest(
    (request) => request.method() === 'PUT' && request.url().endsWith('users/apps_devices'),
  );
  await leaveApp(page);
  await page.reload();
  // Only when the platform has answered can the logs be compared. They must be the same as before:
  // sending again at a start adds nothing twice.
  await (await submission).response();
  await sign.waitFor();
  assert.deepEqual(await readLogs(stage, member), before);

  await openDevice(page, 'healthKit');
  await disconnect(page);
  await sign.waitFor({ state: 'detached' });
  assert.deepEqual(errors, []);
});

test('a broken device shows on the home screen until its warning is dismissed, also on Android', async () => {
  const member = await createMember(stage);
  // The device is connected and broken at once, which is what makes the home screen lead to an
  // error instead of the list.
  const broken = { vendor: 'velora', isConnected: true, isBroken: true, syncedHoursAgo: 90 };
  await stage.control('POST', `members/${member.userId}/devices`, broken);
  const { page, errors } = await openPhone(stage, { path: '/?os=android' });
  await signIn(page, member);
  await page.getByTestId('dash:id/devices').click();
  await page.getByText('Fix this error').click();
  await row(page, 'googlefit').waitFor();
  // Android offers Google Fit and not the health store of the iPhone. The row awaited before this
  // shows that the list has come, since the count itself doesn't wait.
  assert.equal(await row(page, 'healthKit').count(), 0);
  await row(page, 'velora').click();
  await page.getByText('This app or device is unable to sync').waitFor();
  await page.getByText('Dismiss warning').click();
  await page.getByText('Dismiss warning').waitFor({ state: 'detached' });
  await page.keyboard.press('Escape');
  // With the warning dismissed, the error has to be gone from the screens below too, before the
  // second Escape leads back home.
  await page.getByText('Connection error').waitFor({ state: 'detached' });
  await page.keyboard.press('Escape');
  await page.getByTestId('dash:id/devices').click();
  // All is well: the status leads to the list at once.
  await row(page, 'velora').waitFor();
  assert.deepEqual(errors, []);
});

test('the insurer’s edition asks for consent before it connects', async () => {
  // This edition needs a stage of its own. The hook above closes only the shared one, so the test
  // closes this one itself.
  const fernwise = await openStage(FERNWISE_FOLDER);
  const { page, errors } = await openPhone(fernwise);
  await page.getByTestId('welcome:id/signin').click();
  await signOnOutside(page, page.getByTestId('signin:id/partner'), 'Sign in');
  await page.getByTestId('tab:id/feeds').waitFor();
  await openDevice(page, 'norvik', 'tavlinfernwise');
  await page.getByTestId('device:id/connect').click();
  // Declining the consent connects nothing, and the button has to be there for another try.
  await page.getByText('Cancel', { exact: true }).click();
  await page.getByTestId('device:id/connect').click();
  // The outside page opens only after "Continue", so that is the press handed over here and not
  // the connect button as in the first test.
  await signOnOutside(page, page.getByText('Continue', { exact: true }), 'Connect');
  await page.getByText('Your app or device is connected').waitFor();
  await page.getByText('Connected', { exact: true }).waitFor();
  assert.deepEqual(errors, []);
  await fernwise.close();
});
