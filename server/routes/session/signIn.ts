import { notFound, Refusal, requireFields } from '../../http';
import type { Platform } from '../../platform';

import { findLinked, identityOf, loginInfo, registrationOf } from './records';

/** Sessions by SAML sign-on, until the app has asked for them. */
export const samlSessions = ({ world }: Platform) =>
  world.store('samlSessions', () => new Map<string, string>());

/** Who may come in, and who leaves. */
export function registerSignIn(platform: Platform): void {
  const { api, login, world } = platform;

  login('GET', 'auth/login_info', ({ query }) => {
    const { email = '' } = query as { email?: string };
    return registrationOf(world, email);
  });

  login('POST', 'auth/login', ({ body }) => {
    const { username, password } = requireFields(body, 'username', 'password');
    const member = world.findMember(username);
    if (!member) throw new Refusal(404, 'account_not_found', 'We can’t find this account.');
    if (member.isLocked) throw new Refusal(403, 'account_lock', 'This account is locked.');
    if (member.password !== password) {
      throw new Refusal(401, 'wrong_password', 'The password is wrong.');
    }
    if (member.isPasswordExpired) {
      throw new Refusal(403, 'invalid_password', 'Your password has expired. Please reset it.');
    }
    return loginInfo(world, member);
  });

  login('POST', 'auth/login_sso', ({ body }) => {
    const { ssotype, token } = requireFields(body, 'ssotype', 'token');
    const member = findLinked(world, identityOf(ssotype, token));
    if (!member) {
      throw new Refusal(404, 'account_not_found', {
        en: `No member is linked to this ${ssotype} account.`,
        fr: `Aucun membre n’est lié à ce compte ${ssotype}.`,
      });
    }
    return loginInfo(world, member);
  });

  login('GET', 'auth/guid_status/:guid', ({ params }) => {
    const { guid } = params as { guid: string };
    const token = samlSessions(platform).get(guid);
    if (token === undefined) throw notFound('sign-on');
    return token;
  });

  api('POST', 'auth/logout', ({ token }) => {
    world.endSession(token);
    return {};
  });
  api('PUT', 'auth/refresh_token', ({ body }) => {
    requireFields(body, 'rememberMe');
    return {};
  });
}
