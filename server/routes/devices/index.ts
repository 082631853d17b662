import type { AppsDevice } from '../../../src/devices/types';
import type { Caller } from '../../caller';
import { say } from '../../data/activities';
import { DEVICES, type DevicePlan } from '../../data/devices';
import { todayIn } from '../../days';
import { knownOnly, Refusal, requireFields } from '../../http';
import type { Platform } from '../../platform';
import { connectionOf, findDevice, syncRulesOf, type Connection } from '../../shared/devices';
import { pictureOf } from '../../shared/pictures';
import { viewerOf } from '../challenges/viewer';

import { loginUrlOf, registerPartnerPages, troubleshootUrlOf } from './partnerPages';
import { keepRecorded, readHealthData, usualDays } from './recorded';

const HEALTH_STORE = 'healthKit';
const DAYS = 7;
const HOUR = 3600000;

const wait = (delay: number) => new Promise((resolve) => setTimeout(resolve, delay));

function present({ world, member, language }: Caller, device: DevicePlan): AppsDevice {
  const { isConnected, lastSync, isWarned, isBroken } = connectionOf(world, member, device);
  const isPhones = device.vendor === HEALTH_STORE;
  return {
    vendorId: device.id,
    vendor: device.vendor,
    displayName: device.name,
    description: say(device.description, language),
    connected: isConnected,
    lastSyncDate: lastSync && new Date(lastSync).toISOString(),
    iconUrl: pictureOf(world, `device-${device.vendor}`),
    ...(!isPhones && {
      loginUrl: loginUrlOf(world, member, device),
      troubleshootUrl: troubleshootUrlOf(world, device),
    }),
    ...(isWarned === undefined && isConnected ? {} : { notifyWarning: isConnected && isWarned }),
    notifyDisconnected: isBroken ? '1' : '0',
    categories: device.categories.map((category) => say(category, language)),
    syncedData: device.records.map(({ unit }) => unit.activity.name[language]),
  } as AppsDevice;
}

const list = (caller: Caller) => DEVICES.map((device) => present(caller, device));

/** Connected apps and wearables, and what they record. */
export function registerDevices(platform: Platform): void {
  const { control, route } = platform;
  registerPartnerPages(platform);

  route('GET', 'users/apps_devices', list);

  route('POST', 'users/apps_devices', ({ world, member }, { body }) => {
    knownOnly(body, 'vendorId', 'serviceUserId');
    const { vendorId } = requireFields(body, 'vendorId', 'serviceUserId');
    const device = findDevice(vendorId);
    if (device.vendor !== HEALTH_STORE) {
      throw new Refusal(400, 'invalid_device', '', 'Its own page connects it');
    }
    const fresh = { isConnected: true, isWarned: false, isBroken: false };
    Object.assign(connectionOf(world, member, device), fresh);
    return {};
  });

  route('PUT', 'users/apps_devices', async (caller, { body }) => {
    const { world, member, zone } = caller;
    const { vendorId } = requireFields(body, 'vendorId');
    const device = findDevice(vendorId);
    const connection = connectionOf(world, member, device);
    if (!connection.isConnected || connection.isBroken) {
      throw new Refusal(409, 'device_disconnected', {
        en: `${device.name} no longer answers. Please connect it again.`,
        fr: `${device.name} ne répond plus. Veuillez le reconnecter.`,
      });
    }
    const viewer = viewerOf(caller);
    const { delay, isEmpty } = syncRulesOf(world, member);
    if (device.vendor === HEALTH_STORE) {
      knownOnly(body, 'vendorId', 'serviceUserId', 'data');
      const { data } = requireFields(body, 'serviceUserId', 'data');
      const recorded = readHealthData(data as unknown as Record<string, unknown>);
      await wait(delay);
      keepRecorded(viewer, device, recorded);
    } else {
      knownOnly(body, 'vendorId', 'vendorName', 'deviceId', 'data');
      await wait(delay);
      if (isEmpty) return list(caller);
      const first = todayIn(zone) - DAYS + 1;
      keepRecorded(viewer, device, usualDays(viewer, device, first));
    }
    Object.assign(connection, { lastSync: Date.now(), isWarned: false });
    return list(caller);
  });

  route('DELETE', 'users/apps_devices/:vendorId', ({ world, member }, { params }) => {
    const over = { isConnected: false, isWarned: false, isBroken: false };
    Object.assign(connectionOf(world, member, findDevice(params.vendorId)), over);
    return {};
  });

  control('POST', 'devices', (caller, { body }) => {
    const { vendor } = requireFields(body, 'vendor');
    const { vendor: _, syncedHoursAgo, ...fields } = body;
    const device = findDevice(vendor);
    Object.assign(connectionOf(caller.world, caller.member, device), fields as Partial<Connection>);
    if (syncedHoursAgo !== undefined) {
      const lastSync = Date.now() - Number(syncedHoursAgo) * HOUR;
      Object.assign(connectionOf(caller.world, caller.member, device), { lastSync });
    }
    return present(caller, device);
  });
  control('POST', 'device_syncs', ({ world, member }, { body }) =>
    Object.assign(syncRulesOf(world, member), body),
  );
}
