/*
 * Sends the HTTP requests for communities and their memberships. Reads of communities are handed
 * to `upToDate` as functions, so that helper decides when the request starts, while writes start
 * at once and their promise goes to `changing`. Both get the same `NAME`, which ties the writes to
 * the reads. The member list goes through neither.
 */
import { http } from '@/core/http';

import { MEMBERS_MAX_COUNT } from '@/core/constants';
import { getBaseUrl, url } from '@/core/sessionRecord';
import { changing, upToDate } from '@/core/upToDate';

import { NAME } from './constants';
import type {
  CommunitiesPage,
  CommunityMember,
  CommunityRequest,
  CommunityTip,
  Id,
  ListQuery,
  MembersQuery,
  ServedCommunity,
} from './types';

const COMMUNITIES = 'groups/communities';

export const getCommunities = (params: ListQuery) =>
  upToDate(NAME, () => http.get<CommunitiesPage>(getBaseUrl(COMMUNITIES), { params }));

export const getRecommendedCommunities = () =>
  upToDate(NAME, () =>
    http.get<{ recommended_communities?: CommunityTip[] }>(
      getBaseUrl('groups/recommended_communities'),
    ),
  );

export const getRecentCommunities = () =>
  upToDate(NAME, () =>
    http.get<{ recent_communities?: CommunityTip[] }>(getBaseUrl('groups/recent_communities')),
  );

export const getSingleCommunity = (id: Id) =>
  upToDate(NAME, () => http.get<ServedCommunity>(url`groups/communities/${id}`));

/**
 * Joining, leaving and listing members share one path and differ by the HTTP method alone.
 */
export const joinCommunity = (id: Id) =>
  changing(NAME, http.post<ServedCommunity>(url`memberships/groups/${id}`, {}));

export const leaveCommunity = (id: Id) =>
  changing(NAME, http.delete<unknown>(url`memberships/groups/${id}`));

export const deleteCommunity = (id: Id) =>
  changing(NAME, http.delete<unknown>(url`groups/1/${id}`));

export const createCommunity = (body: CommunityRequest) =>
  changing(NAME, http.post<ServedCommunity>(getBaseUrl(COMMUNITIES), body));

export const editCommunity = (body: CommunityRequest, id: Id) =>
  changing(NAME, http.put<ServedCommunity>(url`groups/communities/${id}`, body));

/**
 * The caller's values are spread last and win over the defaults: `{ start: 50 }` keeps the page
 * size and the order by first name.
 */
export const getCommunityMembers = (id: Id, params: MembersQuery = {}) =>
  http.get<{ groupMembers?: CommunityMember[] }>(url`memberships/groups/${id}`, {
    params: { start: 0, maxCount: MEMBERS_MAX_COUNT, order: 'firstname-asc', ...params },
  });
