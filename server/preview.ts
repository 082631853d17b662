import { createReadStream, existsSync } from 'node:fs';
import { extname, join, normalize } from 'node:path';

import type { FastifyInstance, RouteHandlerMethod } from 'fastify';

const TYPES: Record<string, string> = {
  '.html': 'text/html; charset=utf-8',
  '.js': 'text/javascript; charset=utf-8',
  '.json': 'application/json',
  '.png': 'image/png',
  '.ico': 'image/x-icon',
  '.ttf': 'font/ttf',
  '.woff2': 'font/woff2',
  '.svg': 'image/svg+xml',
};

/** Serves the exported preview below the bare domain; any other path there is one of the app's own. */
export function servePreview(app: FastifyInstance, folder: string): void {
  const serve: RouteHandlerMethod = (request, reply) => {
    const { '*': asked = '' } = request.params as { '*'?: string };
    const path = normalize(decodeURIComponent(asked));
    const file = join(folder, path);
    const isFile = extname(file) !== '' && !path.startsWith('..') && existsSync(file);
    const sent = isFile ? file : join(folder, 'index.html');
    return reply
      .type(TYPES[extname(sent)] ?? 'application/octet-stream')
      .send(createReadStream(sent));
  };
  app.get('/page', serve);
  app.get('/page/*', serve);
}
