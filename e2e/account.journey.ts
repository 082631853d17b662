/*
 * Drives password and linked-account flows through the rendered pages, then reads mails and
 * members back from the stage to check what the platform kept. One stage is opened before the
 * tests and closed after them, so its state is shared; each test makes its own member and opens
 * its own phone, which keeps their data apart. The local helpers wrap the control calls and the
 * gestures on the settings screens, and the steps module brings the rest. A test closes by
 * asserting that its phone's list of errors is still empty.
 */
import assert from 'node:assert/strict';
import { after, before, test } from 'node:test';

import type { Locator, Page } from 'playwright-core';

import { openPhone, openStage, type Stage } from './harness';
import {
  deliver,
  enterPassword,
  isUncovered,
  openScreen,
  signIn,
  signOnOutside,
  topOf,
} from './steps';

/**
 * The part of the stage's reply that the tests read: email and password go to the sign-in, and
 * userId builds the path for reading the member back. Type arguments are gone at run time, so a
 * field that the reply lacks would turn up as undefined here.
 */
interface TestMember {
  userId: number;
  email: string;
  password: string;
}

interface Mail {
  subject: string;
  links: { url: string }[];
}

let stage: Stage;
before(async () => {
  stage = await openStage();
});
after(() => stage.close());

const createMember = (fields: object = {}) => stage.control<TestMember>('POST', 'members', fields);
const mailsTo = (email: string) => stage.control<Mail[]>('GET', `mails?to=${email}`);

async function openLinkedAccounts(page: Page): Promise<void> {
  await openScreen(page, 'settings');
  await topOf(page.getByText('Manage linked accounts')).click();
}

/**
 * Drags a row from 50 px inside its right edge to 50 px inside its left one, at half its height. A
 * row at x 20 that is 350 wide is dragged from 320 to 70. Pressing what this uncovers is left to
 * the caller.
 */
async function swipeToLeft(page: Page, row: Locator): Promise<void> {
  // An overlay above it may still close.
  await row.click({ trial: true });
  // The trial click has waited for a visible row that holds still, so there is a box and its
  // numbers stay good for the drag; for a hidden element boundingBox gives null.
  const { x, y, width, height } = (await row.boundingBox())!;
  await page.mouse.move(x + width - 50, y + height / 2);
  await page.mouse.down();
  // Eight moves on the way make a drag that a gesture handler can follow; without steps the
  // pointer would arrive in one jump.
  await page.mouse.move(x + 50, y + height / 2, { steps: 8 });
  await page.mouse.up();
}

test('a password is reset after attempts that failed', async () => {
  const client = 'forgetful';
  const { email } = await createMember();
  const { page, errors } = await openPhone(stage, { client });
  await enterPassword(page, email, 'guess');
  await page.getByText('Forgot your password?').click();

  const field = page.getByTestId('resetPassword:id/email');
  const send = page.getByTestId('resetPassword:id/send');
  // The address typed at the sign-in has to be carried over into this form.
  assert.equal(await field.inputValue(), email);
  await field.fill('nobody@nowhere.example');
  await send.click();
  await page.getByText('Your email cannot be found').waitFor();
  await field.fill(email);
  // count() looks once and doesn't wait, so the error must already be gone when the field has been
  // changed.
  assert.equal(await page.getByText('Your email cannot be found').count(), 0);
  // Set after the attempt with the unknown address, so that the single 503 meets the next send and
  // the one after it goes through.
  await stage.control('POST', 'faults', {
    client,
    path: 'password/reset',
    method: 'POST',
    status: 503,
    times: 1,
  });
  await send.click();
  await page.getByText('Your request could not be completed').waitFor();
  await send.click();

  await field.waitFor({ state: 'detached' });
  await page.getByText('Password reset', { exact: true }).waitFor();
  assert.ok(await page.getByTestId('signin:id/passwordInput').isVisible());
  // Send was pressed three times for one mail: the first went to the unknown address, the second
  // met the 503, and only the third may reach the member.
  assert.equal((await mailsTo(email)).length, 1);
  assert.deepEqual(errors, []);
});

test('a changed password ends the session, and signs in', async () => {
  const member = await createMember();
  const { page, errors } = await openPhone(stage);
  await signIn(page, member);
  await openScreen(page, 'settings');
  await topOf(page.getByText('Change password', { exact: true })).click();

  const fill = (field: string, text: string) =>
    page.getByTestId(`changePassword:id/${field}`).fill(text);
  const submit = page.getByTestId('changePassword:id/submit');
  await submit.click();
  await page.getByText('Enter your current password').waitFor();
  await fill('currentPassword', 'guess');
  await fill('newPassword', 'walk further');
  // The space at the end is the whole difference, so the form must compare both fields as they
  // were typed.
  await fill('confirmNewPassword', 'walk further ');
  await submit.click();
  await page.getByText('Passwords do not match').waitFor();
  await fill('confirmNewPassword', 'walk further');
  await submit.click();
  // Under its field, and in the toast.
  await page.getByText('Incorrect password. Please try again.').nth(1).waitFor();
  await fill('currentPassword', member.password);
  // Installed before the submit, because only timers that the page sets from here on follow the
  // controlled clock. Later, the wait after the success would run in real time.
  await page.clock.install();
  await submit.click();

  await page.getByText('Password updated').waitFor();
  // For so long the member can read that.
  await page.clock.fastForward(5000);
  await page.getByTestId('welcome:id/signin').waitFor();
  // The old password is replaced in a copy of the member, so this sign-in proves that the new one
  // was stored.
  await signIn(page, { ...member, password: 'walk further' });
  assert.deepEqual(errors, []);
});

