import { existsSync } from 'node:fs';
import path from 'node:path';

import { chromium } from 'playwright-core';

import { bin, run } from './run.mjs';

const NAMES = [
  'chromium',
  'chromium-browser',
  'google-chrome',
  'google-chrome-stable',
  'chrome.exe',
];
const ELSEWHERE = [
  '/Applications/Google Chrome.app/Contents/MacOS/Google Chrome',
  '/Applications/Chromium.app/Contents/MacOS/Chromium',
];

export const NO_CHROMIUM =
  'The journeys need Chromium: install it (on Debian: apt-get install chromium) or name it in CHROMIUM.';

const onPath = (names) =>
  (process.env.PATH ?? '')
    .split(path.delimiter)
    .flatMap((folder) => names.map((name) => path.join(folder, name)))
    .find(existsSync);

/** The browser on this machine: the one that CHROMIUM names, else the first that is found. */
export const findChromium = () =>
  process.env.CHROMIUM ||
  onPath(NAMES) ||
  [...ELSEWHERE, chromium.executablePath()].find(existsSync);

const DEBIAN = 'apt-get update && apt-get install -y --no-install-recommends chromium';

/** Gets a browser where there is none: Debian's package if it may be installed, else the test driver's own. */
export async function getChromium() {
  const mayInstall = process.getuid?.() === 0 && onPath(['apt-get']);
  if (!findChromium() && mayInstall) {
    await run('Chromium from Debian', 'sh', ['-c', DEBIAN], { DEBIAN_FRONTEND: 'noninteractive' });
  }
  if (!findChromium()) {
    await run('Chromium from the test driver', bin('playwright-core'), ['install', 'chromium']);
  }
  return findChromium();
}
