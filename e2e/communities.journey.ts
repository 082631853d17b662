/*
 * Plays the life of a community as a member sees it: invitation, search, joining, leaving,
 * creation, editing, deletion, and a search without a connection. The tests share one stage but
 * sign in members of their own, and the second brings a colleague on another phone to see the
 * invitation arrive. Most waits are on text that appears or goes away; where a count is taken
 * instead, something has to settle first, because counts don't wait. Errors collected by the
 * phones must be empty at the end of each test.
 */
import assert from 'node:assert/strict';
import { after, before, test } from 'node:test';

import type { Page } from 'playwright-core';

import { openPhone, openStage, type Stage } from './harness';
import {
  back,
  choose,
  choosePhoto,
  createMember,
  menu,
  onScreen,
  openScreen,
  press,
  scrollTo,
  signIn,
  topOf,
} from './steps';

let stage: Stage;
before(async () => {
  stage = await openStage();
});
after(() => stage.close());

async function openCommunities(page: Page): Promise<void> {
  await openScreen(page, 'communities');
  await page.getByTestId('communities:id/search').waitFor();
}

/** Leaves nothing on the screen but what is found. */
async function search(page: Page, text: string): Promise<void> {
  await page.getByTestId('communities:id/search').fill(text);
  // This heading belongs to the list without a search. Waiting until it is gone keeps the next
  // step from pressing a row of the old list; where the heading isn't shown, the wait passes at
  // once.
  await page.getByText('Recently added').waitFor({ state: 'detached' });
}

test('an invitation is accepted, a community found, left and joined again, and its people read to the end', async () => {
  const member = await createMember(stage);
  const { id } = await stage.control<{ id: number }>(
    'POST',
    `members/${member.userId}/communities`,
    {
      name: 'Rooftop Garden',
      isInvited: true,
    },
  );
  // Without isInvited the member belongs to it from the start. Nothing below joins it, yet it is
  // expected under "My communities".
  await stage.control('POST', `members/${member.userId}/communities`, { name: 'Garden Party' });
  const { page, errors } = await openPhone(stage);
  await signIn(page, member);
  await openCommunities(page);
  // In the list the button carries the community's id, so the right row is pressed; on a
  // community's own page the id is left out, as below.
  await page.getByTestId(`community:id/join/${id}`).click();
  await page.getByText('You have successfully joined Rooftop Garden').waitFor();
  await onScreen(page, 'Share something…').waitFor();
  await back(page);

  await search(page, 'lunchtime r');
  await choose(page, 'Lunchtime Runners');
  // A locator is looked up anew at each use, so this one serves to see the post come, go and come
  // back as the member joins, leaves and joins again.
  const post = onScreen(page, /^Our team has walked/).first();
  await page.getByTestId('community:id/join').click();
  await post.waitFor();
  await menu(page);
  await choose(page, 'Leave this community');
  // The first choice is the entry in the menu, the second the button that confirms it.
  await choose(page, 'Leave community');
  await post.waitFor({ state: 'detached' });
  await page.getByTestId('community:id/join').click();
  await post.waitFor();
  await back(page);

  await choose(page, 'My communities');
  // Whoever leaves a closed one has no way back in, and the search stays as it is.
  await onScreen(page, 'Lunchtime Runners').waitFor();
  // Both "Rooftop Garden" and "Garden Party" match, while "Lunchtime Runners" has to drop out. The
  // text stays in the field while a community is opened and left, which the counts further down
  // rely on.
  await search(page, 'garden');
  await onScreen(page, 'Lunchtime Runners').waitFor({ state: 'detached' });
  await choose(page, 'Rooftop Garden');
  await menu(page);
  await choose(page, 'Leave this community');
  await choose(page, 'Leave community');
  await onScreen(page, '1 member').waitFor();
  // The count doesn't wait, so it comes after the text "1 member", which shows that the page has
  // taken in the leaving.
  assert.equal(await page.getByTestId('community:id/join').count(), 0);
  await back(page);
  await onScreen(page, 'Rooftop Garden').waitFor({ state: 'detached' });
  // The two counts look only once. The pause gives a list that is loaded again time to bring back
  // a row that shouldn't be there.
  await page.waitForTimeout(500);
  assert.equal(await onScreen(page, 'Garden Party').count(), 1);
  assert.equal(await onScreen(page, 'Lunchtime Runners').count(), 0);
  await choose(page, 'All');
  await search(page, 'marathon');
  await choose(page, 'Marathon Plan');
  await choose(page, '25 members');
  await page.getByText('Member(s)', { exact: true }).waitFor();
  // Private members are summed up in one line instead of being listed, and reaching that line
  // means that the list has been scrolled through.
  await scrollTo(page, page.getByText('2 private member(s)'));
  // A post opens in the tab from which it was reached.
  await press(page, 'tab:id/me');
  await press(page, 'me:id/myCommunities');
  await choose(page, 'Lunchtime Runners');
  await topOf(page.getByTestId(/^commentBtn:id/)).click();
  await page.getByTestId('post:id/comment').waitFor();
  await back(page);
  // The address tells that going back from the post ends on the community and not on the list or
  // another tab.
  await page.waitForURL(/groups\/view/);
  assert.deepEqual(errors, []);
});

