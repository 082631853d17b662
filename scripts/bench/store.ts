// The store during an hour's use: the demo member opens one thing after the other. What only ever grows
// would make the app slower every week, and shows here first.
import type { Page } from 'playwright-core';

import { openPhone, openStage } from '../../e2e/harness';
import { deliver, signIn } from '../../e2e/steps';

const ROUNDS = 6;
/** How many things of each kind a round opens. */
const EACH = 4;

const LISTS = ['challenges', 'groups', 'events', 'library', 'notifications', 'rewards', 'streams'];
/** The path of a kind of thing, and the slice whose `items` name them. */
const THINGS = [
  ['stream/view', 'streams'],
  ['challenges/view', 'challenges'],
  ['groups/view', 'communities'],
  ['events/view', 'events'],
  ['library/view', 'content'],
] as const;

/** The store stands in the property of the element that hands it to the screens. */
const FIND_STORE = `(() => {
  const root = document.getElementById('root');
  let fiber = root[Object.keys(root).find((key) => key.startsWith('__reactContainer'))];
  while (!fiber.memoizedProps?.store) fiber = fiber.child;
  globalThis.benchStore = fiber.memoizedProps.store;
})()`;

async function readSizes(page: Page): Promise<Record<string, string>> {
  // What has just come is written a moment later.
  await page.waitForTimeout(2000);
  const sizes = await page.evaluate<Record<string, number>>(`({
    'in memory': JSON.stringify(benchStore.getState()).length,
    ...Object.fromEntries(Object.entries(benchStore.getState())
      .map(([name, slice]) => ['… ' + name, JSON.stringify(slice).length])
      .filter(([, size]) => size > 50000)),
    saved: Object.values(localStorage).reduce((sum, text) => sum + text.length, 0),
    ...Object.fromEntries(Object.entries(localStorage)
      .map(([key, text]) => ['saved ' + key, text.length])
      .filter(([, size]) => size > 30000)),
  })`);
  return Object.fromEntries(
    Object.entries(sizes).map(([name, size]) => [name, `${Math.round(size / 1024)} kB`]),
  );
}

async function visit(page: Page, path: string): Promise<void> {
  await deliver(page, `tavlinlabs://${path}`);
  await page.waitForTimeout(600);
  await page.mouse.wheel(0, 3000);
  await page.waitForTimeout(300);
}

async function main(): Promise<void> {
  const stage = await openStage('dist/web');
  const { page } = await openPhone(stage);
  await signIn(page);
  await page.evaluate(FIND_STORE);
  await page.mouse.move(200, 500);
  const columns: Record<string, Record<string, string>> = { 'signed in': await readSizes(page) };
  const opened = new Set<string>();
  for (let round = 1; round <= ROUNDS; round += 1) {
    for (const path of LISTS) await visit(page, path);
    for (const [path, slice] of THINGS) {
      const ids = await page.evaluate<string[]>(
        `Object.keys(benchStore.getState().${slice}.items ?? {})`,
      );
      const next = ids.map((id) => `${path}/${id}`).filter((one) => !opened.has(one));
      for (const one of next.slice(0, EACH)) {
        opened.add(one);
        await visit(page, one);
      }
    }
    if (round === 1 || round === ROUNDS / 2 || round === ROUNDS) {
      columns[`${opened.size} things opened`] = await readSizes(page);
    }
  }
  await stage.close();
  console.log('\nThe store during long use');
  const names = new Set(Object.values(columns).flatMap(Object.keys));
  console.table(
    Object.fromEntries(
      [...names].map((name) => [
        name,
        Object.fromEntries(Object.entries(columns).map(([title, sizes]) => [title, sizes[name]])),
      ]),
    ),
  );
}

void main();
