/*
 * Plays one long journey of two members on two phones: Cara invites an address by mail, Nora signs
 * up with it, and the two then share a team, a post and its answer. Each helper leaves the app
 * where the next one starts, so their order can't be changed freely. What one phone needs from the
 * other comes through the stage's mails, the app's notifications, or an id read from the page.
 * Nora's credits run through it all: 15 after the first steps, 20 after a run, 10 after a
 * purchase.
 */
import assert from 'node:assert/strict';
import { after, before, test } from 'node:test';

import type { Page } from 'playwright-core';

import { openPhone, openStage, setClock, type Stage } from './harness';
import {
  back,
  choose,
  choosePhoto,
  createMember,
  deliver,
  type Member,
  onScreen,
  openScreen,
  press,
  signIn,
  topOf,
  until,
} from './steps';

let stage: Stage;
before(async () => {
  // A Wednesday: what the phone has recorded since Monday counts for the levels.
  await setClock('2026-12-23T16:00:00Z');
  stage = await openStage();
});
after(() => stage.close());

/**
 * The invitation, the search for mails and the sign-up must all use this one address, or Nora's
 * account would not match the invitation.
 */
const ADDRESS = 'nora.hale@post.example';
const POST = 'First lap around the lake!';
const ANSWER = 'See you there tomorrow';

const sees = (page: Page, text: string | RegExp) => topOf(onScreen(page, text)).waitFor();
/**
 * The text may be just a part of what the element holds. Of several matches the last in the page
 * is taken.
 */
const seesIn = (page: Page, id: string, text: string) =>
  page.getByTestId(id).filter({ hasText: text }).last().waitFor();
const openTab = (page: Page, tab: string) => press(page, `tab:id/${tab}`);

/** The link in the newest mail, once that has come whose link holds the text. */
async function mailedLink(part: string): Promise<string> {
  let url = '';
  // With no mail yet, or a mail without links, `url` is empty and the question is asked again.
  // `http` is content with the first link that comes, while `/confirm_user/` passes over the
  // invitation and waits for the later mail.
  await until(`a mail with ${part}`, async () => {
    const path = `mails?to=${ADDRESS}`;
    const [mail] = await stage.control<{ links: { url: string }[] }[]>('GET', path);
    url = mail?.links[0]?.url ?? '';
    return url.includes(part);
  });
  return url;
}

async function inviteByMail(page: Page): Promise<void> {
  await openScreen(page, 'settings');
  await choose(page, 'Find friends & family');
  await choose(page, 'Got it!');
  await choose(page, 'Invite by email');
  await page.getByTestId('inviteByEmail:id/email').fill(ADDRESS);
  await choose(page, 'Send invitation');
  await sees(page, `${ADDRESS} will see the invitation in their inbox`);
}

async function signUp(page: Page): Promise<void> {
  const invitation = await (await fetch(await mailedLink('http'))).text();
  // The code is the word after the phrase: `program code maple7` gives `maple7`. A page without
  // the phrase gives null, and the journey stops here.
  const [, code] = /program code (\w+)/.exec(invitation)!;
  await press(page, 'welcome:id/signup');
  await page.getByTestId('signup:id/programCode').fill(code!);
  await press(page, 'signup:id/next');
  // The keys are the ends of the fields' test ids, so `firstName` fills `register:id/firstName`.
  const fields = { firstName: 'Nora', lastName: 'Hale', email: ADDRESS, password: 'long enough' };
  for (const [name, text] of Object.entries(fields)) {
    await page.getByTestId(`register:id/${name}`).fill(text);
  }
  await press(page, 'register:id/policyAgree');
  await press(page, 'register:id/next');
  for (const [field, option] of [
    ['Country', 'Canada'],
    ['Region', 'Ontario'],
    ['City', 'Toronto'],
    ['Location', 'Front Street'],
    ['Department / division', 'Finance'],
  ] as const) {
    await page.getByRole('button', { name: field, exact: true }).click();
    await topOf(page.getByText(option, { exact: true })).click();
    // Waiting for the form's own button makes sure that the form is back before the next field is
    // pressed.
    await page.getByTestId('location:id/next').waitFor();
  }
  await press(page, 'location:id/next');
  await sees(page, ADDRESS);
  // The link ends in the member's id and one more part: `/confirm_user/42/abc` split at its
  // slashes has `42` as its last but one. Scoring is set before the link is opened, and so well
  // before the survey.
  const link = await mailedLink('/confirm_user/');
  // Their surveys are scored at once.
  await stage.control('POST', `members/${link.split('/').at(-2)}/scoring`, { delay: 0 });
  await deliver(page, link);
}

