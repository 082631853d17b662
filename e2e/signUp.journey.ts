/*
 * These journeys drive registration through the page, from the program code to a member who is in.
 * The tests share one stage, opened before the first and closed after the last, and each opens a
 * phone under a client name of its own. That name also goes into the faults a test orders, so a
 * fault has to be posted before the press that is meant to meet it. Members, mails and records are
 * read from the platform through the stage's control, and the rest is judged by what the page
 * shows.
 */
import assert from 'node:assert/strict';
import { randomUUID } from 'node:crypto';
import { after, before, test } from 'node:test';

import type { Page } from 'playwright-core';

import { openPhone, openStage, type Stage } from './harness';
import { back, enterPassword, press, topOf } from './steps';

let stage: Stage;
before(async () => {
  stage = await openStage();
});
after(() => stage.close());

interface Member {
  userId: number;
  email: string;
  password: string;
  registration: string;
  employeeId: string;
}

/**
 * Eight random hex digits keep the addresses apart, because the tests register members on one
 * shared stage. The mail of the first test is looked up by such an address alone.
 */
const newAddress = () => `robin.${randomUUID().slice(0, 8)}@example.org`;

async function enterCode(page: Page, code: string): Promise<void> {
  await page.getByTestId('signup:id/programCode').fill(code);
  await page.getByTestId('signup:id/next').click();
}

async function fillForm(page: Page, fields: Record<string, string>): Promise<void> {
  // The keys are the last part of the fields' test ids, and they are filled in the order they are
  // written. A second call on the same form would click policyAgree again, which is why a refused
  // password is corrected by hand and not through here.
  for (const [name, text] of Object.entries(fields)) {
    await page.getByTestId(`register:id/${name}`).fill(text);
  }
  await page.getByTestId('register:id/policyAgree').click();
  await page.getByTestId('register:id/next').click();
}

/** Chooses in one field after the other, each of which opens a list of its own. */
async function choose(page: Page, choices: [field: string, option: string][]): Promise<void> {
  for (const [field, option] of choices) {
    await page.getByRole('button', { name: field, exact: true }).click();
    // The option's text may also stand on a screen below, so the last visible match is taken.
    await topOf(page.getByText(option, { exact: true })).click();
    // The next field is looked for only once the location form shows again, not while the list
    // still lies over it.
    await page.getByTestId('location:id/next').waitFor();
  }
}

const findMember = async (userId: number) => stage.control<Member>('GET', `members/${userId}`);

test('a new member registers, confirms the address by the mail, and is in', async () => {
  const client = 'new-member';
  const { page, errors } = await openPhone(stage, { client });
  // Pressed twice, as many people do, it opens one screen.
  await page.getByTestId('welcome:id/signup').dblclick();
  await enterCode(page, 'nowhere');
  await page.getByText('Program not found').waitFor();
  await enterCode(page, 'northwind');

  await page.getByTestId('register:id/next').click();
  // One message for each of the four fields that fillForm fills below. The count doesn't wait, so
  // the messages have to be there as soon as the press is over.
  assert.equal(await page.getByText('Required', { exact: true }).count(), 4);
  const email = newAddress();
  await fillForm(page, { firstName: 'Robin', lastName: 'Vale', email, password: 'short' });
  await page.getByText('Choose at least 8 characters.').waitFor();
  // A refused password must not cost the member the rest of the form, so only the password is
  // filled in again.
  assert.equal(await page.getByTestId('register:id/email').inputValue(), email);
  await page.getByTestId('register:id/password').fill('long enough');
  await page.getByTestId('register:id/next').click();

  await choose(page, [
    ['Country', 'Canada'],
    ['Region', 'Ontario'],
    ['City', 'Toronto'],
    ['Location', 'Front Street'],
    ['Department / division', 'Finance'],
  ]);
  // The fault is used up by the first press. The second one must get through with the five choices
  // as they stand, since nothing is chosen again.
  await stage.control('POST', 'faults', { client, path: 'users/locations', status: 503, times: 1 });
  await page.getByTestId('location:id/next').click();
  await page.getByText('Error encountered').waitFor();
  await page.getByTestId('location:id/next').click();

  // Pressed before the link in the mail was followed, so the app has to say that the address is
  // not verified yet.
  await page.getByTestId('verify:id/done').click();
  await page.getByText("It looks like you haven't verified").waitFor();
  const [mail] = await stage.control<{ links: { url: string }[] }[]>('GET', `mails?to=${email}`);
  // The link is handed to the running page as a message. Going to it would load the page anew and
  // lose the state this step depends on.
  await page.evaluate((appLink) => window.postMessage({ appLink }, '*'), mail!.links[0]!.url);
  await page.getByTestId('tab:id/feeds').waitFor();
  assert.deepEqual(errors, []);
});

