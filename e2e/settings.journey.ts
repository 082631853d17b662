/*
 * Changes a member's settings on the phone and checks that they hold after a refused save, after a
 * reload, and in what a colleague sees on a second phone. The helpers that press something go
 * through topOf, because a label can match more than once while screens lie above one another.
 * refuse has to be called before the save that is to fail. Results are read back from the app's
 * own fields, switches and lists, not from the platform, and each test works with members of its
 * own.
 */
import assert from 'node:assert/strict';
import { after, before, test } from 'node:test';

import type { Page } from 'playwright-core';

import { openPhone, openStage, type Stage } from './harness';
import { createMember, isUncovered, openScreen, signIn, topOf } from './steps';

let stage: Stage;
before(async () => {
  stage = await openStage();
});
after(() => stage.close());

/**
 * The method limits the failure to saving, so reading from the same path still works. After one
 * refusal the next save goes through.
 */
const refuse = (client: string, path: string) =>
  stage.control('POST', 'faults', { client, path, method: 'PUT', status: 503, times: 1 });
const back = (page: Page) => topOf(page.getByLabel('back', { exact: false })).click();
const save = (page: Page) => topOf(page.getByRole('button', { name: 'Save' })).click();
const row = (page: Page, name: string) => topOf(page.getByText(name, { exact: true }));
const valueOf = (page: Page, field: string) => page.getByTestId(`profile:id/${field}`).inputValue();

test('measurements are saved, refused and failing, west of Greenwich', async () => {
  const client = 'measured';
  const member = await createMember(stage);
  // The time zone gives the date of birth its edge case. Midnight UTC on the first of May 1986 is
  // 17:00 on 30 April in Los Angeles, so a date turned into local time would read "April 1986".
  const { page, errors } = await openPhone(stage, { client, timezoneId: 'America/Los_Angeles' });
  await signIn(page, member);
  await openScreen(page, 'profileEditor');

  await page.getByTestId('profile:id/personal').click();
  await page.getByTestId('profile:id/weightLbs').waitFor();
  await isUncovered(page);
  // The first of May.
  assert.equal(
    await page.getByTestId('profile:id/dateOfBirth').locator('input').inputValue(),
    'May 1986',
  );
  // This is the bound itself, and it has to be refused, as the value must be more than 9.
  await page.getByTestId('profile:id/weightLbs').fill('9');
  await save(page);
  await page.getByText('The value must be more than 9 lbs').waitFor();
  await page.getByTestId('profile:id/weightLbs').fill('162');
  await refuse(client, 'settings/personal');
  await save(page);
  await page.getByText('Error encountered').waitFor();
  await isUncovered(page);
  // A refused save must leave the typed value in the field, because the member sends it again from
  // there.
  assert.equal(await valueOf(page, 'weightLbs'), '162');
  await back(page);
  // Leaving with an unsaved value brings up a question. This answer saves once more, and succeeds
  // because the refusal has been used up.
  await page.getByText('Save and continue').click();
  await page.getByTestId('profile:id/biometrics').click();

  await page.getByTestId('profile:id/restingHeartRate').fill('61');
  await isUncovered(page);
  // A comma as the decimal sign has to be accepted, or the save would not lead back to where the
  // personal data can be opened.
  await page.getByTestId('profile:id/bloodGlucose').fill('5,5');
  await save(page);
  await page.getByTestId('profile:id/personal').click();
  await isUncovered(page);
  // The weight is read after the biometrics were saved as well, which shows that the second save
  // did not undo the first.
  assert.equal(await valueOf(page, 'weightLbs'), '162');
  assert.deepEqual(errors, []);
});

test('a member hides from the leaderboard, and chooses what reaches them', async () => {
  const member = await createMember(stage, { firstName: 'Zoe', lastName: 'Marsh' });
  const logs = [{ activity: 'Walking', unit: 'steps', quantity: 400000, daysAgo: 0 }];
  await stage.control('POST', `members/${member.userId}/activity_logs`, { logs });
  const { page: colleague } = await openPhone(stage);
  await signIn(colleague, await createMember(stage));
  const openLeaderboard = async () => {
    await colleague.getByText('View leaderboard').click();
    // The list fills after its screen opens, and the count at the end of the test does not wait.
    // Without a known name awaited here, zero could come from a list that is still loading.
    await colleague.getByText('Omar García').first().waitFor();
  };
  await openLeaderboard();
  // Zoe has to be seen once, or her absence later would prove nothing. The steps logged for today
  // give her something to be ranked by.
  await colleague.getByText('Zoe Marsh').waitFor();

  const { page, errors } = await openPhone(stage);
  await signIn(page, member);
  await openScreen(page, 'settings');
  await row(page, 'Notifications & emails').click();
  const comments = page.getByRole('switch', { name: 'When somebody comments on my post' });
  await comments.click();
  await page.getByText('Emails', { exact: true }).click();
  const offers = page.getByRole('switch', { name: 'Offers from partners' });
  // The wait begins before the press, so that a quick answer is not missed. The reload comes after
  // the answer, as it could otherwise cut the saving short.
  const saved = page.waitForResponse((answer) => answer.request().method() === 'PUT');
  await offers.click();
  await saved;
  await page.reload();
  await openScreen(page, 'settings');
  await row(page, 'Notifications & emails').click();
  await comments.waitFor();
  // One press turned this switch off and one turned the offers on, so they began in opposite
  // states. Settings that fell back to their first values would show in both.
  assert.equal(await comments.isChecked(), false);
  await page.getByText('Emails', { exact: true }).click();
  assert.equal(await offers.isChecked(), true);
  await back(page);

  await row(page, 'Privacy').click();
  await row(page, 'Overall leaderboards').click();
  await page.getByTestId('settings:id/visible').click();
  await page.getByText('OK', { exact: true }).click();
  await page.getByText('You are left out when others').first().waitFor();
  await isUncovered(page);
  // The colleague's page still holds the list from before, with Zoe in it, so it has to be loaded
  // again.
  await colleague.reload();
  await openLeaderboard();
  assert.equal(await colleague.getByText('Zoe Marsh').count(), 0);
  assert.deepEqual(errors, []);
});

test('language, names and place are saved together, and the account is deleted', async () => {
  const member = await createMember(stage);
  const { page, errors } = await openPhone(stage);
  await signIn(page, member);
  await openScreen(page, 'settings');
  await row(page, 'Account').click();
  await page.getByLabel('Department / division').waitFor();
  await isUncovered(page);
  await page.getByTestId('profile:id/preferredName').fill('Addie');
  await page.getByLabel('Language').click();
  await page.getByRole('radio', { name: 'Français (Canada)' }).click();
  await page.getByLabel('Department / division').click();
  // Whichever department this picks will do, since the test does not read it back.
  await topOf(page.getByRole('radio')).click();
  await page.getByTestId('account:id/save').click();
  // The save also changes the language, so the heading is now sought in French. From here on,
  // English texts would no longer be found.
  await topOf(page.getByText('Compte', { exact: true })).click();
  await page.getByTestId('account:id/delete').waitFor();
  await isUncovered(page);
  assert.equal(await valueOf(page, 'preferredName'), 'Addie');

  await page.getByTestId('account:id/delete').click();
  // The member's own address has to be typed before the deletion is confirmed. The welcome screen
  // then shows that the session ended with the account.
  await page.getByTestId('account:id/deletionEmail').fill(member.email);
  await page.getByTestId('account:id/confirmDeletion').click();
  await page.getByTestId('welcome:id/signin').waitFor();
  assert.deepEqual(errors, []);
});
