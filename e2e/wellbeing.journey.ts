import assert from 'node:assert/strict';
import { after, before, test } from 'node:test';

import type { Page } from 'playwright-core';

import { openPhone, openStage, type Stage } from './harness';
import { choose, createMember, deliver, type Member, onScreen, press, signIn } from './steps';

let stage: Stage;
before(async () => {
  stage = await openStage();
});
after(() => stage.close());

const valueOf = (page: Page, field: string) =>
  page.getByTestId(`vitalStats:id/${field}`).inputValue();

async function enter(page: Page, number: string): Promise<void> {
  await page.getByTestId('survey:id/number').fill(number);
  await press(page, 'survey:id/next');
}

async function answerUpToVitalStats(page: Page): Promise<void> {
  await choose(page, 'Next');
  await choose(page, 'I train hard');
  await choose(page, 'Less than 4 hours');
  await page.getByText('How many minutes a week do you exercise?').waitFor();
  await enter(page, '150');
  await page.getByTestId('vitalStats:id/weight').waitFor();
}

/** After vital stats; what is left then is the question about stress. */
async function answerOthers(page: Page): Promise<void> {
  await press(page, 'survey:id/next');
  await choose(page, 'Four or more');
  await page.getByText('How many glasses of water do you drink a day?').waitFor();
  await enter(page, '8');
  await choose(page, 'Next');
  await choose(page, 'Well');
}

/** The app gives the platform eight seconds to score a survey, which nobody here has to wait for. */
async function finish(page: Page, answer: string): Promise<void> {
  await page.clock.install();
  const scored = page.waitForResponse(/health_survey\/hra$/);
  await choose(page, answer);
  await scored;
  await page.waitForTimeout(200);
  await page.clock.fastForward(8000);
}

/** Whose surveys are scored at once. */
async function createScored(): Promise<Member> {
  const member = await createMember(stage);
  await stage.control('POST', `members/${member.userId}/scoring`, { delay: 0 });
  return member;
}

test('an old score is renewed, with a height in centimetres and a last save that fails once', async () => {
  const client = 'renewing';
  const member = await createScored();
  const scores = { overall: 45, move: 45 };
  await stage.control('POST', `members/${member.userId}/survey`, { scores, daysAgo: 100 });
  const { page, errors } = await openPhone(stage, { client, timezoneId: 'America/Los_Angeles' });
  await signIn(page, member);
  await press(page, 'tab:id/me');
  await press(page, 'me:id/wellbeingScore');
  await choose(page, 'Update my answers');
  await answerUpToVitalStats(page);
  await choose(page, 'ft');
  assert.equal(await valueOf(page, 'height'), '177.66');
  await choose(page, 'lbs');
  assert.equal(await valueOf(page, 'weight'), '68.18');
  await page.getByTestId('vitalStats:id/height').fill('180');
  await answerOthers(page);
  await stage.control('POST', 'faults', { client, path: 'hra_answers', status: 503, times: 1 });
  await choose(page, 'Rarely');
  await page.getByText('Error', { exact: true }).waitFor();
  await finish(page, 'Rarely');
  await onScreen(page, 'Exceptionally healthy lifestyle').waitFor();
  assert.equal(await page.getByText('Update my answers').count(), 0);

  // What the survey has learnt stands in the member's profile.
  await press(page, 'tab:id/me');
  await press(page, 'me:id/myWellbeingProfile');
  await press(page, 'profile:id/personal');
  const inProfile = (field: string) => page.getByTestId(`profile:id/${field}`);
  await inProfile('weightLbs').waitFor();
  // Until the profile has loaded anew it shows what it knew before the survey.
  await inProfile('heightFeet').waitFor({ state: 'detached' });
  assert.equal(await inProfile('heightInches').inputValue(), '180');
  const birth = inProfile('dateOfBirth').locator('input');
  assert.equal(await birth.inputValue(), 'May 1986');
  assert.deepEqual(errors, []);
});

test('a link leads through the survey to the first score', async () => {
  const member = await createScored();
  const { page, errors } = await openPhone(stage);
  await signIn(page, member);
  await deliver(page, 'tavlinlabs://user/wellbeingsurvey');
  await answerUpToVitalStats(page);
  await answerOthers(page);
  await choose(page, 'Almost always');
  await finish(page, 'Not really');
  await onScreen(page, 'Move').waitFor();
  await choose(page, 'Done');
  await onScreen(page, 'Move').waitFor({ state: 'detached' });
  assert.deepEqual(errors, []);
});

test('the walk through the app leads into the survey, past it, and to its result', async () => {
  const member = await createScored();
  const path = `members/${member.userId}/tasks`;
  await stage.control('POST', path, { groups: ['health_survey'] });
  const { page, errors } = await openPhone(stage);
  await signIn(page, member);
  const begin = async () => {
    await press(page, 'tasks:id/health_survey');
    await press(page, 'onboarding:id/go');
  };
  await begin();
  await choose(page, 'Next');
  await choose(page, 'Skip');
  await choose(page, 'Cancel');
  await choose(page, 'I walk a little');
  await choose(page, 'Skip');
  await choose(page, 'OK');
  await page.getByText('Skip wellbeing survey').waitFor({ state: 'detached' });
  assert.equal((await stage.control<string[]>('GET', path)).includes('health_survey'), false);

  await begin();
  await answerUpToVitalStats(page);
  await answerOthers(page);
  await finish(page, 'Rarely');
  await press(page, 'surveyResults:id/next');
  await choose(page, 'Done');
  await page.getByTestId('tasks:id/health_survey').waitFor({ state: 'detached' });
  assert.ok((await stage.control<string[]>('GET', path)).includes('health_survey'));
  assert.deepEqual(errors, []);
});
