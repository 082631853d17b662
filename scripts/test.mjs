// Everything that CI runs: npm test. A folder or file name after "--" runs the tests below it alone.
import { spawnSync } from 'node:child_process';
import { readdirSync } from 'node:fs';

import { getChromium, NO_CHROMIUM } from './chromium.mjs';
import { bin, check, expo, exportPreview, run } from './run.mjs';

const only = process.argv.slice(2);
if (only.length) {
  process.exit(spawnSync(bin('jest'), only, { stdio: 'inherit' }).status ?? 1);
}

const journeys = readdirSync('e2e')
  .filter((name) => name.endsWith('.journey.ts'))
  .map((name) => `e2e/${name}`);
const SIDE_BY_SIDE = 4;
const isCI = Boolean(process.env.CI);
const results = [];
const repeated = [];
const add = async (step) => void results.push(...[await step].flat());

/**
 * The journeys run side by side. One that fails there runs once more by itself, since a browser on a busy
 * machine can lose a press; what fails again is a fault. A lost press may be the app's own fault too, so the
 * closing lines name what ran twice.
 */
async function runJourneys() {
  const journey = (name, files) =>
    run(name, bin('tsx'), [
      '--test',
      '--test-force-exit',
      `--test-concurrency=${SIDE_BY_SIDE}`,
      ...files,
    ]);
  const result = await journey('journeys', journeys);
  const failed = journeys.filter((file) => result.output.includes(`${file}:`));
  if (result.isGood || !failed.length) return result;
  for (const file of failed) {
    repeated.push(file);
    const again = await journey(`${file}, by itself`, [file]);
    if (!again.isGood) return again;
  }
  return { isGood: true };
}

/** What the journeys run against, and what only a phone could run further. */
async function build() {
  const previews = [
    await exportPreview(),
    await exportPreview('dist/fernwise', {
      EDITION: 'myfernwise',
      EXPO_PUBLIC_EDITION: 'myfernwise',
    }),
  ];
  await add(previews);
  if (isCI) {
    const phones = ['--platform=ios', '--platform=android', '--output-dir=dist/phones'];
    await add(expo('bytecode for both phones', ['export', ...phones]));
    await add(run('native projects', 'node', ['scripts/native-projects.mjs']));
  }
  return previews.every(({ isGood }) => isGood);
}

const [hasPreviews, browser] = await Promise.all([build(), getChromium(), add(check())]);
await add(run('module and screen tests', bin('jest'), ['--maxWorkers=6']));
if (!browser) {
  console.log(`✗ journeys: ${NO_CHROMIUM}`);
  results.push({ isGood: false });
} else if (hasPreviews) {
  await add(runJourneys());
}

if (repeated.length) console.log(`Ran twice: ${repeated.join(', ')}`);
const failed = results.filter(({ isGood }) => !isGood).length;
console.log(`${results.length - failed} passed, ${failed} failed`);
process.exitCode = failed ? 1 : 0;
