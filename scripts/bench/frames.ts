import type { Locator, Page } from 'playwright-core';

/** How much slower than this machine a phone is taken to be. */
export const SLOW_DOWN = 4;
/** A frame that a member sees as a jerk, in milliseconds. */
const JERK = 100;

export async function slowDown(page: Page): Promise<void> {
  const client = await page.context().newCDPSession(page);
  await client.send('Emulation.setCPUThrottlingRate', { rate: SLOW_DOWN });
  // The compiler names functions by a helper that the page lacks.
  await page.evaluate('globalThis.__name = (work) => work');
}

interface Moves {
  axis: 'left' | 'top';
  times: number;
  /** The share of the window that a move scrolls by. */
  share: number;
  /** Milliseconds from one move to the next. */
  pause: number;
}

/** Scrolls what scrolls within an element, and prints how long the frames took meanwhile. */
export async function printFrames(title: string, within: Locator, moves: Moves): Promise<void> {
  const frames = await within.evaluate(async (root, { axis, times, share, pause }) => {
    const [size, window, overflow] =
      axis === 'left'
        ? (['scrollWidth', 'clientWidth', 'overflowX'] as const)
        : (['scrollHeight', 'clientHeight', 'overflowY'] as const);
    const strip = [root, ...Array.from(root.querySelectorAll('*'))].find(
      (element) =>
        element[window] > 0 &&
        element[size] > element[window] + 100 &&
        getComputedStyle(element)[overflow] === 'auto',
    )!;
    const taken: number[] = [];
    let last = performance.now();
    let isOver = false;
    const note = (now: number) => {
      taken.push(now - last);
      last = now;
      if (!isOver) requestAnimationFrame(note);
    };
    requestAnimationFrame(note);
    for (let move = 0; move < times; move += 1) {
      strip.scrollBy({ [axis]: strip[window] * share, behavior: 'smooth' });
      await new Promise((resolve) => setTimeout(resolve, pause));
    }
    isOver = true;
    return taken;
  }, moves);
  const sorted = frames.sort((a, b) => a - b);
  const at = (part: number) => `${Math.round(sorted[Math.floor(part * (sorted.length - 1))]!)} ms`;
  console.log(`\n${title} at 1/${SLOW_DOWN} speed`);
  console.table({
    'half of the frames': { within: at(0.5) },
    '95 of 100': { within: at(0.95) },
    'the longest': { within: at(1) },
    [`over ${JERK} ms`]: { within: sorted.filter((time) => time > JERK).length },
  });
}
