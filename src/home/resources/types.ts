import type { Id } from '@/core/types';

/** A web link of the member's programme. */
export interface ResourceLink {
  id: Id;
  /** May hold markup. */
  title?: string;
  url: string;
  previewImageURL?: string;
}

/** One page of links, as the platform sends it. */
export interface ResourceLinksAnswer {
  data?: (ResourceLink | ResourceLink[])[];
  /** Of all links there are. */
  total?: number;
}

export interface ResourceLinksParams {
  offset?: number;
  maxCount?: number;
}

export interface ResourcesState {
  items: Record<string, ResourceLink>;
  /** In the platform's order; a link that two pages bring stands here twice. */
  ids: Id[];
  /** How many the platform has. */
  numResources: number;
}

declare module '@/core/state' {
  interface AppState {
    resources: ResourcesState;
  }
  interface Features {
    resources: typeof import('./index');
  }
}
