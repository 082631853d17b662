import { randomUUID } from 'node:crypto';

import type { DevicePlan } from '../../data/devices';
import { notFound } from '../../http';
import { escapeHtml, sendCallback, sendPage } from '../../pages/html';
import type { Platform } from '../../platform';
import { connectionOf, findDevice } from '../../shared/devices';
import type { Member, World } from '../../world';

type Query = Record<string, string | undefined>;

interface Visit {
  member: Member;
  device: DevicePlan;
  isAllowed: boolean;
}

/** The page of a device's maker on which the member allows the connection. */
export const loginUrlOf = (world: World, { userId }: Member, { vendor }: DevicePlan): string =>
  `http://${world.domain}/outside/devices/${vendor}/${userId}`;

export const troubleshootUrlOf = (world: World, { vendor }: DevicePlan): string =>
  `http://${world.domain}/outside/devices/${vendor}/help`;

function connect(world: World, { member, device }: Visit): void {
  const fresh = { isConnected: true, lastSync: null, isWarned: false, isBroken: false };
  Object.assign(connectionOf(world, member, device), fresh);
}

export function registerPartnerPages({ page, site, world }: Platform): void {
  const visits = new Map<string, Visit>();

  page('GET', 'outside/devices/:vendor/help', ({ params }, reply) => {
    const { name } = findDevice((params as { vendor: string }).vendor);
    const text = `Open ${name} on your phone, see that you are signed in there, and sync once more.`;
    return sendPage(reply, `Help for ${name}`, `<article>${escapeHtml(text)}</article>`);
  });

  page('GET', 'outside/devices/:vendor/:userId', ({ params, query }, reply) => {
    const { vendor, userId } = params as { vendor: string; userId: string };
    const { outcome, origin = 'tavlinlabs://' } = query as Query;
    const device = findDevice(vendor);
    const member = world.memberOf(userId);
    if (!outcome) {
      const { programName } = world.companyOf(member);
      const text = `${programName} would like to read what ${device.name} records for ${member.firstName}.`;
      return sendPage(
        reply,
        device.name,
        `<form><p>${escapeHtml(text)}</p><input type="hidden" name="origin" value="${escapeHtml(origin)}">
<button name="outcome" value="connect">Connect</button>
<button name="outcome" value="refuse" class="plain">Refuse</button></form>`,
      );
    }
    // A link that comes twice within seconds counts once, so each visit has its own.
    const code = randomUUID();
    const visit = { member, device, isAllowed: outcome === 'connect' };
    if (device.returnsBy === 'page') {
      visits.set(code, visit);
      const { subdomain } = world.companyOf(member);
      const address = `http://${subdomain}.${world.domain}/integrate/index?code=${code}`;
      return sendCallback(reply, world, address);
    }
    if (visit.isAllowed) connect(world, visit);
    const message = visit.isAllowed ? 'safely_joined_user_external_service' : 'access_denied';
    return sendCallback(reply, world, `${origin}deviceadd/?message=${message}&visit=${code}`);
  });

  /** Ends a visit, whose code counts once. The app reads the outcome in the page's text. */
  site('integrate/index', ({ query }, reply) => {
    const { code = '' } = query as Query;
    const visit = visits.get(code);
    if (!visit) throw notFound('visit');
    visits.delete(code);
    if (!visit.isAllowed) return sendPage(reply, 'Device not added', 'The connection was refused.');
    connect(world, visit);
    return sendPage(reply, 'Success - Device Added', `${visit.device.name} is connected.`);
  });
}
