/*
 * Answers where a client finds its servers, signs members in by password, and ends sessions. A
 * client asks a directory route for the addresses, then uses the login routes, and with the token
 * it got there the api routes. Accounts, programmes and sessions are all held by the world.
 */
import type { FastifyRequest } from 'fastify';

import { notFound, Refusal, requireFields } from '../http';
import type { Platform } from '../platform';
import type { Member, World } from '../world';

function loginInfo(world: World, member: Member) {
  const { companyId, partnerId, programName, subdomain } = world.companyOf(member);
  // In this answer programName holds the subdomain, and the readable name goes under
  // fullProgramName. The fields of the new session come last, so calling this starts a session
  // each time.
  return {
    companyId,
    partnerId,
    programName: subdomain,
    fullProgramName: programName,
    subdomain,
    registration: member.registration,
    isLocationSet: true,
    isVerified: member.isVerified,
    role: member.role,
    ...world.startSession(member),
  };
}

export function registerSession(platform: Platform): void {
  const { api, directory, domainOf, login, world } = platform;

  // The host follows the request. In the base URL {subdomain} has no dollar sign, so it goes out
  // literally for the client to fill in.
  const environmentFor = (request: FastifyRequest) => ({
    TAVLIN_LOGIN_URL: `http://login.${domainOf(request)}/v1/`,
    TAVLIN_BASE_URL: `http://{subdomain}.${domainOf(request)}/v1/`,
  });
  directory('user/:environment/:hash', (request) => {
    if (!world.isFiled((request.params as { hash: string }).hash)) throw notFound('user');
    return environmentFor(request);
  });
  directory('program/:environment/:name', (request) => {
    if (!world.findProgram((request.params as { name: string }).name)) throw notFound('program');
    return environmentFor(request);
  });
  // A corporate PIN is looked up without a programme's name.
  directory('program/:environment/', environmentFor);

  login('POST', 'auth/login', ({ body }) => {
    const { username, password } = requireFields(body, 'username', 'password');
    const member = world.findMember(username);
    if (!member) throw new Refusal(404, 'account_not_found', 'We can’t find this account.');
    // Checked before the password, so a locked account is refused even with the right one.
    if (member.isLocked) throw new Refusal(403, 'account_lock', 'This account is locked.');
    if (member.password !== password) {
      throw new Refusal(401, 'wrong_password', 'The password is wrong.');
    }
    return loginInfo(world, member);
  });

  login('GET', 'auth/login_info', ({ query }) => {
    const { email } = requireFields(query, 'email');
    const member = world.findMember(email);
    // An unknown address is a regular answer with registerStatus 0, not an error.
    if (!member) return { registerStatus: 0, subdomain: '' };
    const { subdomain, ssoLoginUrl, configurations } = world.companyOf(member);
    return { registerStatus: 1, subdomain, ssoLoginUrl: ssoLoginUrl ?? '', configurations };
  });

  login('GET', 'companies', ({ query }) => {
    const { programName = '' } = query as { programName?: string };
    const found = world.findProgram(programName);
    if (!found) throw notFound('program');
    return found;
  });

  api('POST', 'auth/logout', ({ token }) => {
    world.endSession(token);
    return {};
  });
  // Hands out no new token; the one in use stays as it is.
  api('PUT', 'auth/refresh_token', () => ({}));
  // Answers with the member's own company, whatever id the path names.
  api('GET', 'companies/:companyId', ({ member }) => world.companyOf(member));
}
