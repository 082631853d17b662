import { APP_PREFIX } from '@/core/editions';
import { handlePotentialDeepLink } from '@/core/links/deepLinking';
import { findScreen } from '@/core/links/linking';
import { openScreen } from '@/core/links/screenLinks';
import type { AppNavigation, RouteParams } from '@/core/navigationRef';
import { ROUTES, type RouteKey } from '@/core/routes';
import { openUrl } from '@/core/utils/links';
import { htmlDecode } from '@/core/utils/parsers';

import type { Id, NotificationRecord } from './types';

type Target = [route: RouteKey, params: RouteParams];

const toPost = (id: Id): Target => ['feedDetails', { streamItemId: Number(id) }];
const toChallenge = (id: Id): Target => ['challengeDetails', { challengeId: id }];
/** The platform calls teams of a challenge groups, too. */
const toGroup = (id: Id, { notificationMessage }: NotificationRecord): Target =>
  notificationMessage?.values?.challengeName ? toChallenge(id) : ['communityDetails', { id }];

const TARGETS = new Map<string | undefined, (id: Id, item: NotificationRecord) => Target>([
  ['stream', toPost],
  ['streams', toPost],
  ['challenge', toChallenge],
  ['challenges', toChallenge],
  ['event', (id) => ['eventDetails', { itemId: Number(id) }]],
  ['group', toGroup],
  ['groups', toGroup],
  ['user_reward', (id) => ['achievementDetails', { achievementId: id }]],
  ['apps_devices', (id) => ['deviceDetails', { vendorId: id, isNotification: true }]],
  ['user', (id) => ['userProfile', { id }]],
]);

const ADMINISTRATORS = ['admin_notify', 'admin_challenge_notify'];

/** It may stand in a link's HTML or end a sentence. */
const ADDRESS = /\b(https?)::?(\/\/[^\s<"']*[^\s<"'.,])/i;

const findAddress = (text: unknown): string | undefined => {
  const [, scheme, rest] = ADDRESS.exec(htmlDecode(String(text ?? ''))) ?? [];
  return scheme && `${scheme}:${rest}`;
};

function openAppPath(path: string): void {
  if (APP_PREFIX) {
    void handlePotentialDeepLink(APP_PREFIX + path);
    return;
  }
  // An edition without a scheme has no links of its own, but the same screens.
  const linked = findScreen(path);
  if (linked) openScreen(linked);
}

interface Options {
  item: NotificationRecord;
  /** Of a screen, or the app's own. */
  navigation: Pick<AppNavigation, 'navigate'>;
}

/** Opens what a notification is about; answers whether there was anything to do. */
export async function performAction({ item, navigation }: Options): Promise<boolean> {
  const { entityType, entityId } = item.actions?.[0] ?? item;
  const getTarget = TARGETS.get(entityType);
  if (getTarget && entityId) {
    const [route, params] = getTarget(entityId, item);
    navigation.navigate(ROUTES[route](), params);
    return true;
  }
  const values = item.notificationMessage?.values;
  if (!ADMINISTRATORS.includes(item.notificationType ?? '') || !values) return false;
  if (item.deep_link) {
    openAppPath(item.deep_link.slice(1));
    return true;
  }
  const address = findAddress(values.notification);
  if (address) openUrl(address);
  return true;
}
