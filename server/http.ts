import type { FastifyReply, FastifyRequest } from 'fastify';

import type { Language } from './data/activities';
import { sayRefusal, type RefusalText } from './data/refusals';

/** What the platform says of a request that it refuses. */
export class Refusal extends Error {
  constructor(
    readonly status: number,
    readonly errorCode: string,
    readonly displayMessage: RefusalText = '',
    message = sayRefusal(displayMessage, 'en') || errorCode,
    /** What some refusals tell beside their texts. */
    readonly errorDetails?: object,
  ) {
    super(message);
  }

  bodyIn(language: Language) {
    const { errorCode, message, errorDetails } = this;
    const displayMessage = sayRefusal(this.displayMessage, language);
    return { errorCode, displayMessage, message, ...(errorDetails && { errorDetails }) };
  }
}

export const notFound = (what: string) => new Refusal(404, 'resource_not_found', '', what);

/** The fields that a request must carry; a missing one is refused by name. */
export function requireFields<K extends string>(
  record: unknown,
  ...names: K[]
): Record<K, string> & Record<string, unknown> {
  const given = (record ?? {}) as Record<string, unknown>;
  for (const name of names) {
    const value = given[name];
    if (value === undefined || value === null || value === '') {
      throw new Refusal(400, 'missing_field', '', `missing field: ${name}`);
    }
  }
  return given as Record<K, string> & Record<string, unknown>;
}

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

export type Handler = (request: FastifyRequest, reply: FastifyReply) => unknown;
export type Method = 'GET' | 'POST' | 'PUT' | 'DELETE' | 'HEAD';
