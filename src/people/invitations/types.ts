import type { Id } from '@/core/types';
import type { NamedUser } from '@/core/utils/userName';

import type { ENTITIES, TYPES } from './constants';

export type { Id };

export type Entity = (typeof ENTITIES)[keyof typeof ENTITIES];
export type ListType = (typeof TYPES)[keyof typeof TYPES];

/** A colleague whom the search has found. */
export interface InvitableUser extends NamedUser {
  id: Id;
  avatarUrl?: string | null;
  department?: string | null;
  location?: string | null;
}

/** The body of an invitation; events have words of their own. */
export type EntityInvitationRequest =
  | { inviteList: Id[]; message: ''; inviteEmailList: string[] }
  | { inviteUserIds: Id[]; inviteUserEmails: string[] };

interface Shared {
  name: string;
}

/** Somebody who can be invited as friend or family. */
export interface PlatformUser extends NamedUser {
  id: Id;
  email?: string;
  imageUrl?: string | null;
  company_id?: Id | null;
  department?: string | null;
  location?: string | null;
  is_invited?: boolean | 0 | 1;
  /** What the person and the member both take part in. */
  challenges?: Shared[];
  groups?: Shared[];
  events?: Shared[];
}

export interface Invitee extends NamedUser {
  imageUrl?: string | null;
  companyId?: Id | null;
  department?: string | null;
  location?: string | null;
}

/** An invitation to friends and family that the member has sent. */
export interface PlatformInvitation {
  id: Id;
  inviteeEmail?: string | null;
  /** Only the number 1 says that it was accepted. */
  accepted?: number | string | null;
  inviteeUserId?: Id | null;
  /** Set once the address belongs to somebody. */
  invitee_user_id?: Id | null;
  invitee?: Invitee | null;
}

export interface UsersPage {
  view?: { users?: InvitableUser[] };
  total?: number;
}

export interface Page<T> {
  data?: T[];
  total?: number;
}

export interface UsersQuery {
  search?: string;
  offset?: number;
  maxCount?: number;
}

/** Records by id, and a list of them in the server's order. */
export interface Listed<T> {
  items: Record<string, T>;
  ids: Id[];
  count: number;
}

export interface InvitationsState {
  /** Every colleague found so far; `ids` names those of the list at hand. */
  items: Record<string, InvitableUser>;
  ids: Id[];
  usersCount?: number;
  /** Suggested friends and family. */
  platform: Listed<PlatformUser>;
  /** What the member has sent; the newest comes first. */
  platformInvitations: Listed<PlatformInvitation>;
  /** The person behind a typed address; the record stands among the suggested ones. */
  userByEmail: Id | null;
  isShownLearnFriendsAndFamilyModal: boolean;
}

declare module '@/core/state' {
  interface AppState {
    invitations: InvitationsState;
  }
  interface Features {
    invitations: typeof import('./index');
  }
}