test('an account is linked, and the last one leaves by a new password', async () => {
  const { email, password } = await createMember({ companyId: null, partnerId: 101 });
  const { page, errors } = await openPhone(stage);
  await signIn(page, { email, password });
  await openLinkedAccounts(page);

  const google = page.getByRole('button', { name: 'Google', exact: true });
  // Pressed again after the cancel and after the refusal: neither may leave the button blocked.
  await google.click();
  await page.getByText('Cancel').click();
  await google.click();
  await page.getByText('Continue as Ana (Aurora Labs)').click();
  await page.getByText('Account already linked to a different user').waitFor();
  await google.click();
  await page.getByText('Continue as Noor (new)').click();
  await page.getByText('Account successfully connected').waitFor();

  await swipeToLeft(page, google);
  await page.getByText('Disconnect', { exact: true }).click();
  await page.getByText('Reset password', { exact: true }).click();
  await page.getByTestId('welcome:id/signin').waitFor();
  // Without any mail the optional access gives undefined, and the test fails on the comparison
  // instead of on a thrown TypeError.
  assert.equal((await mailsTo(email))[0]?.subject, 'Reset your password');
  assert.deepEqual(errors, []);
});

test('a partner’s account is linked by its sign-on, and a work account leaves', async () => {
  const accounts = [
    { type: 'corporate', email: 'someone@aldermills.example' },
    { type: 'Google', email: 'someone@members.example' },
  ];
  const member = await createMember({ companyId: null, partnerId: 101, accounts });
  const { page, errors } = await openPhone(stage);
  await signIn(page, member);
  await openLinkedAccounts(page);
  const outcomes = {
    Fail: 'Your email is not verified.',
    'Belongs to another member': 'Account already linked to a different user',
    'New member': 'Your account was successfully linked.',
  };
  // String keys come in the order in which they are written, so both refusals run while the
  // partner's account is still unlinked, and the outcome that links it comes last.
  for (const [outcome, text] of Object.entries(outcomes)) {
    await page.getByRole('button', { name: 'My Trelwick' }).click();
    await signOnOutside(page, page.getByText('Got it!'), outcome);
    await page.getByText(text).waitFor();
    await isUncovered(page);
  }

  await swipeToLeft(page, page.getByRole('button', { name: 'Corporate program' }));
  // Google's lies before it, under its own row.
  await page.getByText('Disconnect', { exact: true }).nth(1).click();
  await page.getByText('OK', { exact: true }).click();
  await page.getByTestId('welcome:id/signin').waitFor();
  const { accounts: left } = await stage.control<{ accounts: { type: string }[] }>(
    'GET',
    `members/${member.userId}`,
  );
  // The list began as corporate and Google, the sign-on added MyTrelwick, and the swipe took the
  // corporate one away. The comparison covers the order too.
  assert.deepEqual(
    left.map(({ type }) => type),
    ['Google', 'MyTrelwick'],
  );
  assert.deepEqual(errors, []);
});

test('a work account is linked by its PIN and a mail, and not by a link that only says so', async () => {
  const member = await createMember({ companyId: null, partnerId: 101 });
  const { page, errors } = await openPhone(stage);
  await signIn(page, member);
  await openLinkedAccounts(page);
  await deliver(page, 'tavlinlabs://account_link?context=corporateAccountLink&status=success');
  await page.getByText('Error connecting account').waitFor();

  await topOf(page.getByText('Corporate program')).click();
  await page.getByText('Please enter your company PIN').waitFor();
  await topOf(page.locator('input')).fill('2468');
  // The member's id makes the address unique on the shared stage, so the count of mails below
  // can't include another test's.
  const email = `work${member.userId}@aldermills.example`;
  await page.getByTestId('register:id/employeeId').fill('AM-7');
  await page.getByTestId('register:id/email').fill(email);
  await page.getByTestId('register:id/policyAgree').click();
  await page.getByTestId('register:id/next').click();
  const choices = [
    ['Region', 'Ontario'],
    ['City', 'Hamilton'],
    ['Location', 'Depot North'],
    ['Department / division', 'Operations'],
  ] as const;
  for (const [field, value] of choices) {
    await topOf(page.getByRole('button', { name: field, exact: true })).click();
    await page.getByRole('radio', { name: value }).click();
  }
  await topOf(page.getByText('Next', { exact: true })).click();
  await page.getByTestId('disclaimer:id/accept').click();
  await page.getByTestId('disclaimer:id/next').click();

  const done = page.getByTestId('verify:id/done');
  // Pressed before the link in the mail is opened, so the screen must stay and say that the
  // confirmation is still due.
  await done.click();
  // Matched up to the apostrophe, so the text is found with a straight or a curly one.
  await page.getByText('It looks like you haven', { exact: false }).waitFor();
  const mails = await mailsTo(email);
  assert.equal(mails.length, 1);
  await deliver(page, mails[0]!.links[0]!.url);
  await page.getByText('Account successfully connected').waitFor();
  // The delivered link has to close this screen by itself; the button isn't pressed a second time.
  await done.waitFor({ state: 'detached' });
  await topOf(page.getByText('Corporate program')).click();
  await page.getByText('Account already linked', { exact: true }).waitFor();
  const { employeeId } = await stage.control<{ employeeId: string }>(
    'GET',
    `members/${member.userId}`,
  );
  assert.equal(employeeId, 'AM-7');
  assert.deepEqual(errors, []);
});