test('an unfinished registration goes on at its step, once, and each step is recorded', async () => {
  const client = 'unfinished';
  // The member is made in the middle of registration, so signing in has to lead to the disclaimer
  // and not to the tabs.
  const member = await stage.control<Member>('POST', 'members', {
    companyId: 2,
    registration: 'disclaimer',
    isVerified: false,
  });
  const { page, errors } = await openPhone(stage, { client });
  await failOnce(client, 'agreements/disclaimer');
  await enterPassword(page, member.email, member.password);
  await press(page, 'loadingFailed:id/retry');
  await page.getByText('care page').waitFor();
  // Waiting for the text is over with the first screen that has it. The pause gives a second
  // disclaimer, opened by the failed try or the retry, time to appear, and the count below would
  // then be 2.
  await page.waitForTimeout(300);
  assert.equal(await page.getByTestId('disclaimer:id/next').count(), 1);

  await page.getByTestId('disclaimer:id/accept').click();
  await page.getByTestId('disclaimer:id/next').click();
  await topOf(page.getByText(member.email)).waitFor();
  // The disclaimer's own record would come a second after it opened.
  await page.waitForTimeout(1000);
  // A delayed record of the disclaimer would arrive after that of the next step and overwrite it,
  // and a member who came back would be sent one step back.
  assert.equal((await findMember(member.userId)).registration, 'verify');

  await page.getByTestId('verify:id/restart').click();
  await page.getByTestId('welcome:id/signin').waitFor();
  assert.deepEqual(errors, []);
});

/** The platform fails once, which says nothing of what was entered. */
const failOnce = (client: string, path: string) =>
  stage.control('POST', 'faults', { client, path, status: 503, times: 1 });
/**
 * Matches a part of the text, and the last visible match, so it can be awaited even when several
 * messages lie over each other.
 */
const toldOf = (page: Page) => topOf(page.getByText('Something went wrong', { exact: false }));

test('the PIN of a company leads to its own form', async () => {
  const client = 'pin';
  const { page, errors } = await openPhone(stage, { client });
  await page.getByTestId('welcome:id/signup').click();
  await failOnce(client, 'v1/companies');
  await enterCode(page, 'alderguild');
  await toldOf(page).waitFor();
  // A failure of the platform must not be told as an unknown code. The code also stays in its
  // field, as the next press sends it without filling it in again.
  assert.equal(await page.getByText('Program not found').count(), 0);
  await page.getByTestId('signup:id/next').click();
  const entry = page.getByTestId('pinDots:id/field');
  // The fourth digit sends the PIN, no button is pressed. That is also why the field must be empty
  // after a refusal: the next PIN is entered from the start.
  await entry.fill('9999');
  await page.getByText('PIN 9999 is not valid. Please try again.').waitFor();
  assert.equal(await entry.inputValue(), '');
  // The message of the first failure has to be gone before the next one is ordered, or the wait
  // for the second failure would be met by the old message.
  await toldOf(page).waitFor({ state: 'detached' });
  await failOnce(client, 'v1/companies');
  await entry.fill('2468');
  await toldOf(page).waitFor();
  // The refusal of 9999 must not stand beside the failure, which says nothing about 2468.
  assert.equal(await page.getByText('is not valid', { exact: false }).count(), 0);
  assert.equal(await entry.inputValue(), '');
  await entry.fill('2468');
  await page.getByTestId('register:id/employeeId').waitFor();
  // The same PIN was sent twice, and it must have opened one form, not two.
  assert.equal(await page.getByTestId('register:id/next').count(), 1);

  await back(page);
  // Without this wait, the email field awaited below could be the one on the form that is just
  // closing.
  await page.getByTestId('register:id/next').waitFor({ state: 'detached' });
  await entry.fill('1357');
  await page.getByTestId('register:id/email').waitFor();
  // The two PINs of one company lead to different forms: 2468 asks for an employee id, 1357
  // doesn't.
  assert.equal(await page.getByTestId('register:id/employeeId').count(), 0);
  assert.deepEqual(errors, []);
});

test('an employee id is asked for until the employer knows it', async () => {
  const client = 'employee';
  const { page, errors } = await openPhone(stage, { client });
  await page.getByTestId('welcome:id/signup').click();
  await enterCode(page, 'maple');
  const check = async (id: string) => {
    await page.getByTestId('employeeId:id/first').fill(id);
    await page.getByTestId('employeeId:id/second').fill(id);
    await page.getByTestId('employeeId:id/next').click();
  };
  // The first id has markup in it. It must be shown letter by letter: drawn as markup it would
  // read MT-1, and the exact text would not be found.
  for (const id of ['MT-<b>1</b>', 'MT-2']) {
    await check(id);
    await page.getByText(id, { exact: true }).waitFor();
    await page.getByText('Close', { exact: true }).click();
  }
  await failOnce(client, 'employee_id');
  await check('MT-1002');
  await toldOf(page).waitFor();
  // Pressed without filling in anything, so both fields must have kept the id through the failure.
  await page.getByTestId('employeeId:id/next').click();
  await page.getByTestId('register:id/email').waitFor();
  await back(page);
  await page.getByTestId('register:id/next').waitFor({ state: 'detached' });
  // Another id than the one accepted before, so that the request below tells which of the two the
  // app kept.
  await check('MT-1003');

  // The wait has to begin before the form is sent, as fillForm ends with the press that sends it
  // and a request already made would be missed.
  const creation = page.waitForRequest(
    (request) => request.method() === 'POST' && request.url().endsWith('/v1/users'),
  );
  const email = newAddress();
  await fillForm(page, { firstName: 'Ida', lastName: 'Lund', email, password: 'long enough' });
  // MT-1002 here would mean that the id from before the step back was kept.
  assert.equal(((await creation).postDataJSON() as Member).employeeId, 'MT-1003');
  await page.getByTestId('location:id/next').waitFor();
  assert.deepEqual(errors, []);
});
