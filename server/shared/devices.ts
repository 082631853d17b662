import { DEVICES, type DevicePlan } from '../data/devices';
import { notFound } from '../http';
import type { Member, World } from '../world';

/** A member's account with an outside service, or the health store of their phone. */
export interface Connection {
  isConnected: boolean;
  /** Milliseconds. */
  lastSync: number | null;
  /** The platform's own verdict; without one the app goes by the last sync. */
  isWarned?: boolean;
  isBroken?: boolean;
}

export interface SyncRules {
  /** Milliseconds until the platform has heard from the service. */
  delay: number;
  /** The service has nothing new. */
  isEmpty: boolean;
}

const HOUR = 3600000;
const ago = (hours: number) => Date.now() - hours * HOUR;

/** The devices of the member whom the preview shows are in every state there is. */
const SHOWN = (): Record<string, Connection> => ({
  stride: { isConnected: true, lastSync: ago(1), isWarned: false },
  norvik: { isConnected: true, lastSync: ago(3), isWarned: false },
  tikka: { isConnected: true, lastSync: ago(30), isWarned: true },
  stillwater: { isConnected: true, lastSync: ago(100) },
  velora: { isConnected: true, lastSync: ago(220), isWarned: false, isBroken: true },
  rowla: { isConnected: false, lastSync: ago(900), isBroken: true },
});

const connectionsOf = (world: World) =>
  world.store('devices', () => new Map<number, Record<string, Connection>>());

export function findDevice(vendorId: unknown): DevicePlan {
  const device = DEVICES.find(({ id, vendor }) => [String(id), vendor].includes(String(vendorId)));
  if (!device) throw notFound(`device ${String(vendorId)}`);
  return device;
}

/** How the member stands with a device; to read and to change. */
export function connectionOf(world: World, { userId }: Member, { vendor }: DevicePlan): Connection {
  const all = connectionsOf(world);
  if (!all.has(userId)) {
    // The people who were here from the start wear the band that has recorded their days.
    const worn = { stride: { isConnected: true, lastSync: ago(1), isWarned: false } };
    const isShown = userId === world.members[0]!.userId;
    all.set(userId, isShown ? SHOWN() : userId <= world.lastDemoId ? worn : {});
  }
  return (all.get(userId)![vendor] ??= { isConnected: false, lastSync: null, isWarned: false });
}

export const syncRulesOf = (world: World, { userId }: Member): SyncRules => {
  const all = world.store('deviceSyncs', () => new Map<number, SyncRules>());
  if (!all.has(userId)) all.set(userId, { delay: 0, isEmpty: false });
  return all.get(userId)!;
};
