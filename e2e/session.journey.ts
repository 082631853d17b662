/*
 * Checks how a session begins, lasts and ends while the platform answers, refuses, fails or stays
 * silent. Silence comes from routes on the browser context that swallow requests; refusals and
 * failures are faults stored through stage.control under a client name that openPhone also gets. A
 * fault has to be stored before the press whose request is to meet it. The four tests share one
 * stage, and the first builds on pages of one context sharing their storage.
 */
import assert from 'node:assert/strict';
import { after, before, test } from 'node:test';

import { openPhone, openStage, type Stage } from './harness';
import { DEMO, enterPassword, leaveApp, signIn, signOut } from './steps';

let stage: Stage;
before(async () => {
  stage = await openStage();
});
after(() => stage.close());

test('a member signs in, comes back signed in, and signs out', async () => {
  const { context, page, errors } = await openPhone(stage);
  await signIn(page);
  await leaveApp(page);
  await page.close();

  // Nothing answers yet, and the last known data is there at once.
  const later = await context.newPage();
  // A handler that neither answers, passes on nor aborts a request leaves it hanging. It is set
  // before the page is opened, so that the first requests meet it too.
  await context.route('**/v1/**', () => {});
  await later.goto(stage.url);
  await later.getByTestId('dash:id/trackActivity').waitFor();
  await context.unroute('**/v1/**');

  // Nor does anything answer the sign-out: it counts for whoever opens the app next, and soon ends by itself.
  await context.route('**/v1/**', () => {});
  await signOut(later);
  // This page is opened while the sign-out of the other still hangs. That it shows the welcome
  // screen proves that the session ends on the phone without the platform's answer.
  const next = await context.newPage();
  await next.goto(stage.url);
  await next.getByTestId('welcome:id/signin').waitFor();
  await later.getByTestId('welcome:id/signin').waitFor();
  // The reload shows that the signed-out state was stored and not merely displayed.
  await later.reload();
  await later.getByTestId('welcome:id/signin').waitFor();
  assert.deepEqual(errors, []);
});

test('what is wrong stands under the password field', async () => {
  // The first entry pairs a known address with a wrong password, the second a locked account with
  // the right one, so that the lock and not the password is what is told.
  const cases = [
    [DEMO.email, 'guess', 'Wrong password. Try again or click Forgot Password to reset it.'],
    [
      'locked@northwind.example',
      DEMO.password,
      'Your account is locked. Please contact your administrator',
    ],
  ] as const;
  for (const [email, password, text] of cases) {
    const { context, page } = await openPhone(stage);
    await enterPassword(page, email, password);
    await page.getByText(text).waitFor();
    // A context of its own lets the next case start without anything that this one stored.
    await context.close();
  }
});

test('a refused sign-in is told, and the next one goes through', async () => {
  const client = 'refused';
  const { page, errors } = await openPhone(stage, { client });
  // Stores one refusal for the next sign-in on this phone. That sign-in uses it up, so the press
  // after it meets either a refusal stored since or none.
  const refuse = (errorCode: string, displayMessage: string) =>
    stage.control('POST', 'faults', {
      client,
      path: 'auth/login',
      method: 'POST',
      status: 404,
      times: 1,
      body: { errorCode, displayMessage },
    });
  await refuse('account_not_found', '');
  await enterPassword(page, DEMO.email, DEMO.password);
  await page.getByText('Invalid login').waitFor();
  await refuse('server_error', 'Down for maintenance');
  await page.getByTestId('signin:id/signIn').click();
  await page.getByText('Unable to log in').waitFor();
  // The platform's own words must not stay on the screen. The wait is met at once if they are not
  // there.
  await page.getByText('Down for maintenance').waitFor({ state: 'detached' });

  // A part of the member's data that fails to load is no refusal.
  await stage.control('POST', 'faults', { client, path: 'current_user', status: 503, times: 1 });
  await page.getByTestId('signin:id/signIn').click();
  await page.getByTestId('tab:id/feeds').waitFor();
  assert.equal(await page.getByText('Unable to log in').count(), 0);
  assert.deepEqual(errors, []);
});

test('a platform that fails leaves neither a blank screen nor an endless wait', async () => {
  // The three failures are an error with a readable body, a success whose body is a web page
  // instead of JSON, and a cut. The second has status 200, so a look at the status alone would
  // take it for a good answer.
  const faults = [
    { status: 503, body: { errorCode: 'server_error', message: 'Down for maintenance' } },
    { status: 200, body: '<html><body>Captive portal</body></html>' },
    { isCut: true },
  ];
  for (const [index, fault] of faults.entries()) {
    // These faults carry no limit of times. A client name for each round, failing-0 to failing-2,
    // keeps the fault of one round from meeting the phone of the next.
    const client = `failing-${index}`;
    const { context, page } = await openPhone(stage, { client });
    await page.getByTestId('welcome:id/signin').click();
    await stage.control('POST', 'faults', { client, path: 'auth/login_info', ...fault });
    await page.getByTestId('signin:id/emailInput').fill(DEMO.email);
    await page.getByTestId('signin:id/continue').click();
    await page.getByRole('alert').first().waitFor();
    // The state is read after the alert has come, when the attempt is over and the button has to
    // be ready for another.
    assert.ok(await page.getByTestId('signin:id/continue').isEnabled());
    await context.close();
  }
});
