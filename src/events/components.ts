import { notBuilt } from '@/ui/lazy';

export const components = {
  // Screens
  CreateEvent: notBuilt,
  EventDetails: notBuilt,
  EventMembers: notBuilt,
  EventsAll: notBuilt,
  EventsList: notBuilt,
  // Widgets
  Events: notBuilt,
  ProfileEvents: notBuilt,
};
