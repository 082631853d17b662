import { http } from '@/core/http';

import { MEMBERS_MAX_COUNT } from '@/core/constants';
import { getBaseUrl, url } from '@/core/sessionRecord';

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
  http.get<CommunitiesPage>(getBaseUrl(COMMUNITIES), { params });

export const getRecommendedCommunities = () =>
  http.get<{ recommended_communities?: CommunityTip[] }>(
    getBaseUrl('groups/recommended_communities'),
  );

export const getRecentCommunities = () =>
  http.get<{ recent_communities?: CommunityTip[] }>(getBaseUrl('groups/recent_communities'));

export const getSingleCommunity = (id: Id) =>
  http.get<ServedCommunity>(url`groups/communities/${id}`);

export const joinCommunity = (id: Id) =>
  http.post<ServedCommunity>(url`memberships/groups/${id}`, {});

export const leaveCommunity = (id: Id) => http.delete<unknown>(url`memberships/groups/${id}`);

export const deleteCommunity = (id: Id) => http.delete<unknown>(url`groups/1/${id}`);

export const createCommunity = (body: CommunityRequest) =>
  http.post<ServedCommunity>(getBaseUrl(COMMUNITIES), body);

export const editCommunity = (body: CommunityRequest, id: Id) =>
  http.put<ServedCommunity>(url`groups/communities/${id}`, body);

export const getCommunityMembers = (id: Id, params: MembersQuery = {}) =>
  http.get<{ groupMembers?: CommunityMember[] }>(url`memberships/groups/${id}`, {
    params: { start: 0, maxCount: MEMBERS_MAX_COUNT, order: 'firstname-asc', ...params },
  });
