/*
 * Tracks activities from today's tile on one phone and checks when the explanation of a first
 * tracking appears. The phone's `client` name ties it to a fault that refuses its first log. After
 * that, one explanation is left early and must return, and one is read to its end and must stay
 * away. The platform's logs show what was really stored.
 */
import assert from 'node:assert/strict';
import { after, before, test } from 'node:test';

import { openPhone, openStage, type Stage } from './harness';
import { createMember, readLogs, signIn, topOf } from './steps';

let stage: Stage;
before(async () => {
  stage = await openStage();
});
after(() => stage.close());

const today = new Date().toLocaleDateString('en-CA');

test('the first tracking from a day’s tile is explained, until the explanation was read to its end', async () => {
  const member = await createMember(stage);
  const counts = [{ activity: 'Fruit', quantity: 5 }, { activity: 'Vegetables' }];
  const plan = { name: 'Eat', isSolo: true, counts };
  await stage.control('POST', `members/${member.userId}/challenges`, plan);
  const client = 'explainer';
  const { page, errors } = await openPhone(stage, { client });
  await signIn(page, member);
  const tile = page.getByTestId(`dateswiper:id/${today}`);
  const explanation = page.getByText('Congrats on tracking your first activity!');

  // Ends at the press on "Done" without waiting for an outcome, since callers expect different
  // ones.
  const track = async (activity: string, quantity: string) => {
    await tile.click();
    await page.getByTestId(`plusIcon:id/${activity}`).first().click();
    await page.getByTestId('activityTracking:id/quantity').fill(quantity);
    await page.getByTestId('activityTracking:id/track').click();
    await page.getByText('Done', { exact: true }).click();
  };
  // A refusal keeps the screen and what was entered, and explains nothing.
  const fault = { client, path: 'activity_logs', method: 'POST', times: 1, status: 500 };
  await stage.control('POST', 'faults', { ...fault, body: { displayMessage: 'Not now' } });
  await track('Fruit', '3');
  await page.getByText('Not now').waitFor();
  // The form still holds Fruit 3, and the fault was good for one request, so this second press
  // succeeds. The single log below shows that the refused attempt stored nothing.
  await page.getByText('Done', { exact: true }).click();
  await explanation.waitFor();
  assert.deepEqual(await readLogs(stage, member), [`${today} Fruit 3`]);
  await page.goBack();
  await explanation.waitFor({ state: 'detached' });

  await track('Vegetables', '2');
  await explanation.waitFor();
  await page.getByText('Next', { exact: true }).click();
  await page.getByText('Got it!', { exact: true }).click();
  await track('Fruit', '1');
  await topOf(page.getByText('Keep up the good work!')).waitFor();
  // An absence can't be waited for, so a late explanation gets time to show up.
  await page.waitForTimeout(1500);
  assert.equal(await explanation.count(), 0);
  assert.deepEqual(errors, []);
});
