import { notBuilt } from '@/ui/lazy';

export const components = {
  // Screens
  Communities: notBuilt,
  CommunitiesList: notBuilt,
  CommunityItemDetails: notBuilt,
  CommunityMembers: notBuilt,
  CreateCommunity: notBuilt,
  EditCommunity: notBuilt,
  // Widgets
  ExploreCommunities: notBuilt,
};
