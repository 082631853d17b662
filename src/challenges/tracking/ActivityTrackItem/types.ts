import type { ReactElement } from 'react';

import type { Id, NumberOrText } from '@/challenges/model';

export const ACTIVITY_STATUSES = Object.freeze({
  /** Chosen, and not sent yet. */
  pending: 'pending',
  /** A unit to choose. */
  untracked: 'untracked',
  tracked: 'tracked',
} as const);

export type ActivityStatus = keyof typeof ACTIVITY_STATUSES;

/** The milliseconds in which a new row slides in. */
export const ANIMATION_DURATION = 400;

/** What a search puts beside the field that it has matched. */
export interface Highlights {
  activityNameSearch?: ReactElement;
  unitNameSearch?: ReactElement;
}

/** A unit of the catalogue, or an entry with its day and quantity. */
export interface RowActivity extends Highlights {
  activityId: Id;
  activityUnitId: Id;
  activityName: string;
  unitName?: string;
  unitSingular?: string;
  unitPoints?: NumberOrText;
  quantity?: NumberOrText;
  date?: string;
  inputDevice?: string;
  hidden?: unknown;
}

/** An activity as its owner knows it. */
export function withoutHighlights<A extends Highlights>(activity: A): Omit<A, keyof Highlights> {
  const { activityNameSearch: _name, unitNameSearch: _unit, ...rest } = activity;
  return rest;
}

export interface ActivityTrackItemProps {
  activity: RowActivity;
  /** Any other value draws a unit to choose. */
  status?: ActivityStatus | '';
  // Declared as methods, so that callers can name their own kind of activity.
  onClick(activity: RowActivity): void;
  onDelete?(activity: RowActivity): void;
  isSelected?: boolean;
  /** A pending row slides in. */
  isAnimated?: boolean;
  noPlusIcon?: boolean;
  isCommonPadding?: boolean;
}
