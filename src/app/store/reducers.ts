import { combineReducers } from '@reduxjs/toolkit';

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

import * as core from '@/core';
import { persisted } from '@/core/persistence';
import type { AppState, PlainAction } from '@/core/state';

type Reducer<S> = (state: S | undefined, action: PlainAction) => S;

interface Feature<K extends keyof AppState> {
  constants: { NAME: string; NOT_PERSISTED: boolean };
  reducer: Reducer<AppState[K]>;
}

/** A feature's reducer; its slice is saved whole unless the feature says that it keeps its own. */
function slice<K extends keyof AppState>(name: K, feature: Feature<K>): Reducer<AppState[K]> {
  if (feature.constants.NOT_PERSISTED) return feature.reducer;
  return persisted<AppState[K]>(
    {
      key: `root/${name}`,
      read: (state) => state[name],
      message: 'Failed to serialize data',
    },
    feature.reducer,
  );
}

/**
 * Every slice of the state; an action reaches them in this order. Each start evaluates a feature's constants
 * and its reducer here, and nothing else of it: see `lazyNamespaces` in babel.config.js.
 */
export const rootReducer = combineReducers({
  core: slice('core', core),
  auth: slice('auth', session),
  notifications: slice('notifications', notifications),
  settings: slice('settings', settings),
  apps_devices: slice('apps_devices', devices),
  onboarding: slice('onboarding', onboarding),
  communities: slice('communities', communities),
  streams: slice('streams', feed),
  commentslikes: slice('commentslikes', social),
  invitations: slice('invitations', invitations),
  rewards: slice('rewards', rewards),
  challenges: slice('challenges', challenges),
  content: slice('content', content),
  events: slice('events', events),
  tours: slice('tours', tours),
  other: slice('other', profiles),
  resources: slice('resources', resources),
});
