import type { Id } from '@/core/types';
import type { NamedUser } from '@/core/utils/userName';

export type { Id };

interface Named {
  id?: Id;
  name?: string;
}

/** Another member, as the platform sends them. */
export interface UserDetails extends NamedUser {
  userId: Id;
  avatarURL?: string | null;
  /** Unix seconds. */
  dateRegistered?: number;
  location?: Named | null;
  department?: Named | null;
  /** Its id is 0 for nobody's employee. */
  company?: Named | null;
  /** The viewer's invitation of this member; set as long as they count as friends and family. */
  friendsAndFamilyInviteId?: Id | null;
  [field: string]: unknown;
}

export interface ProfilesState {
  /** Members whose profiles were opened; `ids` begins with the latest. */
  userDetails: { items: Record<string, UserDetails>; ids: Id[] };
  /** Who has opened them. */
  viewerId?: Id;
}

declare module '@/core/state' {
  interface AppState {
    other: ProfilesState;
  }
  interface Features {
    profiles: typeof import('./index');
  }
}