async function answerSurvey(page: Page): Promise<void> {
  // The number fields share one test id. Without waiting for the question, a number could land in
  // the field of the question before.
  const enter = async (question: string, number: string) => {
    await sees(page, question);
    await topOf(page.getByTestId('survey:id/number')).fill(number);
    await press(page, 'survey:id/next');
  };
  await choose(page, 'Next');
  await choose(page, 'I train hard');
  await choose(page, 'Less than 4 hours');
  await enter('How many minutes a week do you exercise?', '150');
  await press(page, 'vitalStats:id/dateOfBirth');
  await press(page, 'datePicker:id/confirm');
  await page.getByTestId('vitalStats:id/feet').fill('5');
  await page.getByTestId('vitalStats:id/weight').fill('140');
  await press(page, 'survey:id/next');
  await choose(page, 'Four or more');
  await enter('How many glasses of water do you drink a day?', '8');
  await choose(page, 'Next');
  await choose(page, 'Well');
  // The app gives the platform eight seconds to score a survey, which nobody here has to wait for.
  const scored = page.waitForResponse(/health_survey\/hra$/);
  await choose(page, 'Rarely');
  // The answer alone is not enough: the app still has to set its timer, and a jump of the page's
  // clock moves only timers that are already set. The 200 milliseconds are real time and give it
  // that moment; the jump then covers the eight seconds.
  await scored;
  await page.waitForTimeout(200);
  await page.clock.fastForward(8000);
}

/** All of the first steps, up to the home tab. */
async function takeFirstSteps(page: Page): Promise<void> {
  await sees(page, 'Welcome to Northwind Wellness, Nora!');
  await press(page, 'onboarding:id/go');
  await press(page, 'sampleTask:id/track');
  await press(page, 'activityTracking:id/track');
  // All three pages have the same Next button, so each title is awaited first; otherwise a quick
  // second press could hit the page that is just leaving.
  for (const title of ['Nice one!', 'Achievements and rewards', 'Treat yourself']) {
    await sees(page, title);
    await choose(page, 'Next');
  }
  await choose(page, 'Continue');
  await choose(page, 'Allow');
  await sees(page, 'Success! Your app or device is connected.');
  await choose(page, "I'm Done");
  // This goal must turn up again among the personal goals after the survey.
  await choose(page, 'Walk 8,000 steps');
  await press(page, 'chooseGoal:id/continue');

  await sees(page, 'Make Northwind Wellness yours, Nora');
  await press(page, 'onboarding:id/go');
  // The last page closes with Done instead of Next, so each choice carries the name of its button.
  for (const [choice, next] of [
    ['Lunchtime Runners', 'Next'],
    ['Stretching', 'Next'],
    ['Sleep better', 'Done'],
  ] as const) {
    await choose(page, choice);
    await choose(page, next);
  }
  await sees(page, 'How are you doing?');
  await press(page, 'onboarding:id/go');
  await answerSurvey(page);
  await sees(page, 'You look after yourself very well.');
  await press(page, 'surveyResults:id/next');
  await seesIn(page, 'personalGoals:id/scroll', 'Walk 8,000 steps');
  await choose(page, 'Done');

  await sees(page, 'Help is available');
  // The one step that is passed over; the others are taken through Go.
  await press(page, 'onboarding:id/skip');
  await choose(page, 'OK');
  await sees(page, 'Turn on notifications');
  await press(page, 'onboarding:id/go');
  await sees(page, 'Welcome, Nora!');
}

/** Posts far below the window are not drawn, and the cards above push them down as they come. */
async function scrollToFeed(page: Page): Promise<void> {
  // Both cards have to be there before the scrolling, or they would still push the feed away
  // afterwards.
  await page.getByTestId('resourceLinks:id/all').waitFor();
  await page.getByText('Library picks for you').waitFor();
  await page.getByText('Top posts').scrollIntoViewIfNeeded();
  // The wheel turns whatever lies under the pointer, so the pointer is put over the feed first.
  await page.mouse.move(200, 500);
  await page.mouse.wheel(0, 400);
}

async function track(page: Page, activity: string, minutes: number): Promise<void> {
  await openScreen(page, 'trackActivityForm');
  await page.getByTestId('chooseActivity:id/search').fill(activity);
  await topOf(page.getByText(`${activity} (min)`, { exact: true })).click();
  await choose(page, 'Today');
  // Typed into whichever field has the focus once the day is chosen, so nothing may be pressed in
  // between.
  await page.keyboard.type(String(minutes));
  await press(page, 'trackActivity:id/done');
  await sees(page, new RegExp(`^Tracked ${activity}`));
}

/** A challenge in which the colleague has a team already. */
const createChallenge = ({ userId }: Member) =>
  stage.control<{ challengeId: number }>('POST', `members/${userId}/challenges`, {
    name: 'Lake loop',
    type: 'competition',
    entity: 'group',
    subentity: 'userTeam',
    isPublic: true,
    isAdmin: true,
    start: -2,
    maxTeamMembers: 4,
    counts: [{ category: 'move' }],
    teams: [
      { name: 'The Striders', hasMember: true, size: 1 },
      { name: 'Les Canards', size: 3 },
    ],
  });

