import { mkdir, writeFile } from 'node:fs/promises';
import path from 'node:path';
import { afterEach } from 'node:test';

import type { BrowserContext } from 'playwright-core';

const FOLDER = 'dist/failed';
/** How much of a phone's record is printed; its file has all. */
const MOST_LINES = 40;
/** A page that hangs gives no picture. */
const LONGEST_PICTURE = 5000;
const UNTOLD = ['image', 'font', 'stylesheet', 'media'];

declare global {
  interface Window {
    tellPress: (text: string) => void;
  }
}

interface Entry {
  text: string;
}

const phones: { name: string; context: BrowserContext; entries: Entry[] }[] = [];

/** Seconds since the journey began; not by the date, which a journey may have set. */
const now = () => (performance.now() / 1000).toFixed(3);

/** Takes down what is pressed on a phone and what it asks for, in their order. */
export async function record(context: BrowserContext, client: string): Promise<void> {
  const entries: Entry[] = [];
  phones.push({ name: `${phones.length + 1}${client && `-${client}`}`, context, entries });
  const add = (text: string) => {
    const entry = { text: `${now()} ${text}` };
    entries.push(entry);
    return entry;
  };
  context.on('request', (request) => {
    if (UNTOLD.includes(request.resourceType()) || request.method() === 'HEAD') return;
    const { pathname, search } = new URL(request.url());
    const entry = add(`${request.method()} ${pathname}${search}`);
    const end = (outcome: unknown) => (entry.text += ` → ${outcome} at ${now()}`);
    void request.response().then(
      (answer) => end(answer?.status() ?? request.failure()?.errorText),
      () => end('lost'),
    );
  });
  await context.exposeFunction('tellPress', (text: string) => void add(text));
  await context.addInitScript(() => {
    for (const type of ['mousedown', 'mouseup', 'click'] as const) {
      window.addEventListener(
        type,
        ({ target, clientX, clientY }) => {
          const met = target as Element;
          const button = met.closest('[role="button"], button, a, input');
          const label = button?.getAttribute('aria-label') ?? button?.textContent;
          const id = met.closest('[data-testid]')?.getAttribute('data-testid');
          const place = `${Math.round(clientX)},${Math.round(clientY)}`;
          window.tellPress(
            `${type} at ${place} on ${met.nodeName} "${met.textContent?.slice(0, 40)}", ` +
              `button "${label?.slice(0, 40)}", ${id}`,
          );
        },
        true,
      );
    }
  });
}

/** Keeps what the phones show when a journey fails, and tells what was pressed and asked for last. */
async function keepEvidence(journey: string): Promise<void> {
  const file = path.basename(process.argv[1] ?? '', '.journey.ts');
  await mkdir(FOLDER, { recursive: true });
  for (const { name, context, entries } of phones) {
    const start = path.join(FOLDER, `${file}-${name}`);
    for (const [index, page] of context.pages().entries()) {
      const picture = { path: `${start}-${index + 1}.png`, timeout: LONGEST_PICTURE };
      await page.screenshot(picture).catch(() => {});
    }
    const lines = entries.map(({ text }) => text);
    await writeFile(`${start}.txt`, lines.join('\n'));
    const last = lines.slice(-MOST_LINES).join('\n');
    console.log(`"${journey}" has failed. Phone ${name} at last:\n${last}\n`);
  }
}

// The screenshots and measurements of `scripts/` open phones without a test.
if (process.env.NODE_TEST_CONTEXT) {
  afterEach(async (journey) => {
    // Its types lack the outcome.
    if ((journey as { passed?: boolean }).passed === false) await keepEvidence(journey.name);
  });
}
