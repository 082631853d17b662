// Swiping through many challenge cards.
import { openPhone, openStage } from '../../e2e/harness';
import { createMember, signIn } from '../../e2e/steps';

import { printFrames, slowDown } from './frames';

const CARDS = 50;
/**
 * Fewer than CARDS: at one card a swipe, 20 swipes from the first card end at the 21st, with cards
 * left to slide.
 */
const SWIPES = 20;

async function main(): Promise<void> {
  const stage = await openStage('dist/web');
  const member = await createMember(stage);
  const walking = { activity: 'Walking', unit: 'steps', quantity: 8000 };
  for (let index = 0; index < CARDS; index += 1) {
    // Even numbers give a weekly challenge and odd ones a competition, so the 50 cards are 25 of
    // each kind, alternating.
    const kind = index % 2 ? { type: 'competition', frequency: 'total' } : { frequency: 'weekly' };
    const plan = {
      ...kind,
      name: `Challenge ${index}`,
      start: -index,
      days: 60,
      counts: [walking],
    };
    await stage.control('POST', `members/${member.userId}/challenges`, plan);
  }
  const { page } = await openPhone(stage);
  await signIn(page, member);
  const slider = page.getByTestId('carousel:id/challengeActiveSlideIndex');
  await slider.waitFor();
  await page.waitForTimeout(3000);
  // Slowed only after sign-in, loading and the pause, so that these run at full speed and stay out
  // of the measured swipes.
  await slowDown(page);
  const moves = { axis: 'left', times: SWIPES, share: 0.97, pause: 700 } as const;
  await printFrames(`${SWIPES} swipes over ${CARDS} cards`, slider, moves);
  await stage.close();
}

void main();
