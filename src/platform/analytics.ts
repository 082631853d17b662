/*
 * Gathers events in module memory and posts them together, five seconds after the first of a
 * batch. The user's id and properties are read at sending, so they describe the whole batch, even
 * events logged before they were set. A batch whose request fails is not tried again.
 */
import { settings } from './settings';

type Entry = { name: string; params?: Record<string, unknown>; at: number };

const SEND_AFTER = 5000;
/**
 * Once this many wait, further events are dropped until the batch has gone.
 */
const MOST_WAITING = 200;

let waiting: Entry[] = [];
let timer: ReturnType<typeof setTimeout> | undefined;
let userId = '';
let userProperties: Record<string, unknown> = {};

function send(): void {
  // Clearing the timer lets the next event start a new one, and the fresh array keeps events
  // logged during the request out of this batch.
  timer = undefined;
  const events = waiting;
  waiting = [];
  fetch(settings.analyticsUrl, {
    method: 'POST',
    headers: { 'Content-Type': 'application/json' },
    body: JSON.stringify({ userId, userProperties, events }),
  }).catch(() => {});
}

/** Analytics events, sent in small batches; silent in a build without the service's address. */
export const analytics = {
  log(name: string, params?: Record<string, unknown>): void {
    if (!settings.analyticsUrl) return;
    if (waiting.length < MOST_WAITING) waiting.push({ name, params, at: Date.now() });
    // A running timer is left alone: events at 0 and 4 seconds both go out at 5.
    timer ??= setTimeout(send, SEND_AFTER);
  },
  setUserId(id: string): void {
    userId = id;
  },
  setUserProperties(properties: Record<string, unknown>): void {
    // Merged, so a later value wins and properties not named stay.
    userProperties = { ...userProperties, ...properties };
  },
};
