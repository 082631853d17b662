// Generates the native projects of all four editions, each in a copy of what they are made from.
import { cpSync, mkdtempSync, rmSync, symlinkSync } from 'node:fs';
import { tmpdir } from 'node:os';
import path from 'node:path';

import { expo } from './run.mjs';

const EDITIONS = ['tavlin', 'vimbo', 'myfernwise', 'quarn'];
const SOURCES = ['package.json', 'app.config.ts', 'tsconfig.json', 'babel.config.js', 'assets'];
const root = process.cwd();

async function generate(edition) {
  const folder = mkdtempSync(path.join(tmpdir(), `${edition}-`));
  for (const name of SOURCES) cpSync(name, path.join(folder, name), { recursive: true });
  symlinkSync(path.join(root, 'node_modules'), path.join(folder, 'node_modules'));
  process.chdir(folder);
  const result = await expo(edition, ['prebuild', '--no-install', '--clean'], { EDITION: edition });
  process.chdir(root);
  rmSync(folder, { recursive: true, force: true });
  return result.isGood;
}

let isGood = true;
for (const edition of EDITIONS) isGood = (await generate(edition)) && isGood;
process.exitCode = isGood ? 0 : 1;
