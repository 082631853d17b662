import { parse, type StackFrame } from 'stacktrace-parser';

import { DeviceInfo } from '@/platform/device';
import { getCountry, getLocaleTags, getTimezone } from '@/platform/locale';

import { logMessage } from './service';
import { tracker } from './tracker';

/** An error and the phone it happened on, as the platform's log keeps them. */
export interface CrashRecord {
  /** ISO 8601, in UTC. */
  date: string;
  error?: string;
  stack: unknown[];
  /** 0 when nobody is signed in. */
  userId: number;
  /** Characters of the whole application state as JSON; only the app-wide handler measures it. */
  storageSize?: number | string;
  carrier?: string;
  /** The installed version with its build number. */
  readableVersion: string;
  [fact: string]: unknown;
}

type Failure = { message?: string; stack?: unknown } | null | undefined;

/** The frames of an error: its own list, or the ones that its stack text names. */
export function parseErrorStack(error: unknown): unknown[] | StackFrame[] {
  const stack = (error as Failure)?.stack;
  if (!stack) return [];
  return Array.isArray(stack) ? stack : parse(String(stack));
}

/** The crash record as JSON text; `known` holds what the caller alone can tell. */
export async function createCrashRecord(
  error: unknown,
  known: Pick<CrashRecord, 'userId' | 'storageSize' | 'carrier'>,
): Promise<string> {
  const stack = parseErrorStack(error);
  const isEmulator = await DeviceInfo.isEmulator();
  const manufacturer = await DeviceInfo.getManufacturer();
  const userAgent = await DeviceInfo.getUserAgent();
  const record: CrashRecord = {
    date: new Date().toISOString(),
    error: (error as Failure)?.message,
    stack,
    userId: known.userId,
    storageSize: known.storageSize,
    brand: DeviceInfo.brand,
    buildNumber: DeviceInfo.buildNumber,
    bundleId: DeviceInfo.bundleId,
    carrier: known.carrier,
    country: getCountry(),
    deviceId: DeviceInfo.deviceId,
    deviceLocale: getLocaleTags()[0] ?? 'undefined',
    manufacturer,
    model: DeviceInfo.model,
    readableVersion: DeviceInfo.readableVersion,
    systemName: DeviceInfo.systemName,
    systemVersion: DeviceInfo.systemVersion,
    timezone: getTimezone(),
    uniqueId: DeviceInfo.getUniqueId(),
    userAgent,
    isEmulator,
    isTablet: DeviceInfo.isTablet,
  };
  return JSON.stringify(record);
}

/** Reports a crash record; only real devices do. Completes also when the platform can't be reached. */
export async function sendCrashRecord(record: string): Promise<void> {
  if (await DeviceInfo.isEmulator()) return;
  tracker.logError(record);
  await logMessage(record).catch(() => {});
}
