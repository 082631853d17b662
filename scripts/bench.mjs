// Sizes and start times beside those of an empty app of the same stack, and the hot computations:
// npm run bench. It prints tables and fails nothing.
import {
  cpSync,
  existsSync,
  mkdirSync,
  readdirSync,
  readFileSync,
  rmSync,
  statSync,
  symlinkSync,
  writeFileSync,
} from 'node:fs';
import path from 'node:path';

import { bin, expo, exportPreview, run } from './run.mjs';

/**
 * Taken before buildEmptyApp changes the working directory, so that it can find its way back;
 * EMPTY is absolute and holds in either folder.
 */
const root = process.cwd();
const EMPTY = path.join(root, '.bench/empty');

/**
 * Adds up, through the subfolders too, the bytes of the files whose name matches `ending`. A
 * folder that doesn't exist counts as 0.
 */
function sizeOf(folder, ending) {
  const total = (where) =>
    readdirSync(where, { withFileTypes: true }).reduce((sum, entry) => {
      const full = path.join(where, entry.name);
      if (entry.isDirectory()) return sum + total(full);
      return ending.test(entry.name) ? sum + statSync(full).size : sum;
    }, 0);
  return existsSync(folder) ? total(folder) : 0;
}

/** What a browser reads before the app runs; the rest comes when it is needed. */
function sizeOfFirstLoad(folder) {
  // A name may start with a slash: `/a/b.js` joined to `dist/web` gives `dist/web/a/b.js`, since
  // path.join doesn't take the slash for the root of the disk.
  const scripts = readFileSync(`${folder}/index.html`, 'utf8').matchAll(/ src="([^"]+\.js)"/g);
  return [...scripts].reduce((sum, [, name]) => sum + statSync(path.join(folder, name)).size, 0);
}

async function buildEmptyApp() {
  // An export that left its metadata.json is used again; delete .bench/empty to have it rebuilt.
  if (existsSync(path.join(EMPTY, 'dist/metadata.json'))) return;
  // What a broken run left must go first: symlinkSync throws when the link is already there.
  rmSync(EMPTY, { recursive: true, force: true });
  mkdirSync(EMPTY, { recursive: true });
  cpSync('scripts/bench/empty', EMPTY, { recursive: true });
  const { dependencies } = JSON.parse(readFileSync('package.json', 'utf8'));
  const own = { name: 'empty', version: '1.0.0', main: 'index.js', dependencies };
  writeFileSync(path.join(EMPTY, 'package.json'), JSON.stringify(own));
  symlinkSync(path.join(root, 'node_modules'), path.join(EMPTY, 'node_modules'));
  process.chdir(EMPTY);
  await expo('empty app', ['export', '--platform=web', '--platform=ios', '--output-dir=dist']);
  // The paths below, such as `dist/web`, are relative to the project.
  process.chdir(root);
}

await buildEmptyApp();
await exportPreview('dist/web');
await expo('phone bundle', ['export', '--platform=ios', '--output-dir=dist/phones']);

const kB = (bytes) => `${Math.round(bytes / 1024)} kB`;
console.log('\nBundle size');
console.table({
  'browser, first load (minified)': {
    app: kB(sizeOfFirstLoad('dist/web')),
    empty: kB(sizeOfFirstLoad(`${EMPTY}/dist`)),
  },
  'browser, all of it': {
    app: kB(sizeOf('dist/web', /\.js$/)),
    empty: kB(sizeOf(`${EMPTY}/dist`, /\.js$/)),
  },
  'phone (bytecode)': {
    app: kB(sizeOf('dist/phones', /\.hbc$/)),
    empty: kB(sizeOf(`${EMPTY}/dist`, /\.hbc$/)),
  },
});

process.env.VERBOSE = '1';
// The testMatch of jest.config.js covers tests in src and server, so this file has to be named by
// a pattern of its own.
await run('challenges', bin('jest'), ['--testMatch=**/scripts/bench/challenges.ts']);
await run('swiping', bin('tsx'), ['scripts/bench/swipe.ts']);
await run('scrolling', bin('tsx'), ['scripts/bench/scroll.ts']);
await run('the store', bin('tsx'), ['scripts/bench/store.ts']);
await run('start times', bin('tsx'), ['scripts/bench/start.ts'], { EMPTY_FOLDER: `${EMPTY}/dist` });
