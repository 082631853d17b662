// Swiping through many challenge cards at a quarter of this machine's speed: how long the frames take.
import { openPhone, openStage } from '../../e2e/harness';
import { createMember, signIn } from '../../e2e/steps';

const CARDS = 50;
const SLOW_DOWN = 4;
const SWIPES = 20;
/** A frame that a member sees as a jerk, in milliseconds. */
const JERK = 100;

async function main(): Promise<void> {
  const stage = await openStage('dist/web');
  const member = await createMember(stage);
  const walking = { activity: 'Walking', unit: 'steps', quantity: 8000 };
  for (let index = 0; index < CARDS; index += 1) {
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
  const { page, context } = await openPhone(stage);
  await signIn(page, member);
  const slider = page.getByTestId('carousel:id/challengeActiveSlideIndex');
  await slider.waitFor();
  await page.waitForTimeout(3000);
  const client = await context.newCDPSession(page);
  await client.send('Emulation.setCPUThrottlingRate', { rate: SLOW_DOWN });
  // The compiler names functions by a helper that the page lacks.
  await page.evaluate('globalThis.__name = (work) => work');
  const frames = await slider.evaluate(async (root, swipes) => {
    const strip = Array.from(root.querySelectorAll('div')).find(
      (element) =>
        element.scrollWidth > element.clientWidth + 100 &&
        getComputedStyle(element).overflowX === 'auto',
    )!;
    const times: number[] = [];
    let last = performance.now();
    let isOver = false;
    const note = (now: number) => {
      times.push(now - last);
      last = now;
      if (!isOver) requestAnimationFrame(note);
    };
    requestAnimationFrame(note);
    for (let swipe = 0; swipe < swipes; swipe += 1) {
      strip.scrollBy({ left: strip.clientWidth - 12, behavior: 'smooth' });
      await new Promise((resolve) => setTimeout(resolve, 700));
    }
    isOver = true;
    return times;
  }, SWIPES);
  await stage.close();
  const sorted = frames.sort((a, b) => a - b);
  const at = (share: number) =>
    `${Math.round(sorted[Math.floor(share * (sorted.length - 1))]!)} ms`;
  console.log(`\n${SWIPES} swipes over ${CARDS} cards at 1/${SLOW_DOWN} speed`);
  console.table({
    'half of the frames': { within: at(0.5) },
    '95 of 100': { within: at(0.95) },
    'the longest': { within: at(1) },
    [`over ${JERK} ms`]: { within: sorted.filter((time) => time > JERK).length },
  });
}

void main();
