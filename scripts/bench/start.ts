// Cold start to the first usable screen, at a quarter of this machine's speed: the median of some runs.
import type { BrowserContext } from 'playwright-core';

import { openPhone, openStage, type Stage } from '../../e2e/harness';
import { signIn } from '../../e2e/steps';

const RUNS = 7;
const SLOW_DOWN = 4;

async function measure(context: BrowserContext, url: string, testId: string): Promise<number> {
  const times: number[] = [];
  for (let run = 0; run < RUNS; run += 1) {
    const page = await context.newPage();
    const client = await context.newCDPSession(page);
    await client.send('Emulation.setCPUThrottlingRate', { rate: SLOW_DOWN });
    const begun = Date.now();
    await page.goto(url, { waitUntil: 'commit' });
    await page.getByTestId(testId).waitFor();
    times.push(Date.now() - begun);
    await page.close();
  }
  return times.sort((a, b) => a - b)[Math.floor(RUNS / 2)]!;
}

async function withStage<T>(folder: string, work: (stage: Stage) => Promise<T>): Promise<T> {
  const stage = await openStage(folder);
  try {
    return await work(stage);
  } finally {
    await stage.close();
  }
}

async function main(): Promise<void> {
  const empty = await withStage(process.env.EMPTY_FOLDER!, async (stage) => {
    const { context } = await openPhone(stage);
    return measure(context, stage.url, 'empty');
  });
  const app = await withStage('dist/web', async (stage) => {
    const { context, page } = await openPhone(stage);
    const signedOut = await measure(context, stage.url, 'welcome:id/signin');
    await signIn(page);
    await page.waitForTimeout(1500);
    await page.close();
    const signedIn = await measure(context, stage.url, 'tab:id/feeds');
    return { signedOut, signedIn };
  });
  const row = (ms: number) => ({ app: `${ms} ms`, times: Number((ms / empty).toFixed(2)) });
  console.log(`\nCold start at 1/${SLOW_DOWN} speed; the empty app takes ${empty} ms`);
  console.table({ 'signed out': row(app.signedOut), 'signed in': row(app.signedIn) });
}

void main();
