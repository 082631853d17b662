import type { AddressInfo } from 'node:net';

import { chromium, type Browser, type BrowserContext, type Page } from 'playwright-core';

import { findChromium, NO_CHROMIUM } from '../scripts/chromium.mjs';
import { createPlatform } from '../server/platform';
import { servePreview } from '../server/preview';

import { record } from './evidence';

const PHONE = { width: 390, height: 844 };
/** How long a journey waits for what it needs to see: a busy machine is slow, not wrong. */
export const PATIENCE = 60000;

export const APP_FOLDER = process.env.APP_FOLDER ?? 'dist/web';
export const FERNWISE_FOLDER = 'dist/fernwise';

export interface Stage {
  /** Address of the app, served by a local platform of its own. */
  url: string;
  browser: Browser;
  /** Calls a control path of the platform. */
  control: <T>(method: string, path: string, body?: unknown) => Promise<T>;
  close: () => Promise<void>;
}

/** A local platform with the exported app on a free port, and a browser. */
export async function openStage(folder = APP_FOLDER): Promise<Stage> {
  const executablePath = findChromium();
  if (!executablePath) throw new Error(NO_CHROMIUM);
  const app = createPlatform(process.env.SAY !== '1');
  servePreview(app, folder);
  await app.listen({ port: 0, host: '127.0.0.1' });
  const { port } = app.server.address() as AddressInfo;
  const url = `http://localhost:${port}`;
  const browser = await chromium.launch({
    executablePath,
    args: ['--disable-gpu', '--disable-background-networking'],
  });
  return {
    url,
    browser,
    async control<T>(method: string, path: string, body?: unknown) {
      const answer = await fetch(`${url}/control/${path}`, {
        method,
        headers: body === undefined ? {} : { 'Content-Type': 'application/json' },
        body: body === undefined ? undefined : JSON.stringify(body),
      });
      return (await answer.json()) as T;
    },
    async close() {
      await browser.close();
      await app.close();
    },
  };
}

export interface Phone {
  context: BrowserContext;
  page: Page;
  /** What the page reported as errors. */
  errors: string[];
}

const clock = Date.now;

/**
 * Sets the platform's clock, from which it goes on. The phones that are opened later follow it; one that was
 * opened since an earlier call is set too when it is given.
 */
export async function setClock(time: string, phone?: Phone): Promise<void> {
  Date.now = clock;
  await phone?.context.clock.setSystemTime(time);
  const offset = Date.parse(time) - clock();
  Date.now = () => clock() + offset;
}

/** Gives a phone the platform's time. The browser's driver must see the real time as it does so. */
async function followClock({ clock: phoneClock }: BrowserContext): Promise<void> {
  const platformClock = Date.now;
  if (platformClock === clock) return;
  const time = platformClock();
  Date.now = clock;
  await phoneClock.install({ time });
  Date.now = platformClock;
}

/** A phone with nothing stored; `client` names it for injected faults. */
export async function openPhone(
  stage: Stage,
  { client = '', path = '/', size = PHONE, locale = 'en-CA', timezoneId = '' } = {},
): Promise<Phone> {
  const context = await stage.browser.newContext({
    viewport: size,
    deviceScaleFactor: 2,
    hasTouch: true,
    locale,
    ...(timezoneId && { timezoneId }),
    extraHTTPHeaders: client ? { 'x-client': client } : {},
  });
  context.setDefaultTimeout(PATIENCE);
  await followClock(context);
  await record(context, client);
  const page = await context.newPage();
  const errors: string[] = [];
  page.on('pageerror', (error) => errors.push(error.message));
  await page.goto(stage.url + path);
  return { context, page, errors };
}
