/*
 * Draws entries as rows in the order given and passes presses on to the caller. It keeps no state:
 * which rows are chosen is worked out on each render by comparing the entries with
 * `addedActivities`.
 */
import type { ReactElement } from 'react';
import { View, type StyleProp, type ViewStyle } from 'react-native';

import {
  ACTIVITY_STATUSES,
  ActivityTrackItem,
  type ActivityStatus,
  type RowActivity,
} from './ActivityTrackItem';

export { ACTIVITY_STATUSES };

interface Entry extends RowActivity {
  activityLogId?: number;
}

export interface ActivityListProps<E extends Entry> {
  activities: E[];
  /** Of every row. */
  status?: ActivityStatus;
  onItemClick: (entry: E) => void;
  onItemDelete: (entry: E) => void;
  /** Whether a row slides in. */
  isAnimated: (entry: E) => boolean;
  /** Shows when there is no entry. */
  emptyComponent?: ReactElement;
  /** The entries whose rows show as chosen. */
  addedActivities?: E[];
  style?: StyleProp<ViewStyle>;
}

/**
 * Unit 7 with quantity 5 gives "7", the date and "5"; a log's own id takes the place of the
 * unit's. A changed quantity changes the key, so React mounts a new row.
 */
const keyOf = ({ activityLogId, activityUnitId, date, quantity }: Entry) =>
  `${activityLogId ?? activityUnitId} ${date} ${quantity}`;

/**
 * Every field of the entry must be strictly equal, so the number 5 does not match the text "5".
 * Further fields on the added one do not matter.
 */
const holds = <E extends Entry>(entries: E[], entry: E): boolean =>
  entries.some((one) =>
    (Object.keys(entry) as (keyof E)[]).every((field) => one[field] === entry[field]),
  );

/** The entries of one status, one below the other. */
export function ActivityList<E extends Entry>(props: ActivityListProps<E>) {
  const { activities, status = ACTIVITY_STATUSES.tracked, addedActivities = [] } = props;
  // Without entries the styled container is left out too.
  if (!activities.length) return props.emptyComponent ?? null;
  return (
    <View style={props.style}>
      {activities.map((entry) => (
        <ActivityTrackItem
          key={keyOf(entry)}
          activity={entry}
          status={status}
          onClick={(one) => props.onItemClick(one as E)}
          onDelete={(one) => props.onItemDelete(one as E)}
          isAnimated={props.isAnimated(entry)}
          isSelected={holds(addedActivities, entry)}
        />
      ))}
    </View>
  );
}
