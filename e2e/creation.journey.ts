/*
 * Walks through the steps that create a weekly goal, a daily goal and a team challenge, and checks
 * what is filled in, what is refused and what reaches the platform. Each test starts with begin,
 * which signs a member in and keeps the status of every answer to a creation in a list. That list
 * is compared at the end, so a request too many shows as well as one that is missing. The tests
 * run side by side on one stage, kept apart by a member and a client name for each.
 */
import assert from 'node:assert/strict';
import { after, before, describe, test } from 'node:test';

import type { Page } from 'playwright-core';

import { openPhone, openStage, type Stage } from './harness';
import { back, choose, choosePhoto, createMember, openScreen, press, signIn, topOf } from './steps';

let stage: Stage;
before(async () => {
  stage = await openStage();
});
after(() => stage.close());

/**
 * Steps that were passed may still lie below the current one with fields of the same id, so the
 * topmost is filled. Filling replaces what the field held.
 */
const type = (page: Page, id: string, text: string) => topOf(page.getByTestId(id)).fill(text);

/** A signed-in member, and what their phone asks the platform to create. */
async function begin(client: string, fields: object = {}) {
  const member = await createMember(stage, fields);
  const { page, errors } = await openPhone(stage, { client });
  const created: string[] = [];
  // Listening begins before the sign-in, so no answer is missed. The list goes on filling while
  // the test runs, so it is compared only once the screens show that the creation is over.
  page.on('response', (answer) => {
    // The pattern is tied to the end of the address: one that ends in "v1/challenges" counts, one
    // that goes on with an id or a query doesn't.
    const isCreation = answer.request().method() === 'POST' && /\/challenges$/.test(answer.url());
    if (isCreation) created.push(String(answer.status()));
  });
  await signIn(page, member);
  return { page, errors, created };
}

async function track(page: Page, activity: string, quantity: string): Promise<void> {
  // The activity has to be listed already, which is why callers fill in the search first. Tracking
  // one that was chosen before replaces its quantity instead of adding to it.
  await topOf(page.getByTestId(`plusIcon:id/${activity}`)).click();
  await type(page, 'activityTracking:id/quantity', quantity);
  await page.getByTestId('activityTracking:id/track').click();
}

/** No step is left open, nor the gallery. */
async function isClosed(page: Page): Promise<void> {
  for (const title of ['Create a goal', 'Create a challenge', 'Create my own']) {
    // The wait on the first match ends only when no match is left, so a second copy further down
    // would hold it up too.
    await page.getByText(title, { exact: true }).first().waitFor({ state: 'detached' });
  }
}