test('a community is made, changed, shown to a colleague and deleted', async () => {
  const member = await createMember(stage);
  // The colleague is made directly because the name is searched for in the invitations below; the
  // email and password in the answer let them sign in later.
  const colleague = await stage.control<{ userId: number; email: string; password: string }>(
    'POST',
    'members',
    { firstName: 'Zelda', lastName: 'Quist' },
  );
  // The same name goes to the phone and to the fault further down, so that the fault is tied to
  // this phone.
  const client = 'maker';
  const { page, errors } = await openPhone(stage, { client, path: '/?os=android' });
  await signIn(page, member);
  await openCommunities(page);
  await press(page, 'headerRight');
  const name = page.getByTestId('createCommunity:id/name');
  const description = page.getByTestId('createCommunity:id/description');
  await name.fill('Walkers');
  await choose(page, 'Next');
  await description.waitFor();
  // Each Escape closes one step: first the description, then the name. Waiting in between keeps
  // the second press from coming while the first step is still closing.
  await page.keyboard.press('Escape');
  await description.waitFor({ state: 'detached' });
  await page.keyboard.press('Escape');
  await name.waitFor({ state: 'detached' });
  // What was given up doesn't come back.
  await press(page, 'headerRight');
  assert.equal(await name.inputValue(), '');
  // "Runners" resembles "Saturday Runners", so a step with similar communities comes before the
  // description. "Walkers" above went straight on to it.
  await name.fill('Runners');
  await page.getByRole('switch').click();
  await choose(page, 'Yes, make it public');
  await choose(page, 'Next');
  await page.getByText('We found similar communities').waitFor();
  await topOf(page.getByText('Saturday Runners')).waitFor();
  await choose(page, 'Skip');
  await description.fill('Slowly, but surely.');
  await choose(page, 'Next');
  await press(page, 'imageUploader:id/button');
  await choosePhoto(page);
  const photo = topOf(page.getByText('Change photo', { exact: true }));
  await photo.waitFor();
  // Back over the steps and on again: all that was entered is still there.
  await back(page);
  // The first step back leads from the photo to the description, the second to the similar
  // communities, which is why "Skip" is pressed again.
  await back(page);
  await description.waitFor({ state: 'detached' });
  await choose(page, 'Skip');
  assert.equal(await description.inputValue(), 'Slowly, but surely.');
  await choose(page, 'Next');
  await photo.waitFor();

  const body = { displayMessage: 'Please try again tomorrow.' };
  // With times set to 1, only the first "Create" is refused. The second one goes through with the
  // same entries, and the text of the body is what the member gets to read.
  const fault = { path: 'groups/communities', method: 'POST', status: 503, times: 1, client, body };
  await stage.control('POST', 'faults', fault);
  await choose(page, 'Create');
  await page.getByText(body.displayMessage).waitFor();
  // Nothing is lost, and the form is still there.
  await choose(page, 'Create');
  await page.getByText('Your new community has been created').waitFor();
  await page.getByText('Slowly, but surely.').waitFor();
  await name.waitFor({ state: 'detached' });

  await menu(page);
  await choose(page, 'Edit community');
  await page.getByTestId('editCommunity:id/name').fill('Gentle Runners');
  await choose(page, 'Save');
  await topOf(page.getByText('Gentle Runners')).waitFor();

  await menu(page);
  await choose(page, 'Invite others');
  for (const name of ['kenji desr', 'zelda q']) {
    await page.getByTestId('invitations:id/search').fill(name);
    // The typed text is only a part of the full name and in lower case, so the checkbox is matched
    // by a pattern that ignores case.
    await page.getByRole('checkbox', { name: new RegExp(name, 'i') }).click();
  }
  await choose(page, 'Send');
  await page.getByText('Invitation(s) have been sent').waitFor();
  // A second phone shows the invitation from the colleague's side, while the first stays where it
  // is for the deletion.
  const other = await openPhone(stage);
  await signIn(other.page, colleague);
  await openCommunities(other.page);
  await other.page.getByText('Gentle Runners').first().waitFor();

  await menu(page);
  await choose(page, 'Delete this community');
  await page.getByText('I understand this cannot be undone').click();
  await choose(page, 'Delete community');
  await page.getByText('Community deleted').waitFor();
  await page.getByTestId('communities:id/search').waitFor();
  assert.equal(await page.getByText('Gentle Runners').count(), 1);
  assert.deepEqual([...errors, ...other.errors], []);
});

test('a search that fails without a connection finds its communities when the connection is back', async () => {
  const { context, page, errors } = await openPhone(stage);
  await signIn(page, await createMember(stage));
  await openCommunities(page);
  await onScreen(page, 'Badminton').waitFor();
  await context.setOffline(true);
  // The old list has to go as soon as something is typed, since no answer can arrive here;
  // otherwise the wait inside this call would time out.
  await search(page, 'lunchtime r');
  await topOf(page.getByTestId('loadingFailed:id/retry')).waitFor();
  // Nothing of what was there looks like a result.
  assert.equal(await onScreen(page, 'Badminton').count(), 0);
  await context.setOffline(false);
  // Nobody presses the retry button: the search has to run again by itself once the connection is
  // back.
  await onScreen(page, 'Lunchtime Runners').waitFor();
  assert.deepEqual(errors, []);
});
