import { crashReporter } from '@/platform/crashReporter';
import { DeviceInfo } from '@/platform/device';
import { settings } from '@/platform/settings';
import { getGlobalHandler, setGlobalHandler } from '@/platform/uncaughtErrors';

import { getCurrentUserId } from '../core/selectors';
import { createCrashRecord, sendCrashRecord } from '../crashRecord';
import { BUILD, type Edition } from '../editions';
import { store } from '../store';
import { Storage } from '../storage';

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

async function recordCrash(error: unknown): Promise<void> {
  const record = await createCrashRecord(error, {
    userId: getUserId(),
    storageSize: formatStoragSize(),
    carrier: await DeviceInfo.getCarrier(),
  });
  // Stored while the report is under way: without a network that takes long, and members don't wait.
  await Promise.allSettled([Storage.setItem('lastCrash', record), sendCrashRecord(record)]);
}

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
