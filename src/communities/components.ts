import { lazy } from '@/ui/lazy';

export const components = {
  // Screens
  Communities: lazy(() => import('./Communities'), 'Communities'),
  CommunitiesList: lazy(() => import('./CommunitiesList'), 'CommunitiesList'),
  CommunityItemDetails: lazy(() => import('./CommunityItemDetails'), 'CommunityItemDetails'),
  CommunityMembers: lazy(() => import('./CommunityMembers'), 'CommunityMembers'),
  CreateCommunity: lazy(() => import('./CreateCommunity'), 'CreateCommunity'),
  EditCommunity: lazy(() => import('./EditCommunity'), 'EditCommunity'),
  // Widgets
  ExploreCommunities: lazy(() => import('./ExploreCommunities'), 'ExploreCommunities'),
  ProfileCommunities: lazy(() => import('./ProfileCommunities'), 'ProfileCommunities'),
};
