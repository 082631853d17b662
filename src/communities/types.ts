import type { Id } from '@/core/types';
import type { NamedUser } from '@/core/utils/userName';

import type { COMMUNITY_TYPES, CREATE_COMMUNITY_STEPS, TYPES } from './constants';

export type { Id };
export type CommunityList = (typeof TYPES)[keyof typeof TYPES];
export type CommunityType = keyof typeof COMMUNITY_TYPES;
export type CreateStep = keyof typeof CREATE_COMMUNITY_STEPS;

export interface CommunityMember extends NamedUser {
  userId: Id;
  imageURL?: string | null;
}

/** Stands at the end of the list for those who hide from it. */
export interface PrivateSummary extends NamedUser {
  id: number;
  userId?: undefined;
  imageURL?: undefined;
  isPrivateUsersSummary?: boolean;
  description: string;
}

export type Inviter = NamedUser & { id?: Id; image_url?: string; profile_image_url?: string };

type Flag = boolean | 0 | 1;

export interface Community {
  id: Id;
  /** The same number, under which members are listed. */
  groupId?: Id;
  name?: string;
  /** HTML. */
  description?: string | null;
  type?: CommunityType;
  groupImageURL?: string | null;
  /** Where `groupImageURL` is empty. */
  imageURL?: string | null;
  ownerId?: Id;
  isMember?: Flag;
  isInvitation?: Flag;
  invitedBy?: Inviter | Inviter[];
  numMembers?: number;
  /** Upcoming ones. */
  numEvents?: number;
  /** Some of them. */
  members?: CommunityMember[];
  numGroupMembers?: number | string;
  /** Those who hide from lists. */
  numPrivateGroupMembers?: number | string;
  isRecommended?: true;
  isRecent?: true;
  /** False once the member knows that only people of the programme can be invited. */
  isNotificationShown?: boolean;
}

/** A single community says its members under another name. */
export type ServedCommunity = Community & { groupMembers?: CommunityMember[] };

/** Two lists count otherwise. */
export type CommunityTip = Omit<Community, 'numMembers' | 'numEvents'> & {
  num_members?: number;
  num_events?: number;
};

export interface CommunitiesPage {
  groups?: Community[];
  numGroups?: number;
  numInvites?: number;
}

/** What the wizard and the edit form send. */
export interface CommunityRequest {
  name?: string;
  type?: CommunityType;
  description?: string | null;
  /** Bare base64 text of a new community's picture; a whole data URL from the edit form. */
  picture?: string | null;
}

export interface ListQuery {
  filter: CommunityList;
  limit: number;
  start: number;
  search?: string;
}

export interface MembersQuery {
  start?: number;
  maxCount?: number;
  order?: string;
}

export type Totals = 'numInvites' | 'numAttended' | 'numRecommended' | 'numRecent' | 'numAll';

export interface CommunitiesState extends Record<CommunityList, Id[]>, Record<Totals, number> {
  /** Every community that the member has met. */
  items: Record<string, Community>;
  /** The people of all communities, and the order in which each lists its own. */
  members: { items: Record<string, CommunityMember>; ids: Record<string, Id[]> };
  /** What the wizard has gathered so far. */
  newCommunity: CommunityRequest;
  createCommunityStep?: CreateStep;
  lastCreatedId?: Id;
}

declare module '@/core/state' {
  interface AppState {
    communities: CommunitiesState;
  }
  interface Features {
    communities: typeof import('./index');
  }
}
