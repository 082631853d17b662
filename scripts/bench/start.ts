// Cold start to the first usable screen, at a quarter of this machine's speed: the median of some runs.
import type { BrowserContext, Page } from 'playwright-core';

import { openPhone, openStage } from '../../e2e/harness';
import { signIn } from '../../e2e/steps';

const RUNS = Number(process.env.RUNS ?? 9);
const SLOW_DOWN = 4;

interface Start {
  name: string;
  url: string;
  context: BrowserContext;
  /** What is there once the screen can be used. */
  testId: string;
}

async function open({ context, url, testId }: Start, prepare: (page: Page) => Promise<unknown>) {
  const page = await context.newPage();
  await prepare(page);
  const begun = Date.now();
  await page.goto(url, { waitUntil: 'commit' });
  await page.getByTestId(testId).waitFor();
  return { page, time: Date.now() - begun };
}

async function measure(start: Start): Promise<number> {
  const { page, time } = await open(start, async (opened) => {
    const client = await start.context.newCDPSession(opened);
    await client.send('Emulation.setCPUThrottlingRate', { rate: SLOW_DOWN });
  });
  await page.close();
  return time;
}

/** The bundler's runtime hands every module to `__d`, and calls its function when it is first needed. */
const COUNT_MODULES = `
  let define;
  window.evaluated = 0;
  const counting = (run, ...others) =>
    define((...given) => { window.evaluated += 1; return run(...given); }, ...others);
  Object.defineProperty(window, '__d', {
    get: () => define && counting,
    set: (own) => { define = own; },
  });`;

/** How many modules are evaluated by then: unlike times, the same on every machine. */
async function countModules(start: Start): Promise<number> {
  const { page } = await open(start, (opened) => opened.addInitScript(COUNT_MODULES));
  const count = await page.evaluate<number>('window.evaluated');
  await page.close();
  return count;
}

const median = (times: number[]) => times.sort((a, b) => a - b)[Math.floor(times.length / 2)]!;

async function main(): Promise<void> {
  const emptyStage = await openStage(process.env.EMPTY_FOLDER!);
  const stage = await openStage(process.env.APP_FOLDER ?? 'dist/web');
  const { url } = stage;
  const empty = await openPhone(emptyStage);
  const signedOut = await openPhone(stage);
  const signedIn = await openPhone(stage);
  await signIn(signedIn.page);
  await signedIn.page.waitForTimeout(1500);
  for (const { page } of [empty, signedOut, signedIn]) await page.close();

  const starts: Start[] = [
    { name: 'empty app', url: emptyStage.url, context: empty.context, testId: 'empty' },
    { name: 'signed out', url, context: signedOut.context, testId: 'welcome:id/signin' },
    { name: 'signed in', url, context: signedIn.context, testId: 'tab:id/feeds' },
  ];
  const times = starts.map((): number[] => []);
  // In turns, so that whatever else the machine does slows all of them.
  for (let run = 0; run < RUNS; run += 1) {
    for (const [index, start] of starts.entries()) times[index]!.push(await measure(start));
  }
  const medians = times.map(median);
  const rows = starts.map(async (start, index) => {
    const ms = medians[index]!;
    const modules = await countModules(start);
    return [start.name, { ms, times: Number((ms / medians[0]!).toFixed(2)), modules }] as const;
  });
  console.log(`\nCold start at 1/${SLOW_DOWN} speed`);
  console.table(Object.fromEntries(await Promise.all(rows)));
  await stage.close();
  await emptyStage.close();
}

void main();
