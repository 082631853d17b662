// Everything that CI runs: npm test. A folder or file name after "--" runs the tests below it alone.
import { spawnSync } from 'node:child_process';
import { readdirSync } from 'node:fs';

import { findChromium, NO_CHROMIUM } from './chromium.mjs';
import { bin, check, expo, exportPreview, run } from './run.mjs';

const only = process.argv.slice(2);
if (only.length) {
  process.exit(spawnSync(bin('jest'), only, { stdio: 'inherit' }).status ?? 1);
}

const journeys = readdirSync('e2e')
  .filter((name) => name.endsWith('.journey.ts'))
  .map((name) => `e2e/${name}`);
const isCI = Boolean(process.env.CI);
const results = [];
const add = async (step) => void results.push(...[await step].flat());

await add(check());
await add(exportPreview());
await add(run('module and screen tests', bin('jest'), ['--maxWorkers=6']));
if (!findChromium()) {
  console.log(`✗ journeys: ${NO_CHROMIUM}`);
  results.push({ isGood: false });
} else if (results.at(-2).isGood) {
  await add(run('journeys', bin('tsx'), ['--test', '--test-concurrency=4', ...journeys]));
}
if (isCI) {
  await add(
    expo('bytecode for both phones', [
      'export',
      '--platform=ios',
      '--platform=android',
      '--output-dir=dist/phones',
    ]),
  );
  await add(run('native projects', 'node', ['scripts/native-projects.mjs']));
}

const failed = results.filter(({ isGood }) => !isGood).length;
console.log(`${results.length - failed} passed, ${failed} failed`);
process.exitCode = failed ? 1 : 0;
