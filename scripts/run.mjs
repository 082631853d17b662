// Runs commands side by side and shows what each one said.
import { spawn } from 'node:child_process';

const bin = (name) => `node_modules/.bin/${name}`;

/** Runs one command; its output is kept and printed whole once it has ended. */
export function run(name, command, args, env = {}, cwd = '.') {
  const begun = Date.now();
  return new Promise((resolve) => {
    const child = spawn(command, args, {
      cwd,
      env: { ...process.env, FORCE_COLOR: '0', ...env },
    });
    let output = '';
    child.stdout.on('data', (data) => (output += data));
    child.stderr.on('data', (data) => (output += data));
    child.on('error', (error) => (output += error.message));
    child.on('close', (code) => {
      const seconds = ((Date.now() - begun) / 1000).toFixed(0);
      console.log(`${code === 0 ? '✓' : '✗'} ${name} (${seconds} s)`);
      if (code !== 0 || process.env.VERBOSE) console.log(output.trimEnd());
      resolve({ isGood: code === 0, output });
    });
  });
}

/** Types, lint, format, load-time cycles and the tables of texts. */
export const check = () =>
  Promise.all([
    run('types', bin('tsc'), ['--noEmit']),
    run('lint', bin('eslint'), ['.', '--max-warnings=0']),
    run('format', bin('prettier'), ['--check', '--log-level=warn', '.']),
    run('cycles', 'node', ['scripts/check-cycles.mjs']),
    run('texts', 'node', ['scripts/check-texts.mjs']),
  ]);

export const expo = (name, args, env = {}, cwd = '.') => {
  const quiet = { CI: '1', EXPO_OFFLINE: '1', EXPO_NO_TELEMETRY: '1', EXPO_NO_GIT_STATUS: '1' };
  return run(name, bin('expo'), args, { ...quiet, ...env }, cwd);
};

export const exportPreview = (folder = 'dist/web', env = {}) =>
  expo('browser bundle', ['export', '--platform', 'web', '--output-dir', folder], {
    EXPO_PUBLIC_ENVIRONMENT: 'local',
    ...env,
  });

export { bin };
