import { notBuilt } from '@/ui/lazy';

export const components = {
  // Screens
  CommentEdit: notBuilt,
  Likes: notBuilt,
  ReactionsList: notBuilt,
  ReactionsModal: notBuilt,
  // Widgets
  Comments: notBuilt,
  JoinButton: notBuilt,
  LikesCommentsPanel: notBuilt,
};
