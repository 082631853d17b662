import { say } from '../../data/activities';
import type { Caller } from '../../caller';
import { knownOnly, notFound, readCount, requireFields } from '../../http';
import type { Platform } from '../../platform';
import {
  notificationsOf,
  notify,
  type Notice,
  type NotificationRecord,
} from '../../shared/notifications';
import { pageOf } from '../../shared/paging';
import { pictureOf, portraitOf } from '../../shared/pictures';

import { openNotifications } from './demo';

const HOUR = 3600000;
const PAGE = 25;

const flag = (value: boolean) => (value ? 1 : 0);

function present({ world, language, program }: Caller, notification: NotificationRecord) {
  const { id, type, text, values = {}, about, from, sentAt, isRead, isClicked } = notification;
  const { picture = '', deepLink, title } = notification;
  return {
    notificationId: id,
    notificationType: type,
    ...(title && { notificationName: say(title, language) }),
    notificationMessage: {
      template: say(text, language),
      values: Object.fromEntries(
        Object.entries(values).map(([name, value]) => [name, say(value, language)]),
      ),
    },
    imageUrl: from ? portraitOf(world, from) : pictureOf(world, picture),
    notificationIcon: `http://${world.domain}/bells/${program}.svg`,
    actions: about ? [about] : [],
    ...(deepLink && { deep_link: deepLink }),
    dateTime: new Date(sentAt).toISOString(),
    read: flag(isRead),
    clicked: flag(isClicked),
  };
}

/** The member's notifications, with the demo member's in place. */
function listOf(caller: Caller): NotificationRecord[] {
  openNotifications(caller);
  return notificationsOf(caller.world, caller.userId);
}

/** What members are told, and the phones that are told by push. */
export function registerNotifications({ control, route, world }: Platform): void {
  const registrations = world.store('pushRegistrations', () => new Map<string, number>());

  route('GET', 'notifications_clicked', (caller, { query }) => {
    knownOnly(query, 'maxCount', 'idLessThan', 'priority');
    const list = listOf(caller);
    const isForPriority = readCount(query.priority, 'priority', 0) === 1;
    const rows = isForPriority
      ? list.filter(({ isPriority }) => isPriority)
      : pageOf(list, query, PAGE).rows;
    return rows.map((one) => present(caller, one));
  });
  route('GET', 'notifications/unread_count', (caller) => {
    const unread = listOf(caller).filter(({ isRead }) => !isRead);
    return {
      count: unread.length,
      priorityNotificationCount: unread.filter(({ isPriority }) => isPriority).length,
    };
  });
  route('PUT', 'notifications', (caller, { body }) => {
    knownOnly(body, 'notificationId', 'read', 'clicked');
    const { notificationId } = requireFields(body, 'notificationId');
    const found = listOf(caller).find(({ id }) => String(id) === String(notificationId));
    if (!found) throw notFound('notification');
    Object.assign(found, { isRead: Boolean(body.read), isClicked: Boolean(body.clicked) });
    return present(caller, found);
  });
  route('POST', 'notifications/read', (caller) => {
    listOf(caller).forEach((one) => Object.assign(one, { isRead: true }));
    return {};
  });
  route('POST', 'notifications/clicked', (caller) => {
    listOf(caller).forEach((one) => Object.assign(one, { isClicked: true }));
    return {};
  });

  route('POST', 'notifications/registrations', ({ userId }, { body }) => {
    registrations.set(requireFields(body, 'deviceId', 'platform').deviceId, userId);
    return {};
  });
  route('DELETE', 'notifications/registrations/:deviceId', (_caller, { params }) => {
    if (!registrations.delete(params.deviceId!)) throw notFound('registration');
    return {};
  });

  // An administrator's words to a member, unless it says something else.
  control('POST', 'notifications', (caller, { body }) => {
    const {
      message = 'Hello',
      hoursAgo = 0,
      ...notice
    } = body as Partial<Notice> & {
      message?: string;
      hoursAgo?: number;
    };
    const { id } = notify(caller.world, caller.member, {
      type: 'admin_notify',
      text: '{notification}',
      values: { notification: message },
      sentAt: Date.now() - hoursAgo * HOUR,
      ...notice,
    });
    return { notificationId: id };
  });
}
