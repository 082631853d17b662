import { randomUUID } from 'node:crypto';

import { languageOf, say, type Language } from '../../data/activities';
import { EMAIL_ROWS, NOTIFICATION_ROWS, type PreferenceRow } from '../../data/preferences';
import { notFound, Refusal } from '../../http';
import type { Platform } from '../../platform';
import { isOn, turn } from '../../shared/preferences';

/** Which notifications and e-mails members get. */
export function registerPreferences({ control, openApi, route, world }: Platform): void {
  /** Whom the links of e-mails speak for. */
  const tokens = world.store('unsubscription', () => new Map<string, number>());

  const choose = (userId: number, rows: PreferenceRow[], id: unknown, value: unknown) => {
    const row = rows.find((one) => one.id === id);
    if (!row) throw notFound('setting type');
    if (typeof value !== 'boolean') throw new Refusal(400, 'invalid_field', '', 'value');
    turn(world, userId, row, value);
  };

  const emailsOf = (userId: number, language: Language) => [
    {
      email: EMAIL_ROWS.map((row) => ({
        privacySettingTypeId: row.id,
        label: say(row.label, language),
        value: isOn(world, userId, row),
      })),
    },
  ];
  /** An e-mail's switch is told by its state before the change. */
  const turnOver = (userId: number, { privacySettingTypeId, value }: Record<string, unknown>) =>
    choose(userId, EMAIL_ROWS, privacySettingTypeId, typeof value === 'boolean' ? !value : value);

  route('GET', 'users/settings/notifications', ({ userId, language }) => ({
    notificationSettings: [
      {
        settings: NOTIFICATION_ROWS.map((row) => ({
          notificationSettingTypeId: row.id,
          label: say(row.label, language),
          value: isOn(world, userId, row),
        })),
      },
    ],
  }));
  route('PUT', 'users/settings/notifications', ({ userId }, { body }) => {
    if (!Array.isArray(body)) throw new Refusal(400, 'invalid_body', '', 'a list is wanted');
    for (const { notificationSettingTypeId, value } of body as Record<string, unknown>[]) {
      choose(userId, NOTIFICATION_ROWS, notificationSettingTypeId, value);
    }
    return {};
  });

  route('GET', 'users/settings/privacy/:type', ({ userId, language }, { params }) => {
    if (params.type !== 'email') throw notFound('type of settings');
    return { privacySettings: emailsOf(userId, language) };
  });
  route('PUT', 'users/settings/privacy', ({ userId }, { body }) => {
    if (body.type !== 'email') throw notFound('type of settings');
    turnOver(userId, body);
    return {};
  });

  const ownerOf = (query: unknown) => {
    const userId = tokens.get(String((query as { token?: string }).token));
    if (userId === undefined) throw new Refusal(401, 'invalid_token', 'This link has expired.');
    return world.memberOf(userId);
  };
  openApi('GET', 'users/settings/email_unsubscription', ({ headers, query }) => {
    const { userId, email } = ownerOf(query);
    const language = languageOf(headers['accept-language']);
    return { privacySettings: emailsOf(userId, language), userEmail: email };
  });
  openApi('PUT', 'users/settings/email_unsubscription', ({ body, query }) => {
    turnOver(ownerOf(query).userId, body as Record<string, unknown>);
    return {};
  });
  control('POST', 'unsubscription', ({ userId }) => {
    const token = `${randomUUID()}+/=`;
    tokens.set(token, userId);
    return { token };
  });
}
