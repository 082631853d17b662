import { notBuilt } from '@/ui/lazy';

export const components = {
  // Screens
  FindFriendsAndFamily: notBuilt,
  InvitationsList: notBuilt,
  InviteByEmail: notBuilt,
  // Widgets
  FindFriend: notBuilt,
  FriendsAndFamily: notBuilt,
  Invitation: notBuilt,
};
