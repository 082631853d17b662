import { crashReporter } from '@/platform/crashReporter';
import { DeviceInfo } from '@/platform/device';
import { settings } from '@/platform/settings';
import { getGlobalHandler, setGlobalHandler } from '@/platform/uncaughtErrors';
import { getCurrentUserId } from '@/core/selectors';
import { createCrashRecord, sendCrashRecord } from '@/core/crashRecord';
import { BUILD, type Edition } from '@/core/editions';
import { Storage } from '@/core/storage';

import { store } from '../store';

/** The length of the whole state as text, since a state that grows too large ends the app. */
export function formatStoragSize(): number | string {
  try {
    return JSON.stringify(store.getState()).length;
  } catch {
    return 'Out of Memory';
  }
}

/** 0 also when the state is what broke. */
function getUserId(): number {
  try {
    return getCurrentUserId(store.getState()) ?? 0;
  } catch {
    return 0;
  }
}

const REPORT_LIMIT = 5000;

async function recordCrash(error: unknown): Promise<void> {
  const record = await createCrashRecord(error, {
    userId: getUserId(),
    storageSize: formatStoragSize(),
    carrier: await DeviceInfo.getCarrier(),
  });
  // Stored while the report is under way. The next start resets the state only soon after the crash, so
  // a report that hangs must not keep the phone from ending the app.
  const limit = new Promise((end) => setTimeout(end, REPORT_LIMIT));
  const report = Promise.race([sendCrashRecord(record), limit]);
  await Promise.allSettled([Storage.setItem('lastCrash', record), report]);
}

/** Records what went wrong in one screen. The app goes on; started anew soon, it does so with a fresh state. */
export const reportFailure = (error: unknown): void => void recordCrash(error).catch(() => {});

/** Records every error that nothing else catches, then passes it on to the handler before this one. */
export function installCrashHandler(): void {
  const previous = getGlobalHandler();
  setGlobalHandler(function wrapGlobalHandler(error, isFatal) {
    void recordCrash(error)
      .catch(() => {})
      .then(() => previous(error, isFatal));
  });
}

const ENVIRONMENTS: Partial<Record<Edition, string>> = { myfernwise: 'fernwise', quarn: 'quarn' };
const SAMPLE_RATE = 0.1;

/** Starts the outside crash reports; a simulator sends none. */
export async function startCrashReporter(): Promise<void> {
  if (await DeviceInfo.isEmulator()) return;
  crashReporter.start({
    environment: ENVIRONMENTS[BUILD] ?? 'tavlinlabs',
    tracedOrigins: ['localhost', settings.webHost],
    sampleRate: SAMPLE_RATE,
  });
}
