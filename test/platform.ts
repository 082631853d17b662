import { configure } from '@testing-library/react-native';
import axios, { AxiosError, AxiosHeaders, type InternalAxiosRequestConfig } from 'axios';
import type { FastifyInstance } from 'fastify';

import { createPlatform } from '../server/platform';

/** One request as it reached the local platform. */
export interface Call {
  method: string;
  url: string;
  headers: Record<string, string>;
  body: unknown;
}

let platform: FastifyInstance | undefined;
/** The requests since the test began, in their order. */
export const calls: Call[] = [];

export const getPlatform = (): FastifyInstance => (platform ??= createPlatform(true));

/** Calls a control path: a fresh member, a fault. */
export async function control<T>(
  method: 'GET' | 'POST' | 'DELETE',
  path: string,
  payload?: object,
) {
  const url = `http://localhost:4010/control/${path}`;
  const answer = await getPlatform().inject({ method, url, payload });
  return answer.json<T>();
}

/** Hands the app's requests to a local platform in this process. */
async function answer(config: InternalAxiosRequestConfig) {
  const url = axios.getUri(config);
  const sent = AxiosHeaders.from(config.headers);
  // As the phone does: what has no body has no type of one.
  if (config.data === undefined) sent.delete('Content-Type');
  const headers = sent.toJSON() as Record<string, string>;
  const method = (config.method ?? 'get').toUpperCase();
  const body = config.data as string | undefined;
  calls.push({ method, url, headers, body: body && JSON.parse(body) });
  const reply = await getPlatform()
    .inject({
      method: method as 'GET',
      url,
      headers: { ...headers, host: new URL(url).host },
      payload: body,
    })
    .catch(() => {
      throw new AxiosError('Network Error', AxiosError.ERR_NETWORK, config);
    });
  const isJson = String(reply.headers['content-type']).includes('json');
  const response = {
    data: (isJson && reply.payload ? reply.json() : reply.payload) as unknown,
    status: reply.statusCode,
    statusText: reply.statusMessage,
    headers: reply.headers as Record<string, string>,
    config,
  };
  if (reply.statusCode >= 200 && reply.statusCode < 300) return response;
  const message = `Request failed with status code ${reply.statusCode}`;
  throw new AxiosError(message, undefined, config, undefined, response);
}

axios.defaults.adapter = answer;

// A busy machine takes its time over a session's start.
configure({ asyncUtilTimeout: 10000 });

beforeEach(() => {
  calls.length = 0;
  // Screens draw by themselves as timers end and answers come, as they do in the app.
  (globalThis as { IS_REACT_ACT_ENVIRONMENT?: boolean }).IS_REACT_ACT_ENVIRONMENT = false;
});

afterAll(async () => {
  await platform?.close();
  platform = undefined;
});
