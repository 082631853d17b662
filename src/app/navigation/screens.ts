import type { FunctionComponent } from 'react';

import { components as access } from '@/access/components';
import { components as challenges } from '@/challenges/components';
import { components as communities } from '@/communities/components';
import { components as content } from '@/content/components';
import { components as devices } from '@/devices/components';
import { components as events } from '@/events/components';
import { components as feed } from '@/feed/components';
import { components as home } from '@/home/components';
import { components as resources } from '@/home/resources/components';
import { components as notifications } from '@/notifications/components';
import { components as onboarding } from '@/onboarding/components';
import { components as invitations } from '@/people/invitations/components';
import { components as profiles } from '@/people/profiles/components';
import { components as rewards } from '@/rewards/components';
import { components as settings } from '@/settings/components';
import { components as social } from '@/social/components';
import { components as tours } from '@/tours/components';
import { components as modals } from '@/ui/components';
import { components as wellbeing } from '@/wellbeing/components';

/** The components of all features by name, for the routes that show them. */
export const screens = {
  ...access,
  ...challenges,
  ...communities,
  ...content,
  ...devices,
  ...events,
  ...feed,
  ...home,
  ...invitations,
  ...modals,
  ...notifications,
  ...onboarding,
  ...profiles,
  ...resources,
  ...rewards,
  ...settings,
  ...social,
  ...tours,
  ...wellbeing,
};

type Screens = typeof screens;

export type ScreenName = {
  [Name in keyof Screens]: Screens[Name] extends FunctionComponent<never> ? Name : never;
}[keyof Screens];
