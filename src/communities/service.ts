import axios from 'axios';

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
  axios.get<CommunitiesPage>(getBaseUrl(COMMUNITIES), { params });

export const getRecommendedCommunities = () =>
  axios.get<{ recommended_communities?: CommunityTip[] }>(
    getBaseUrl('groups/recommended_communities'),
  );

export const getRecentCommunities = () =>
  axios.get<{ recent_communities?: CommunityTip[] }>(getBaseUrl('groups/recent_communities'));

export const getSingleCommunity = (id: Id) =>
  axios.get<ServedCommunity>(url`groups/communities/${id}`);

export const joinCommunity = (id: Id) =>
  axios.post<ServedCommunity>(url`memberships/groups/${id}`, {});

export const leaveCommunity = (id: Id) => axios.delete<unknown>(url`memberships/groups/${id}`);

export const deleteCommunity = (id: Id) => axios.delete<unknown>(url`groups/1/${id}`);

export const createCommunity = (body: CommunityRequest) =>
  axios.post<ServedCommunity>(getBaseUrl(COMMUNITIES), body);

export const editCommunity = (body: CommunityRequest, id: Id) =>
  axios.put<ServedCommunity>(url`groups/communities/${id}`, body);

export const getCommunityMembers = (id: Id, params: MembersQuery = {}) =>
  axios.get<{ groupMembers?: CommunityMember[] }>(url`memberships/groups/${id}`, {
    params: { start: 0, maxCount: MEMBERS_MAX_COUNT, order: 'firstname-asc', ...params },
  });
