import * as access from '@/access';
import * as challenges from '@/challenges/model';
import * as communities from '@/communities';
import * as content from '@/content';
import * as devices from '@/devices';
import * as events from '@/events';
import * as feed from '@/feed';
import * as resources from '@/home/resources';
import * as notifications from '@/notifications';
import * as onboarding from '@/onboarding';
import * as invitations from '@/people/invitations';
import * as profiles from '@/people/profiles';
import * as rewards from '@/rewards';
import * as session from '@/session';
import * as settings from '@/settings';
import * as social from '@/social';
import * as tours from '@/tours';

import type { Features } from '@/core/state';

/**
 * What thunks get as their third argument. The bundler evaluates an import where it is used, and here that
 * is inside a getter: a feature waits until a thunk first reaches for it.
 */
export const features: Features = {
  get access() {
    return access;
  },
  get challenges() {
    return challenges;
  },
  get communities() {
    return communities;
  },
  get content() {
    return content;
  },
  get devices() {
    return devices;
  },
  get events() {
    return events;
  },
  get feed() {
    return feed;
  },
  get invitations() {
    return invitations;
  },
  get notifications() {
    return notifications;
  },
  get onboarding() {
    return onboarding;
  },
  get profiles() {
    return profiles;
  },
  get resources() {
    return resources;
  },
  get rewards() {
    return rewards;
  },
  get session() {
    return session;
  },
  get settings() {
    return settings;
  },
  get social() {
    return social;
  },
  get tours() {
    return tours;
  },
};
