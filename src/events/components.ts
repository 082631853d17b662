/*
 * Maps the events screens and widgets to lazy components. Each entry pairs an import function with
 * the export name to take from it, so both must be renamed together.
 */
import { lazy } from '@/ui/lazy';

export const components = {
  // Screens
  CreateEvent: lazy(() => import('./CreateEvent'), 'CreateEvent'),
  EventDetails: lazy(() => import('./EventDetails'), 'EventDetails'),
  EventMembers: lazy(() => import('./EventMembers'), 'EventMembers'),
  EventsAll: lazy(() => import('./EventsAll'), 'EventsAll'),
  EventsList: lazy(() => import('./EventsList'), 'EventsList'),
  // Widgets
  Events: lazy(() => import('./Events'), 'Events'),
  ProfileEvents: lazy(() => import('./ProfileEvents'), 'ProfileEvents'),
};
