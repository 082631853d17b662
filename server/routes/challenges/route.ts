import { Refusal, type Method } from '../../http';

import type { Viewer } from './viewer';

type Texts = Record<string, string>;

/** What a request asks or brings; a part that it lacks is empty. */
export interface Question {
  params: Texts;
  query: Texts;
  body: Record<string, unknown>;
}

/** Registers a path for signed-in members; its handler knows who asks. */
export type Route = (
  method: Method,
  path: string,
  answer: (viewer: Viewer, question: Question) => unknown,
) => void;

export function readCount(value: string | undefined, name: string, fallback: number): number {
  if (value === undefined) return fallback;
  if (!/^\d+$/.test(value)) throw new Refusal(400, 'invalid_parameter', '', `${name}: ${value}`);
  return Number(value);
}

/** Refuses what the platform does not know, so that a slip shows. */
export function knownOnly(given: object, ...names: string[]): void {
  const unknown = Object.keys(given).filter((name) => !names.includes(name));
  if (unknown.length) throw new Refusal(400, 'unknown_field', '', unknown.join(', '));
}

/** Ids that a body names, as numbers or as text. */
export function readIds(value: unknown, name: string): number[] {
  const ids = value === undefined || value === null ? [] : value;
  if (!Array.isArray(ids) || ids.some((id) => !/^\d+$/.test(String(id)))) {
    throw new Refusal(400, 'invalid_parameter', '', `${name} is no list of ids`);
  }
  return ids.map(Number);
}