async function inviteToTeam(page: Page, challengeId: number): Promise<void> {
  await deliver(page, `tavlinlabs://challenges/view/${challengeId}`);
  await choose(page, 'My team');
  await press(page, 'teamDetails:id/teamActions');
  await choose(page, 'Invite others to your team');
  // The search finds Nora by her first name in small letters, which needs her account to exist by
  // now.
  await topOf(page.getByPlaceholder('Search')).fill('nora');
  await choose(page, 'Nora Hale');
  await choose(page, 'Send');
  await sees(page, 'Invitation(s) have been sent');
}

test('a stranger is invited, signs up, takes the first steps, and spends the day with a colleague', async () => {
  const colleague = await createMember(stage, { firstName: 'Cara', lastName: 'Diaz' });
  const cara = await openPhone(stage, { client: 'b' });
  await signIn(cara.page, colleague);
  await inviteByMail(cara.page);

  const nora = await openPhone(stage, { client: 'a' });
  await signUp(nora.page);
  await takeFirstSteps(nora.page);
  // All that has been done by now pays: two levels, twice, and the first step.
  await seesIn(nora.page, 'dash:id/rewards', '15');
  await openTab(nora.page, 'notifications');
  for (const badge of ['First step', 'Bronze', 'Silver']) await sees(nora.page, badge);

  // Two steps back lead from the invitation form to the entry for friends and family. Opened anew,
  // it shows Nora, whom the accepted invitation has added.
  await back(cara.page);
  await back(cara.page);
  await choose(cara.page, 'Find friends & family');
  await choose(cara.page, 'Got it!');
  await cara.page.getByLabel('Added to friends & family: Nora Hale').waitFor();

  const { challengeId } = await createChallenge(colleague);
  await inviteToTeam(cara.page, challengeId);
  // Nora is still on her notifications from the badges. Leaving the tab and coming back brings up
  // what has arrived since.
  await openTab(nora.page, 'feeds');
  await openTab(nora.page, 'notifications');
  await choose(nora.page, 'Lake loop');
  await choose(nora.page, 'The Striders');
  await choose(nora.page, 'Join team');
  await sees(nora.page, "You've successfully joined the team!");

  await openTab(nora.page, 'feeds');
  await track(nora.page, 'Running', 300);
  await seesIn(nora.page, 'dash:id/level', 'Platinum');
  // The 300 minutes bring the next level and 5 credits on top of the 15.
  await seesIn(nora.page, 'dash:id/rewards', '20');

  await topOf(nora.page.getByText('Share something…')).click();
  await nora.page.getByTestId('postEditor:id/text').fill(POST);
  await choose(nora.page, 'Photo');
  await choosePhoto(nora.page);
  await nora.page.getByTestId('postEditor:id/photo').waitFor();
  await press(nora.page, 'postEditor:id/post');
  await sees(nora.page, 'Your post has been created');

  // The colleague opens the app again, finds the team mate and the post, and answers.
  await cara.page.goto(stage.url);
  await openTab(cara.page, 'notifications');
  await choose(cara.page, /joined your team/);
  await choose(cara.page, 'My team');
  await sees(cara.page, 'Nora Hale');
  await choose(cara.page, 'Leaderboard');
  await sees(cara.page, 'The Striders');
  await openTab(cara.page, 'feeds');
  // The post is drawn only once the feed is near the window, and its id can't be read before that.
  await scrollToFeed(cara.page);
  const post = cara.page.locator('[data-testid^="post:id/"]').filter({ hasText: POST }).first();
  const id = (await post.getAttribute('data-testid'))!.split('/')[1]!;
  // On its own screen nothing moves the post as the member presses.
  await press(cara.page, `commentBtn:id/${id}`);
  await cara.page.getByTestId('post:id/comment').waitFor();
  await press(cara.page, `reactionBtn:id/${id}`);
  await press(cara.page, 'reactions:id/fire');
  await cara.page.getByTestId('post:id/comment').fill(ANSWER);
  await press(cara.page, 'post:id/send');
  await sees(cara.page, ANSWER);

  await openTab(nora.page, 'notifications');
  // The tab still shows the challenge that was opened from it, so one step back leads to the list.
  await back(nora.page);
  await sees(nora.page, /liked your post/);
  await choose(nora.page, /commented on your post/);
  await sees(nora.page, ANSWER);
  // The id read on Cara's phone finds the same post here, now with her reaction.
  await topOf(nora.page.getByTestId(`reaction:id/${id}/fire`)).waitFor();

  await openTab(nora.page, 'feeds');
  await press(nora.page, 'dash:id/rewards');
  await choose(nora.page, 'Greenleaf Market: $10 gift card');
  await press(nora.page, 'product:id/continue');
  await choose(nora.page, 'Place order');
  // The code must be the whole text: eight hexadecimal digits, a hyphen and four more, such as
  // `0A1B2C3D-4E5F`.
  await sees(nora.page, /^[0-9A-F]{8}-[0-9A-F]{4}$/);
  await press(nora.page, 'order:id/done');
  // The gift card takes 10 of the 20 credits.
  await sees(nora.page, '10 credits');
  assert.deepEqual([...nora.errors, ...cara.errors], []);
});
