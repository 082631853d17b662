import { say, type Language } from '../data/activities';
import { notFound, requireFields } from '../http';
import type { Platform } from '../platform';
import { notificationsOf, type NotificationRecord } from '../shared/notifications';
import { pageOf } from '../shared/paging';
import { portraitOf } from '../shared/pictures';
import type { World } from '../world';

const flag = (value: boolean) => (value ? 1 : 0);

function present(world: World, notification: NotificationRecord, language: Language) {
  const { id, type, text, values = {}, about, from, sentAt, isRead, isClicked } = notification;
  return {
    notificationId: id,
    notificationType: type,
    notificationMessage: {
      template: say(text, language),
      values: Object.fromEntries(
        Object.entries(values).map(([name, value]) => [name, say(value, language)]),
      ),
    },
    imageUrl: from ? portraitOf(world, from) : '',
    actions: [about],
    dateTime: new Date(sentAt).toISOString(),
    read: flag(isRead),
    clicked: flag(isClicked),
  };
}

/** What members are told, and the phones that are told by push. */
export function registerNotifications({ route, world }: Platform): void {
  const registrations = world.store('pushRegistrations', () => new Map<string, number>());

  route('GET', 'notifications_clicked', ({ userId, language }, { query }) =>
    pageOf(notificationsOf(world, userId), query).rows.map((one) => present(world, one, language)),
  );
  route('GET', 'notifications/unread_count', ({ userId }) => ({
    count: notificationsOf(world, userId).filter(({ isRead }) => !isRead).length,
  }));
  route('POST', 'notifications/registrations', ({ userId }, { body }) => {
    registrations.set(requireFields(body, 'deviceId', 'platform').deviceId, userId);
    return {};
  });
  route('DELETE', 'notifications/registrations/:deviceId', (_caller, { params }) => {
    if (!registrations.delete(params.deviceId!)) throw notFound('registration');
    return {};
  });
}
