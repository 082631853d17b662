/*
 * These journeys take a member into team challenges by three ways: an invitation, a link to a
 * challenge, and a card on the home screen. The first two make their own member and challenge
 * through the stage's control, both from one plan, while the third joins a challenge the stage
 * already has. Each one ends by checking where the member is left after joining or leaving, since
 * the screens in between must be gone by then.
 */
import assert from 'node:assert/strict';
import { after, before, test } from 'node:test';

import { openPhone, openStage, type Stage } from './harness';
import {
  back,
  choose,
  createMember,
  deliver,
  onScreen,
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

const TEAMS = [{ name: 'Others', size: 2 }];
/**
 * The common plan of the first two journeys. The member is invited but not yet in, and there is
 * one team of others, so joining is always a step the journey itself has to take.
 */
const PLAN = {
  name: 'The race',
  type: 'competition',
  entity: 'group',
  subentity: 'userTeam',
  counts: [{ activity: 'Walking' }],
  isMember: false,
  invitedBy: 1,
  isTeamOpen: true,
  start: -2,
  teams: TEAMS,
};

test('a member answers an invitation with a team of their own, and leaves it again', async () => {
  const member = await createMember(stage);
  await stage.control('POST', `members/${member.userId}/challenges`, PLAN);
  const { page, errors } = await openPhone(stage);
  await signIn(page, member);
  await deliver(page, 'tavlinlabs://challenges');
  await page.getByText('Accept', { exact: true }).click();
  await page.getByText('Create a team', { exact: true }).click();
  await page.getByTestId('createEditTeam:id/name').fill('The Walkers');
  // The last visible match, as the word may also stand on the screen below.
  await topOf(page.getByText('Create', { exact: true })).click();

  // The invitation is answered, and the challenge is the member's own.
  await page.getByText('Accept', { exact: true }).waitFor({ state: 'detached' });
  await page.getByText('Your challenges').click();
  await page.getByTestId('touchable:id/ChallengeListItem').click();
  await page.getByText('My team', { exact: true }).click();
  await page.getByText('You (Captain)').waitFor();

  // The posts are a list of their own, under the same page.
  await page.getByText('Stream', { exact: true }).click();
  // Searched on the open screen only, as a list in a tab that is not shown may still be in the
  // document.
  await onScreen(page, 'Share something…').waitFor();
  await page.getByText('My team', { exact: true }).click();
  await page.getByTestId('teamDetails:id/teamActions').click();
  await page.getByText('Leave team', { exact: true }).click();
  // The member founded the team and nobody joined it, so leaving it would leave it empty. The app
  // says so and offers to leave the challenge instead.
  await page.getByText(/As the last member of the team/).waitFor();
  await page.getByText('Leave challenge', { exact: true }).click();

  // One step back, and the challenge is no longer among the member's own.
  await page.getByText('My team', { exact: true }).waitFor({ state: 'detached' });
  // The list of the member's own challenges must have been brought up to date by then, without a
  // reload.
  await page.getByText('Nothing to show right now').waitFor();
  assert.deepEqual(errors, []);
});

test('a member joins with their department from the explore tab, and is back on the challenge', async () => {
  const member = await createMember(stage);
  const path = `members/${member.userId}/challenges`;
  // Only the entity differs: departments stand in for teams that members make, so there is
  // something to choose but nothing to create.
  const plan = { ...PLAN, entity: 'department' };
  // The id is needed for the link, which opens the challenge directly and not through a list.
  const { challengeId } = await stage.control<{ challengeId: number }>('POST', path, plan);
  const { page, errors } = await openPhone(stage);
  await signIn(page, member);
  await deliver(page, `tavlinlabs://challenges/view/${challengeId}`);
  await press(page, 'participants:id/joinTeam');
  await choose(page, 'Research');
  // They look at one, and come back to the others.
  await back(page);
  await choose(page, 'Finance');
  await choose(page, 'Join team');
  await onScreen(page, 'My team').waitFor();
  // The link opened the challenge in this tab, and joining must not move the member to another
  // one.
  assert.equal(await page.getByTestId('tab:id/explore').getAttribute('aria-selected'), 'true');
  assert.deepEqual(errors, []);
});

test('a member finds a team for a featured challenge, and is back on the home tab afterwards', async () => {
  const { page, errors } = await openPhone(stage);
  await signIn(page, await createMember(stage));
  // The cards share their test ids, so the title picks the card and the button is looked for
  // within it.
  const card = page
    .getByTestId('card:id/containerWrapper')
    .filter({ hasText: 'Birds of a feather' });
  await card.getByTestId('challengecardfooter:id/join').click();
  await choose(page, 'Find a team');
  // The first page of teams is hardly longer than the screen, and theirs comes with the next one.
  const team = onScreen(page, 'Red Wrens');
  // Hovering waits until the team is drawn and stands still, so the wheel turns over a list that
  // is there.
  await onScreen(page, 'Blue Owls').hover();
  // Half the usual turn, so that the short list moves on in small steps while its next page loads.
  await scrollTo(page, team, 300);
  await team.click();
  await choose(page, 'Join team');
  await onScreen(page, 'My team').waitFor();
  // Nobody is asked once more to find a team.
  await back(page);
  await onScreen(page, 'Join or create a team to participate in this challenge').waitFor({
    state: 'detached',
  });
  // This button is on the home tab. It has to be the one in sight, not merely present behind
  // another screen.
  await topOf(page.getByTestId('dash:id/trackActivity')).waitFor();
  assert.deepEqual(errors, []);
});
