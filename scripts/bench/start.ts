// Cold start to the first usable screen, at a quarter of this machine's speed: the median of some runs.
import type { BrowserContext } from 'playwright-core';

import { openPhone, openStage } from '../../e2e/harness';
import { signIn } from '../../e2e/steps';

const RUNS = Number(process.env.RUNS ?? 9);
const SLOW_DOWN = 4;

interface Start {
  name: string;
  url: string;
  context: BrowserContext;
  /** What can be pressed once the screen is there. */
  testId: string;
}

interface Usable {
  at: number;
  modules: number;
}

/** The page itself says when: asking from outside can take half a second to notice. */
const WATCH = (testId: string) => `
  const look = () =>
    document.querySelector('[data-testid="${testId}"]')
      ? setTimeout(() => { window.usable = { at: performance.now(), modules: window.evaluated }; })
      : requestAnimationFrame(look);
  requestAnimationFrame(look);`;

/** The bundler hands every module to `__d` as a function, which runs when the module is first needed. */
const COUNT_MODULES = `
  let define;
  window.evaluated = 0;
  const counting = (run, ...others) =>
    define((...given) => { window.evaluated += 1; run(...given); }, ...others);
  Object.defineProperty(window, '__d', {
    get: () => define && counting,
    set: (own) => { define = own; },
  });`;

async function open(
  { url, context, testId }: Start,
  slowDown: number,
  script = '',
): Promise<Usable> {
  const page = await context.newPage();
  const client = await context.newCDPSession(page);
  await client.send('Emulation.setCPUThrottlingRate', { rate: slowDown });
  await page.addInitScript(WATCH(testId) + script);
  await page.goto(url, { waitUntil: 'commit' });
  const usable = await page.waitForFunction<Usable>('window.usable', undefined, { polling: 200 });
  const value = await usable.jsonValue();
  await page.close();
  return value;
}

const median = (times: number[]) => [...times].sort((a, b) => a - b)[times.length >> 1]!;

async function main(): Promise<void> {
  const emptyStage = await openStage(process.env.EMPTY_FOLDER!);
  const stage = await openStage();
  const empty = await openPhone(emptyStage);
  const signedOut = await openPhone(stage);
  const signedIn = await openPhone(stage);
  await signIn(signedIn.page);
  await signedIn.page.waitForTimeout(1500);
  for (const { page } of [empty, signedOut, signedIn]) await page.close();

  const { url } = stage;
  const starts: Start[] = [
    { name: 'empty app', url: emptyStage.url, context: empty.context, testId: 'empty' },
    { name: 'signed out', url, context: signedOut.context, testId: 'welcome:id/signin' },
    { name: 'signed in', url, context: signedIn.context, testId: 'tab:id/feeds' },
  ];
  const times = starts.map((): number[] => []);
  // In turns, so that whatever else the machine does slows all of them.
  for (let run = 0; run < RUNS; run += 1) {
    for (const [index, start] of starts.entries()) {
      times[index]!.push((await open(start, SLOW_DOWN)).at);
    }
  }
  const rows: Record<string, object> = {};
  for (const [index, start] of starts.entries()) {
    const ms = Math.round(median(times[index]!));
    // Unlike times, the same on every machine.
    const { modules } = await open(start, 1, COUNT_MODULES);
    rows[start.name] = { ms, times: Number((ms / median(times[0]!)).toFixed(2)), modules };
  }
  console.log(`\nCold start at 1/${SLOW_DOWN} speed, and the modules evaluated by then`);
  console.table(rows);
  await stage.close();
  await emptyStage.close();
}

void main();
