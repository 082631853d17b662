/*
 * Makes the HTTP calls for invitations and returns their promises, without touching the store. The
 * actions wrap these functions in requests and shape the answers. Two paths serve friends and
 * family, one for suggestions and one for invitations, while invitations of colleagues go to a
 * path that depends on the entity.
 */
import { http } from '@/core/http';

import { getBaseUrl, url } from '@/core/sessionRecord';

import { ENTITIES, USERS_MAX_COUNT } from './constants';
import type {
  EntityInvitationRequest,
  Id,
  Page,
  PlatformInvitation,
  PlatformUser,
  UsersPage,
  UsersQuery,
} from './types';

const SUGGESTIONS = 'users/platform_invitation_suggestions';
const INVITATIONS = 'users/platform_invitations';
const FIRST_PAGE = { offset: 0, maxCount: USERS_MAX_COUNT };

/**
 * The query is spread last and wins over the defaults: an offset of 10 alone still asks for 10
 * people with an empty search. A key that is present but undefined would wipe out its default.
 */
export const getUsersToInvite = (query: UsersQuery) =>
  http.get<UsersPage>(getBaseUrl('memberships/challengees'), {
    params: { action: 'search_users', search: '', ...FIRST_PAGE, ...query },
  });

function invitationsOf(entity: string | undefined, id: Id | undefined): string {
  if (entity === ENTITIES.COMMUNITY) return url`groups/communities/${id}/invitations`;
  if (entity === ENTITIES.CHALLENGE) return url`challenges/${id}/invitations`;
  if (entity === ENTITIES.EVENT) return url`events/${id}/invitations`;
  // Teams end up here, and so does an entity that is undefined or unknown.
  return url`challenges/teams/${id}/invites`;
}

export const inviteToEntity = (
  entity: string | undefined,
  id: Id | undefined,
  body: EntityInvitationRequest,
) => http.post<unknown>(invitationsOf(entity, id), body);

export const getUsersToPlatformInvitation = (query: UsersQuery) =>
  http.get<Page<PlatformUser>>(getBaseUrl(SUGGESTIONS), {
    params: { corporate: 1, ...FIRST_PAGE, ...query },
  });

export const getPlatformInvitations = () =>
  http.get<Page<PlatformInvitation>>(getBaseUrl(INVITATIONS));

/**
 * Sends one or the other, never both; an empty address counts as none, so the user id is used.
 */
export const sendPlatformInvitations = (email: string | undefined, userId: Id) =>
  http.post<PlatformInvitation>(getBaseUrl(INVITATIONS), email ? { email } : { userId });

export const deletePlatformInvitation = (invitationId: Id) =>
  http.delete<unknown>(url`users/platform_invitations/${invitationId}`);

/**
 * Asks the suggestions path with the address alone, without paging, so the answer is a page from
 * which the caller takes the first person.
 */
export const getUserByEmail = (email: string) =>
  http.get<Page<PlatformUser>>(getBaseUrl(SUGGESTIONS), { params: { email } });
