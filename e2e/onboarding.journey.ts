/*
 * Takes members with introductory tasks still open through them on the phone, and compares the
 * outcome with the tasks that the platform holds as done. createNewMember has to run before the
 * sign-in, because it stores the tasks that the app then offers; doneBy reads the finished ones
 * back, and isHome checks that the walk has left the screen. Two of the tests share one stage,
 * while the one about the insurer opens its own from another folder and closes it itself.
 */
import assert from 'node:assert/strict';
import { after, before, test } from 'node:test';

import type { Page } from 'playwright-core';

import { FERNWISE_FOLDER, openPhone, openStage, type Stage } from './harness';
import { choose, createMember, type Member, onScreen, press, signIn } from './steps';

let stage: Stage;
before(async () => {
  stage = await openStage();
});
after(() => stage.close());

/** A member who has still to be led through the app. */
async function createNewMember({ control } = stage, fields: object = {}, tasks: object = {}) {
  // The cast lets createMember run with control alone, the one part taken out of the stage above.
  // It holds as long as createMember reads nothing else of the stage.
  const member = await createMember({ control } as Stage, fields);
  await control('POST', `members/${member.userId}/tasks`, tasks);
  return member;
}

const doneBy = (member: Member) => stage.control<string[]>('GET', `members/${member.userId}/tasks`);
/** No page of the walk is left above the tabs. */
const isHome = async (page: Page) => {
  // The click waits until the tab can take it, so a page lying above would hold it up. The count
  // after it does not wait and reads the screen as it is.
  await page.getByTestId('tab:id/feeds').click();
  assert.equal(await page.getByTestId('onboarding:id/go').count(), 0);
};

async function trackSample(page: Page): Promise<void> {
  await press(page, 'sampleTask:id/track');
  await press(page, 'activityTracking:id/track');
  await page.getByText('Nice one!').waitFor();
}

test('a new member walks through the first steps, leaves in the middle and goes on where they were', async () => {
  const client = 'firstSteps';
  const member = await createNewMember(stage, {}, { isIncomplete: true });
  const { page, errors } = await openPhone(stage, { client });
  await signIn(page, member);
  // Two presses in quick succession must not carry the member past a step: trackSample waits for
  // the button of the very next one.
  await page.getByTestId('onboarding:id/go').dblclick();
  await trackSample(page);
  await page.getByText('25 / 500 pts').waitFor();
  // The comparison minds the order, so the welcome has to be recorded before the profile.
  assert.deepEqual(await doneBy(member), ['welcome_user', 'complete_profile']);

  await page.reload();
  // A reload throws away what was on the screen, so this text can come back just because the app
  // resumes the walk at the same page.
  await page.getByText('Nice one!').waitFor();
  await choose(page, 'Next');
  await page.getByText('Achievements and rewards').waitFor();
  await choose(page, 'Next');
  await page.getByText('Treat yourself').waitFor();
  await choose(page, 'Next');
  await choose(page, 'Continue');
  await choose(page, 'Refuse');
  // This leaves the device task open, on which the end of the test relies: the task stands on the
  // home screen and is missing among those done.
  await choose(page, 'Later');
  await choose(page, "I'm Done");
  await choose(page, 'Walk 8,000 steps');
  // The client name is the one given to openPhone, which ties the refusal to this phone on the
  // shared stage. As it is given out once, the same button succeeds at the second press.
  const refusal = { client, method: 'POST', path: 'v1/challenges', status: 500, times: 1 };
  await stage.control('POST', 'faults', refusal);
  await press(page, 'chooseGoal:id/continue');
  await page.getByText('Error', { exact: true }).waitFor();
  // Without a goal the step is still to do.
  await press(page, 'chooseGoal:id/continue');
  await page.getByText('Your new goal has been set!').waitFor();
  await press(page, 'onboarding:id/go');
  await choose(page, 'Lunchtime Runners');
  await choose(page, 'Next');
  await choose(page, 'Stretching');
  await choose(page, 'Next');
  await choose(page, 'Sleep better');
  await choose(page, 'Done');
  // The survey is left in its middle, and the next group opens.
  await page.getByText('How are you doing?').waitFor();
  await press(page, 'onboarding:id/go');
  await onScreen(page, 'Your wellbeing, in five minutes').waitFor();
  await choose(page, 'Next');
  await choose(page, 'I walk a little');
  await press(page, 'survey:id/leave');
  await choose(page, 'OK');
  await onScreen(page, 'Help is available').waitFor();
  await press(page, 'onboarding:id/skip');
  await choose(page, 'OK');
  await page.getByText('Turn on notifications').waitFor();
  await press(page, 'onboarding:id/go');
  await isHome(page);
  // Connecting a device was left for later.
  await page.getByTestId('tasks:id/apps_and_devices').waitFor();
  assert.equal(await page.getByTestId('tasks:id/personalize').count(), 0);
  assert.equal(new Set(await doneBy(member)).has('apps_devices'), false);
  assert.deepEqual(errors, []);
});

