import type { FastifyReply, FastifyRequest } from 'fastify';

import type { Platform } from './platform';

export interface Fault {
  /** The client that meets it, as it names itself in the header "x-client"; "" is everybody else. */
  client?: string;
  /** Part of the address, such as "auth/login"; every address when left out. */
  path?: string;
  method?: string;
  /** Milliseconds before the answer. */
  delay?: number;
  /** The answer's status; without status and body the request goes on after the delay. */
  status?: number;
  body?: unknown;
  contentType?: string;
  /** The connection breaks: before the platform acts on the request, or in the midst of its answer. */
  isCut?: boolean | 'answer';
  /** How often; for good when left out. */
  times?: number;
}

const wait = (ms: number) => new Promise((resolve) => setTimeout(resolve, ms));

/** Faults that tests and developers ask for, so that the app's answers to them can be seen. */
export function createFaults() {
  const faults: Fault[] = [];
  /** What is carried out, though its answer never arrives. */
  const unanswered = new WeakSet<FastifyRequest>();
  const clientOf = ({ headers }: FastifyRequest) => String(headers['x-client'] ?? '');

  async function apply(request: FastifyRequest, reply: FastifyReply): Promise<unknown> {
    if (request.url.startsWith('/page/control/')) return undefined;
    const address = `${request.headers.host}${request.originalUrl}`;
    const fault = faults.find(
      ({ client = '', path = '', method = request.method }) =>
        client === clientOf(request) && address.includes(path) && method === request.method,
    );
    if (!fault) return undefined;
    if (fault.times !== undefined) {
      fault.times -= 1;
      if (fault.times <= 0) faults.splice(faults.indexOf(fault), 1);
    }
    if (fault.delay) await wait(fault.delay);
    if (fault.isCut === 'answer') {
      unanswered.add(request);
      return undefined;
    }
    if (fault.isCut) {
      reply.raw.destroy();
      return reply.hijack();
    }
    if (fault.status === undefined && fault.body === undefined) return undefined;
    const isText = typeof fault.body === 'string';
    return reply
      .code(fault.status ?? 200)
      .type(fault.contentType ?? (isText ? 'text/html' : 'application/json'))
      .send(isText ? fault.body : JSON.stringify(fault.body ?? {}));
  }

  async function cutAnswer(request: FastifyRequest, reply: FastifyReply): Promise<void> {
    if (!unanswered.has(request)) return;
    // A browser repeats by itself what it has had no sign of an answer to.
    reply.raw.writeHead(200, { 'Content-Length': 2 });
    reply.raw.write('{', () => reply.raw.destroy());
    // What follows would send the whole answer.
    await new Promise(() => {});
  }

  function register({ page }: Platform): void {
    page('POST', 'control/faults', ({ body }) => {
      faults.push(body as Fault);
      return { faults };
    });
    page('DELETE', 'control/faults', (request) => {
      const client = clientOf(request);
      for (let index = faults.length - 1; index >= 0; index -= 1) {
        if ((faults[index]!.client ?? '') === client) faults.splice(index, 1);
      }
      return { faults };
    });
  }

  return { apply, cutAnswer, register };
}
