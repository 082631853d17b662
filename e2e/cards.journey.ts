/*
 * Tests the sliders of challenges and goals: which card stands in view after a member tracks,
 * dismisses, joins or sets something. Being in the page isn't enough for a slide, as its
 * neighbours are there too, so the helpers measure where a title lies in the window and poll until
 * it is inside. Challenges are given to a member before the sign-in, so that the first view
 * already holds them. The tests share one stage, each with its own members and phone.
 */
import assert from 'node:assert/strict';
import { after, before, test } from 'node:test';

import type { Locator, Page } from 'playwright-core';

import { openPhone, openStage, type Stage } from './harness';
import {
  back,
  createMember,
  openScreen,
  press,
  readLogs,
  signIn,
  type Member,
  until,
} from './steps';

let stage: Stage;
before(async () => {
  stage = await openStage();
});
after(() => stage.close());

/**
 * Worked out once when the module loads; the tile's test id and the stored log must both carry
 * this date.
 */
const today = new Date().toLocaleDateString('en-CA');
const steps = { activity: 'Walking', unit: 'steps' };

/**
 * The challenge's own fields are spread last, so a test could still override isPublic.
 */
const give = ({ userId }: Member, challenge: object) =>
  stage.control('POST', `members/${userId}/challenges`, { isPublic: true, ...challenge });

const sliderOf = (page: Page, name: 'challenge' | 'goal') =>
  page.getByTestId(`carousel:id/${name}ActiveSlideIndex`);

/** The titles that stand in the window, from left to right. */
const titleInView = (slider: Locator, title: string) =>
  slider.getByText(title, { exact: true }).evaluate((element) => {
    // In a window 390 wide, a title from 20 to 200 is in view and one from 410 to 590 is not. A
    // title that is cut off at either edge doesn't count.
    const { left, right } = element.getBoundingClientRect();
    // On a covered screen everything has no size.
    return left >= 0 && right > left && right <= window.innerWidth;
  });

const comesIntoView = (slider: Locator, title: string) =>
  until(`${title} comes into view`, () => titleInView(slider, title));

test('a day is tracked from its tile, which moves the member up, and the card stays closed', async () => {
  const [member, rival] = [await createMember(stage), await createMember(stage)];
  // The rival's 3000 steps put the member second with none; the 5000 entered below exceed them, so
  // the position must change to 1.
  const logs = [{ ...steps, quantity: 3000 }];
  await stage.control('POST', `members/${rival.userId}/activity_logs`, { logs });
  const race = { type: 'competition', frequency: 'total', members: [rival.userId] };
  await give(member, { ...race, name: 'Race', counts: [steps] });
  const { page, errors } = await openPhone(stage, { client: 'tile' });
  await signIn(page, member);
  const slider = sliderOf(page, 'challenge');
  const position = slider.getByTestId('competition:id/position');
  await position.filter({ hasText: '2' }).waitFor();
  const tile = slider.getByTestId(`dateswiper:id/${today}`);
  // Two taps in quick succession open one dialog.
  await tile.dblclick();
  await page.getByTestId('activityTracking:id/quantity').fill('5000');
  await page.getByTestId('activityTracking:id/track').click();
  await position.filter({ hasText: '1' }).waitFor();
  assert.deepEqual(await readLogs(stage, member), [`${today} Walking 5000`]);
  // The number of dialogs is taken once, after the first has been used: a second one opened by the
  // double tap would still be there.
  assert.equal(await page.getByTestId('activityTracking:id/quantity').count(), 0);
  assert.deepEqual(errors, []);
});

test('featured challenges are dismissed one after the other, and none is skipped', async () => {
  const member = await createMember(stage);
  const featured = { isFeatured: true, isMember: false, counts: [{ ...steps, quantity: 5000 }] };
  // The index sets the starts to -9, -8 and -7, so the cards have a definite order to be dismissed
  // in.
  for (const [start, name] of ['One', 'Two', 'Three'].entries()) {
    await give(member, { ...featured, name, start: start - 9 });
  }
  const client = 'dismiss';
  const { page, errors } = await openPhone(stage, { client });
  await signIn(page, member);
  const slider = sliderOf(page, 'challenge');
  const dismiss = async (title: string, next: string) => {
    await comesIntoView(slider, title);
    const card = slider.getByTestId('card:id/containerWrapper').filter({ hasText: title });
    await card.getByTestId('challengecardfooter:id/dismiss').click();
    await comesIntoView(slider, next);
  };
  await dismiss('One', 'Two');
  await slider.getByText('One', { exact: true }).waitFor({ state: 'detached' });
  // Checked again once the first card is gone, because its removal moves the others up. A slider
  // that kept its old offset would now stand on "Three".
  await comesIntoView(slider, 'Two');
  await dismiss('Two', 'Three');
  assert.deepEqual(errors, []);
});

test('a challenge that was joined from its card is in view afterwards, though it stands elsewhere', async () => {
  const member = await createMember(stage);
  const counts = [{ ...steps, quantity: 5000 }];
  for (const [start, name] of ['First', 'Second'].entries()) {
    await give(member, { isFeatured: true, isMember: false, counts, name, start: start - 20 });
  }
  await give(member, { name: 'Mine', counts, type: 'competition', start: -9, days: 12 });
  const { page, errors } = await openPhone(stage, { client: 'join' });
  await signIn(page, member);
  const slider = sliderOf(page, 'challenge');
  await comesIntoView(slider, 'First');
  await slider.getByText('First', { exact: true }).hover();
  // One window's width to the side moves the slider on by one card; the hover before it puts the
  // pointer where the wheel takes effect.
  await page.mouse.wheel(page.viewportSize()!.width, 0);
  await comesIntoView(slider, 'Second');
  const card = slider.getByTestId('card:id/containerWrapper').filter({ hasText: 'Second' });
  await card.getByText('Join challenge').click();
  const message = page.getByRole('alert');
  await message.click();
  await message.waitFor({ state: 'detached' });
  // Its card moves while the details lie over it.
  await page.waitForTimeout(1000);
  await back(page);
  // The slider must follow the joined card to its new place among the member's challenges, and not
  // stay at the old offset.
  await comesIntoView(slider, 'Second');
  assert.deepEqual(errors, []);
});

test('a first goal takes the place of the invitation to set one', async () => {
  const { page, errors } = await openPhone(stage, { client: 'goal' });
  // A new member is needed here, since the invitation has to be what the slider shows before the
  // first goal is set.
  await signIn(page, await createMember(stage));
  const slider = sliderOf(page, 'goal');
  // The browser goes along with what is in view.
  await slider.getByText('Set a new goal').scrollIntoViewIfNeeded();
  await openScreen(page, 'setPersonalGoal');
  await page.getByText('Set this goal').first().click();
  await page.getByText('Undo').waitFor();
  await press(page, 'tab:id/feeds');
  // The goal just set must be in view at once, although the slider was last left at the
  // invitation.
  await comesIntoView(slider, 'Just keep swimming!');
  assert.deepEqual(errors, []);
});
