// Modules that need each other while they load: an error, since one of them finds the other half made.
import { existsSync, readdirSync, readFileSync, statSync } from 'node:fs';
import path from 'node:path';

const ROOT = path.resolve('src');
const EXTENSIONS = ['.ts', '.tsx', '/index.ts', '/index.tsx'];
// Type imports vanish, and `import()` and `require` wait until they are called.
const STATEMENT = /^(?:import|export)\s+(?!type\b)(?:[\w*\s{},$]+\s+from\s+)?['"]([^'"]+)['"]/gm;

const files = (folder) =>
  readdirSync(folder, { withFileTypes: true }).flatMap((entry) => {
    const full = path.join(folder, entry.name);
    if (entry.isDirectory()) return files(full);
    return /\.tsx?$/.test(entry.name) && !/\.test\./.test(entry.name) ? [full] : [];
  });

/**
 * Turns the name in an import into a file, or null for a package. From src/ui/a.ts, "@/core/b"
 * becomes src/core/b and "./b" becomes src/ui/b; then the endings are tried in turn.
 */
function resolve(from, name) {
  const base = name.startsWith('@/')
    ? path.join(ROOT, name.slice(2))
    : name.startsWith('.')
      ? path.resolve(path.dirname(from), name)
      : null;
  if (!base) return null;
  // A folder exists too, so only a file ends the search here; a folder goes on to its index file.
  if (existsSync(base) && statSync(base).isFile()) return base;
  return EXTENSIONS.map((end) => base + end).find(existsSync) ?? null;
}

const needs = new Map(
  files(ROOT).map((file) => {
    const found = [...readFileSync(file, 'utf8').matchAll(STATEMENT)];
    return [file, found.map(([, name]) => resolve(file, name)).filter(Boolean)];
  }),
);

const done = new Set();
const cycles = [];
/**
 * Goes depth first, with the trail holding the files from the start down to this one. If a needs
 * b, b needs c and c needs b, the trail is a, b, c when b comes up again; the slice from b gives b
 * → c → b, without a.
 */
function walk(file, trail) {
  const at = trail.indexOf(file);
  if (at >= 0) return void cycles.push([...trail.slice(at), file]);
  // A file is done once everything below it has been walked. Without this, a file that many others
  // need would be walked, and its cycles reported, once for each way to it.
  if (done.has(file)) return;
  for (const next of needs.get(file) ?? []) walk(next, [...trail, file]);
  done.add(file);
}
for (const file of needs.keys()) walk(file, []);

for (const cycle of cycles) {
  console.error(`Cycle: ${cycle.map((file) => path.relative(ROOT, file)).join(' → ')}`);
}
process.exitCode = cycles.length ? 1 : 0;