// Running together is possible because a fault names the client it is meant for: the refusal in
// the weekly test leaves the other two phones alone.
describe('what a member creates', { concurrency: true }, () => {
  test('a weekly goal on a category is made at the second try, and gets another picture', async () => {
    const client = 'weekly';
    // Who moderates may change the pictures of goals too.
    const { page, errors, created } = await begin(client, { role: 'moderator' });
    await openScreen(page, 'setPersonalGoal');
    await choose(page, 'Create my own');
    await choose(page, 'Weekly');
    await choose(page, 'All activities in a category');
    await choose(page, 'Move');
    await choose(page, 'Next');
    await choose(page, 'OK');
    await type(page, 'categoryQuantity:id/points', '500');
    await choose(page, 'Next');
    await type(page, 'createChallenge:id/duration', '4');
    await choose(page, 'Next');
    await page.getByTestId('imageUploader:id/button').waitFor();
    await choose(page, 'Next');

    const name = page.getByTestId('finalize:id/name');
    // Nobody has typed a name yet. Both texts are put together from the choices made: weekly, the
    // category Move and 500 points.
    assert.equal(await name.inputValue(), 'My weekly move goal');
    assert.equal(
      await page.getByTestId('finalize:id/instruction').inputValue(),
      'Earn 500 pts every week from all Move activities',
    );
    // Written the way the summary shows it, with the month in full and two digits for the day, as
    // in "March 05, 2031". The goal starts on the day it is made.
    const start = new Date().toLocaleDateString('en-US', {
      month: 'long',
      day: '2-digit',
      year: 'numeric',
    });
    for (const text of [
      'All activities in Move category',
      '500pts required to meet weekly goal',
      start,
      'Weekly',
      '4 weeks',
    ]) {
      // The match is exact because "Weekly" and "Move" also occur inside longer texts on these
      // screens.
      await topOf(page.getByText(text, { exact: true })).waitFor();
    }

    const body = { displayMessage: 'Please try again tomorrow.' };
    // Only the first creation from this phone is refused, so the second try meets a platform that
    // works again.
    const fault = { path: 'v1/challenges', method: 'POST', status: 503, times: 1, client, body };
    await stage.control('POST', 'faults', fault);
    await choose(page, 'Create');
    await page.getByText(body.displayMessage).click();
    await name.fill('Move more');
    // A double press must not make two goals. Together with the refused try exactly two answers
    // are expected, 503 and then 200.
    await topOf(page.getByText('Create', { exact: true })).dblclick();
    await page.getByText('Your goal has been created.').click();
    await isClosed(page);
    assert.deepEqual(created, ['503', '200']);

    // The new goal opens by itself.
    await page.getByText('Earn 500 pts every week from all Move activities').waitFor();
    const picture = page.locator('img[src*="/pictures/upload-"]');
    // Nothing uploaded is shown yet, so a match further down can only come from the photo chosen
    // in between.
    assert.equal(await picture.count(), 0);
    await topOf(page.getByTestId('headerRight')).click();
    await choose(page, 'Change photo');
    await page.getByTestId('imageUploader:id/button').click();
    await choosePhoto(page);
    await choose(page, 'Submit');
    await page.getByText('Submit', { exact: true }).waitFor({ state: 'detached' });
    // It is enough that the picture is on the page; it needn't be in view.
    await picture.first().waitFor({ state: 'attached' });
    assert.deepEqual(errors, []);
  });

  test('a daily goal on three activities says what is too little and too much, and is discarded', async () => {
    const { page, errors, created } = await begin('daily');
    await topOf(page.getByTestId('recommendedGoals:id/set')).click();
    await choose(page, 'Create my own');
    await choose(page, 'Daily');
    await choose(page, 'Selected activities');
    await page.getByTestId('activitySearch:id/input').fill('walking');
    await page.getByTestId('plusIcon:id/Walking').first().click();
    // The quantity is below the minimum of 100, so walking is refused and adds nothing to the
    // points that follow.
    await type(page, 'activityTracking:id/quantity', '50');
    await page.getByTestId('activityTracking:id/track').click();
    await page.getByText('The minimum required quantity is 100').waitFor();
    await choose(page, 'OK');

    await page.getByTestId('activitySearch:id/input').fill('aer');
    await track(page, 'Aerial yoga', '30');
    await track(page, 'Aerobics', '30');
    await page.getByTestId('activitySearch:id/input').fill('acrob');
    await track(page, 'Acrobatics', '1000');
    // Aerial yoga brings 60 points for 30 minutes, aerobics 90 for 30 and acrobatics 2000 for
    // 1000, which makes 2150.
    await page.getByText('2150pts required to meet daily goal').waitFor();
    await choose(page, 'Next');
    await page.getByText('High difficulty').waitFor();
    await choose(page, 'Edit');
    // Ten minutes in place of 1000 bring 20 points instead of 2000, so the total falls to 60 + 90
    // + 20 = 170.
    await track(page, 'Acrobatics', '10');
    await page.getByText('170pts required to meet daily goal').waitFor();
    await choose(page, 'Next');
    await type(page, 'createChallenge:id/duration', '14');
    await choose(page, 'Next');
    await page.getByTestId('imageUploader:id/button').waitFor();
    await choose(page, 'Next');
    assert.equal(
      await page.getByTestId('finalize:id/instruction').inputValue(),
      'Track 30 min of Aerial yoga, 30 min of Aerobics, 10 min of Acrobatics every day and earn 170 pts daily',
    );

    // Back over all steps: what was entered is there again, and what was filled in follows the new choice.
    await type(page, 'finalize:id/name', 'Up in the air');
    await back(page);
    await press(page, 'imageUploader:id/button');
    await choosePhoto(page);
    await topOf(page.getByText('Change photo', { exact: true })).waitFor();
    // From the photo these three steps lead back to the duration, the activities and the choice of
    // what counts, where "Selected activities" is pressed once more.
    await back(page);
    await back(page);
    await back(page);
    await choose(page, 'Selected activities');
    await topOf(page.getByLabel('Remove Aerobics 30 min')).click();
    await choose(page, 'Next');
    // The duration was entered before going back and must outlast the change of activities.
    assert.equal(await topOf(page.getByTestId('createChallenge:id/duration')).inputValue(), '14');
    await choose(page, 'Next');
    await topOf(page.getByText('Change photo', { exact: true })).waitFor();
    await choose(page, 'Next');
    const texts = ['name', 'instruction'].map((id) => topOf(page.getByTestId(`finalize:id/${id}`)));
    // The name was typed by the member and stays. The instruction was filled in by the app and
    // follows the choice: without aerobics, 60 + 20 = 80 points are left.
    assert.deepEqual(await Promise.all(texts.map((text) => text.inputValue())), [
      'Up in the air',
      'Track 30 min of Aerial yoga, 10 min of Acrobatics every day and earn 80 pts daily',
    ]);
    await press(page, 'finalize:id/discard');
    await choose(page, 'Yes, discard');
    await page.getByText('Creation of a goal is cancelled successfully').waitFor();
    await isClosed(page);
    await topOf(page.getByTestId('recommendedGoals:id/set')).waitFor();
    // Discarding at the last step means that the platform was never asked to create anything.
    assert.deepEqual(created, []);
    assert.deepEqual(errors, []);
  });

  test('teams compete, after their challenge was begun as a target to meet', async () => {
    const { page, errors, created } = await begin('teams');
    await page.getByTestId('tab:id/me').click();
    await page.getByTestId('me:id/challenges').click();
    await choose(page, 'Create');
    await choose(page, 'Compete as a team');
    await type(page, 'teamSize:id/max', '5');
    await choose(page, 'Next');
    await choose(page, 'Set a target to meet');
    await choose(page, 'Monthly');
    // The first step back leaves the choice of the period, the second the target itself, so that
    // the other kind of challenge can be chosen.
    await topOf(page.getByLabel('Back', { exact: true })).click();
    await topOf(page.getByLabel('Back', { exact: true })).click();
    await choose(page, 'Most points wins');
    await choose(page, 'All activities in a category');
    await choose(page, 'Feel');
    await type(page, 'createChallenge:id/duration', '10');
    await choose(page, 'Next');
    await page.getByTestId('imageUploader:id/button').waitFor();
    await choose(page, 'Next');
    // The period shown is "Total", so nothing is left of the "Monthly" that was chosen on the way
    // given up.
    await topOf(page.getByText('Total', { exact: true })).waitFor();
    await choose(page, 'Create');
    // Unlike a goal, this challenge gets no name by itself. The message comes before anything is
    // sent, which is why the list at the end holds a single 200.
    await page.getByText('Please fill in name and instructions').waitFor();
    await choose(page, 'OK');
    await type(page, 'finalize:id/name', 'Calm cup');
    await choose(page, 'Create');
    await page.getByText('Your challenge has been created.').click();
    await isClosed(page);
    // The new challenge opens by itself and asks for a team first. Behind it lies the list from
    // which the creation was begun.
    await page.getByText('Create a team').waitFor();
    await topOf(page.getByLabel('Back', { exact: true })).click();
    await topOf(page.getByText('Calm cup')).waitFor();
    assert.deepEqual(created, ['200']);
    assert.deepEqual(errors, []);
  });
});
