/*
 * Watches a list of entries and a syncing flag, and derives from them which entries are new and
 * whether to say that nothing came. Each change of the list is compared by id with the one before;
 * the end of a sync then starts the fading news unless arrivals have been seen.
 */
import { useEffect, useRef, useState } from 'react';
import { Animated } from 'react-native';

import type { ActivityLogEntry } from '@/challenges/model';
import { useRequestEnd } from '@/core/hooks/useRequestEnd';
import { useNativeDriver } from '@/platform/animation';

const FADE = 1000;
const REST = 3000;

/** What a device's sync has brought while the member watches: new entries, or the news that there are none. */
export function useDeviceSync(activityLogs: ActivityLogEntry[], isSyncingDevice: boolean) {
  const [newActivityLogs, setNewActivityLogs] = useState<ActivityLogEntry[]>([]);
  const [indicateNoNewActivities, setIndicateNoNewActivities] = useState(true);
  const [syncCompleted, setSyncCompleted] = useState(false);
  const [fade] = useState(() => new Animated.Value(0));

  // Holds the list of the last effect run, so the entries present on mount are known and not new.
  // From ids 1, 2 to 3, 1, 2 the arrivals are just 3.
  const former = useRef(activityLogs);
  useEffect(() => {
    const known = new Set(former.current.map(({ activityLogId }) => activityLogId));
    former.current = activityLogs;
    const arrivals = activityLogs.filter(({ activityLogId }) => !known.has(activityLogId));
    // A list without new ids leaves the earlier arrivals marked.
    if (!arrivals.length) return;
    setNewActivityLogs(arrivals);
    setIndicateNoNewActivities(false);
  }, [activityLogs]);

  useRequestEnd(isSyncingDevice, () => setSyncCompleted(true));

  const isNothingNew = syncCompleted && indicateNoNewActivities;
  useEffect(() => {
    if (!isNothingNew) return;
    const run = (toValue: number) =>
      Animated.timing(fade, { toValue, duration: FADE, useNativeDriver });
    fade.setValue(0);
    const news = Animated.sequence([run(1), Animated.delay(REST), run(0)]);
    // A stopped run reports finished as false, so only a full run clears syncCompleted and lets
    // the next sync's end count afresh.
    news.start(({ finished }) => finished && setSyncCompleted(false));
    return () => news.stop();
  }, [fade, isNothingNew]);

  return {
    isNothingNew,
    isNew: ({ activityLogId }: ActivityLogEntry) =>
      newActivityLogs.some((log) => log.activityLogId === activityLogId),
    newsOpacity: fade.interpolate({
      inputRange: [0, 0.25, 0.5, 0.75, 0.9, 1],
      outputRange: [0, 0.3, 0.5, 0.8, 1, 1],
    }),
  };
}
