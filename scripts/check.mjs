/*
 * Runs the checks side by side and exits with 1 if any of them failed.
 */
import { check } from './run.mjs';

const results = await check();
process.exitCode = results.every(({ isGood }) => isGood) ? 0 : 1;