test('the home card leads to somebody to talk to, also after a refusal', async () => {
  const client = 'assistance';
  const member = await createNewMember(stage, {}, { groups: ['eap'] });
  const { page, errors } = await openPhone(stage, { client });
  await signIn(page, member);
  await press(page, 'tasks:id/eap');
  await choose(page, 'Tell me more');
  await choose(page, 'Stress and worry');
  await choose(page, 'Tell me more');
  await page.getByTestId('eapContact:id/phone').fill('555-0100');
  await stage.control('POST', 'faults', { client, path: 'EAP/email', status: 503, times: 1 });
  await press(page, 'eapContact:id/send');
  await page.getByText('Error', { exact: true }).waitFor();
  // The number has to survive the refusal, because the next press sends the form again without
  // anything being typed.
  assert.equal(await page.getByTestId('eapContact:id/phone').inputValue(), '555-0100');
  await press(page, 'eapContact:id/send');
  await page.getByText('We will call you').waitFor();
  await isHome(page);
  // Nothing is left to do.
  await page.getByTestId('tasks:id/eap').waitFor({ state: 'detached' });
  const [mail] = await stage.control<{ subject: string; text: string }[]>(
    'GET',
    'mails?to=care@lanternhouse.example',
  );
  assert.match(mail!.subject, /Stress and worry$/);
  // No time of day was chosen, so "Afternoon" is what the form sends when left as it was. The
  // number typed as 555-0100 arrives without its hyphen.
  assert.match(mail!.text, /Afternoon at 5550100/);
  assert.deepEqual(errors, []);
});

test('whoever skips all does what the insurer insists on', async () => {
  const insurer = await openStage(FERNWISE_FOLDER);
  // The after hook closes the shared stage alone. This one is closed in the finally block, so that
  // a failed check does not leave it open.
  try {
    const member = await createNewMember(insurer, { companyId: null, partnerId: 101 });
    const { page, errors } = await openPhone(insurer);
    // The way in is spelt out instead of calling signIn, as this stage is entered through a
    // program code and a pin before the address and password.
    await page.getByTestId('welcome:id/signin').click();
    await page.getByTestId('signin:id/advanced').click();
    await page.getByTestId('signup:id/programCode').fill('alderguild');
    await page.getByTestId('signup:id/next').click();
    await page.getByTestId('pinDots:id/field').fill('2468');
    // nth counts from zero, so this is the second element with that id.
    await page.getByTestId('signin:id/email').nth(1).click();
    await page.getByLabel('Email address').fill(member.email);
    await page.getByTestId('signin:id/passwordInput').fill(member.password);
    await page.getByTestId('signin:id/signIn').click();
    await choose(page, 'Skip all');
    await choose(page, 'Cooking');
    await choose(page, 'Next');
    await isHome(page);
    const done = await insurer.control('GET', `members/${member.userId}/tasks`);
    // Skipping still leaves the interests to be chosen. The list holds that step and the welcome,
    // and nothing of what was skipped.
    assert.deepEqual(done, ['welcome_user', 'interests']);
    assert.deepEqual(errors, []);
  } finally {
    await insurer.close();
  }
});
