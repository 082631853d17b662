import fastify, { type FastifyInstance, type FastifyRequest } from 'fastify';

import { callerOf, questionOf, type Route } from './caller';
import { languageOf } from './data/activities';
import { createFaults } from './faults';
import { Refusal, type Handler, type Method } from './http';
import { routes } from './routes';
import { World, type Member } from './world';

declare module 'fastify' {
  interface FastifyRequest {
    /** The first label of the host that was asked. */
    subdomain: string;
    /** The signed-in member; only programme hosts have one. */
    member: Member;
    token: string;
  }
}

export interface Platform {
  world: World;
  /** Host and port under which a request reached this platform. */
  domainOf(request: FastifyRequest): string;
  /** A path on the login host, open to everybody. */
  login(method: Method, path: string, handler: Handler): void;
  /** A path on the programmes' hosts, for signed-in members; below v1/ unless it begins with "v2/". */
  api(method: Method, path: string, handler: Handler): void;
  /** The same for a handler that knows who asks. */
  route: Route;
  /** A path below control/members/:userId, answered as if that member asked. */
  control: Route;
  /** A path on the programmes' hosts that needs no session. */
  openApi(method: Method, path: string, handler: Handler): void;
  directory(path: string, handler: Handler): void;
  /** A page or a control path below the bare domain. */
  page(method: Method, path: string, handler: Handler): void;
  /** A page on the programmes' hosts, for the browser. */
  site(path: string, handler: Handler): void;
}

const SCHEME = 'tavlin-token ';

/** Each kind of host has its own tree of paths, so that a call to the wrong host is refused. */
function treeOf(host: string): { tree: string; subdomain: string } {
  const labels = host.replace(/:\d+$/, '').split('.');
  const subdomain = labels.length > 1 && !/^\d+$/.test(labels[0]!) ? labels[0]! : '';
  const tree = subdomain === 'login' || subdomain === 'directory' ? subdomain : 'api';
  return { tree: subdomain ? tree : 'page', subdomain };
}

function signedInMember(world: World, request: FastifyRequest): Member {
  const header = request.headers.authorization ?? '';
  const token = header.startsWith(SCHEME) ? header.slice(SCHEME.length) : '';
  const session = world.findSession(token);
  if (!session) throw new Refusal(401, 'invalid_token', '', 'The session has expired');
  request.token = token;
  return session.member;
}

/** The local platform: state in memory, the same answers as the real one's. */
export function createPlatform(isQuiet = false): FastifyInstance {
  const app = fastify({
    bodyLimit: 20 * 1024 * 1024,
    routerOptions: { ignoreTrailingSlash: true },
    rewriteUrl: ({ url = '/', headers }) => `/${treeOf(headers.host ?? '').tree}${url}`,
  });
  const world = new World();
  const faults = createFaults();
  const say = (text: string) => isQuiet || console.log(text);

  app.decorateRequest('subdomain', '');
  app.decorateRequest('token', '');
  app.decorateRequest('member', null as unknown as Member);

  app.addHook('onRequest', async (request, reply) => {
    request.subdomain = treeOf(request.headers.host ?? '').subdomain;
    world.domain = platform.domainOf(request);
    if (request.subdomain && request.headers.origin) world.appOrigin = request.headers.origin;
    // The preview is served from another port.
    reply.headers({
      'Access-Control-Allow-Origin': request.headers.origin ?? '*',
      'Access-Control-Allow-Headers': request.headers['access-control-request-headers'] ?? '*',
      'Access-Control-Allow-Methods': 'GET,POST,PUT,DELETE,HEAD',
      'Access-Control-Max-Age': '600',
    });
    if (request.method === 'OPTIONS') return reply.code(204).send();
    await faults.apply(request, reply);
  });
  app.addHook('onSend', faults.cutAnswer);

  app.setNotFoundHandler((request, reply) => {
    say(`Unknown path: ${request.method} ${request.headers.host}${request.originalUrl}`);
    const refusal = new Refusal(
      404,
      'unknown_path',
      '',
      `${request.method} ${request.originalUrl}`,
    );
    return reply.code(404).send(refusal.bodyIn('en'));
  });

  app.setErrorHandler((error: Error & { statusCode?: number }, request, reply) => {
    const refusal =
      error instanceof Refusal
        ? error
        : new Refusal(error.statusCode ?? 500, 'server_error', '', error.message);
    say(`${refusal.status} ${request.method} ${request.originalUrl}: ${refusal.message}`);
    if (refusal.status === 500) say(error.stack ?? '');
    const language = languageOf(request.headers['accept-language']);
    return reply.code(refusal.status).send(refusal.bodyIn(language));
  });

  const add = (method: Method, url: string, handler: Handler) =>
    app.route({
      method,
      url,
      exposeHeadRoute: false,
      handler: async (...args) => handler(...args),
    });

  const platform: Platform = {
    world,
    domainOf: ({ headers, subdomain }) =>
      (headers.host ?? '').slice(subdomain ? subdomain.length + 1 : 0),
    login: (method, path, handler) => add(method, `/login/v1/${path}`, handler),
    openApi: (method, path, handler) => add(method, `/api/v1/${path}`, handler),
    api: (method, path, handler) =>
      add(method, `/api/${path.startsWith('v2/') ? '' : 'v1/'}${path}`, (request, reply) => {
        request.member = signedInMember(world, request);
        return handler(request, reply);
      }),
    route: (method, path, answer) =>
      platform.api(method, path, (request) =>
        answer(callerOf(world, request.member, request), questionOf(request)),
      ),
    control: (method, path, answer) =>
      platform.page(method, `control/members/:userId/${path}`, (request) => {
        const question = questionOf(request);
        const member = world.memberOf(question.params.userId);
        return answer(callerOf(world, member, request), question);
      }),
    directory: (path, handler) => add('GET', `/directory/${path}`, handler),
    page: (method, path, handler) => add(method, `/page/${path}`, handler),
    site: (path, handler) => add('GET', `/api/${path}`, handler),
  };
  routes.forEach((register) => register(platform));
  faults.register(platform);
  return app;
}
