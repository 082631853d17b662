import type { FastifyReply, FastifyRequest } from 'fastify';

/** What the platform says of a request that it refuses. */
export class Refusal extends Error {
  constructor(
    readonly status: number,
    readonly errorCode: string,
    readonly displayMessage = '',
    message = displayMessage || errorCode,
  ) {
    super(message);
  }

  get body() {
    const { errorCode, displayMessage, message } = this;
    return { errorCode, displayMessage, message };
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

export type Handler = (request: FastifyRequest, reply: FastifyReply) => unknown;
export type Method = 'GET' | 'POST' | 'PUT' | 'DELETE' | 'HEAD';
