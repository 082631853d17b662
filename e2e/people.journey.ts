/*
 * Plays out how two people become friends: through the search, through an invitation to an
 * address, and through the link in the mail that accepts it. The member uses the phone, while the
 * other side has none and is played by reading a mail from the stage and fetching its first link.
 * An invitation therefore has to be sent before acceptByMail runs, and the app has to open its
 * list again to show the new friend. The tests share the stage but make their own members.
 */
import assert from 'node:assert/strict';
import { after, before, test } from 'node:test';

import type { Page } from 'playwright-core';

import { openPhone, openStage, type Stage } from './harness';
import { back, createMember, openScreen, signIn, topOf } from './steps';

let stage: Stage;
before(async () => {
  stage = await openStage();
});
after(() => stage.close());

interface Mail {
  links: { url: string }[];
}

async function openFriends(page: Page): Promise<void> {
  await openScreen(page, 'settings');
  await topOf(page.getByText('Find friends & family', { exact: true })).click();
}
const search = (page: Page, text: string) => page.getByTestId('friends:id/search').fill(text);

/** Presses the link in the newest mail to an address. */
async function acceptByMail(email: string): Promise<void> {
  // The mail is asked for once, without waiting for it to arrive. Callers first wait until the app
  // shows that the invitation went out.
  const [mail] = await stage.control<Mail[]>('GET', `mails?to=${email}`);
  // The status is compared because fetch does not reject when it is answered with an error status.
  assert.equal((await fetch(mail!.links[0]!.url)).status, 200);
}

test('a friend is found, added, accepted, visited and removed', async () => {
  const member = await createMember(stage);
  const friend = await stage.control<{ userId: number; email: string }>('POST', 'members', {
    firstName: 'Zelda',
    lastName: 'Quist',
    companyId: 2,
  });
  const { page, errors } = await openPhone(stage);
  await signIn(page, member);
  await openFriends(page);
  await page.getByText('About friends & family').waitFor();
  await page.getByText('Got it!').click();
  // Ten people barely fill the screen: the next ones follow.
  const further = page.waitForRequest(/suggestions.*offset=10/);
  // The wait for the request is set up before the typing, since a request sent at once would
  // otherwise be missed.
  await search(page, 'a');
  await further;
  // Spaces around the name and a small first letter must not keep the search from finding Zelda.
  await search(page, ' zelda ');
  await page.getByTestId(`platformUser:id/${friend.userId}`).click();
  await page.getByLabel('Added to friends & family: Zelda Quist').waitFor();
  await acceptByMail(friend.email);

  await back(page);
  // The link was followed outside the app, so the screen is left and opened again to bring in the
  // friend.
  await openFriends(page);
  // Nobody was there to point at before.
  await page.getByText('Managing friends & family').waitFor();
  await page.getByText('Got it!').click();
  await page.getByLabel('Zelda Quist', { exact: true }).click();
  await page.getByText('Added to friends & family', { exact: true }).waitFor();
  await back(page);

  await page.getByLabel('Added to friends & family: Zelda Quist').click();
  await page.getByText('Remove from friends and family').click();
  await page.getByText('no longer be visible to Zelda.').waitFor();
  // Zelda was the one friend, so removing her leaves the list with its text for being empty.
  await page.getByText('Search for people to add to your friends and family.').waitFor();
  assert.deepEqual(errors, []);
});

test('a stranger is invited by address, and an address that is known leads to its owner', async () => {
  const member = await createMember(stage);
  const colleague = await createMember(stage);
  const { page, errors } = await openPhone(stage);
  await signIn(page, member);
  await openFriends(page);
  await page.getByText('Got it!').click();
  await page.getByText('Invite by email').click();
  const field = page.getByTestId('inviteByEmail:id/email');

  await field.fill('robin@family.example');
  await page.getByText('Send invitation', { exact: true }).click();
  await page.getByText('robin@family.example will see the invitation').waitFor();
  await acceptByMail('robin@family.example');

  await field.fill(colleague.email);
  await page.getByTestId(`platformUser:id/${colleague.userId}`).click();
  await page.getByText(colleague.email, { exact: true }).waitFor();
  // Another address is nobody's as yet, and an invitation would go to it.
  await field.fill('kim@family.example');
  // The short limit makes this a check of time too: an offer that took longer than 400 ms to come
  // back would fail the test.
  await page.getByText('Send invitation', { exact: true }).waitFor({ timeout: 400 });

  await back(page);
  // Now the invitations name a friend, on a screen that covers the one the tour is about.
  const loaded = page.waitForResponse(/users\/platform_invitations/);
  await page.getByText('Invite by email').click();
  // Going back before the answer is in would prove nothing, as the app would not know of the
  // friend yet when the screen with the tour shows again.
  await loaded;
  await back(page);
  await page.getByText('Managing friends & family').waitFor();
  assert.deepEqual(errors, []);
});
