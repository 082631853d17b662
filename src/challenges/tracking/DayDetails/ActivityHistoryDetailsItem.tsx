/*
 * Draws the activities tracked on a day as rows, with name and points on the left, quantity and
 * unit on the right. DayActivities maps the logs to rows in the order given, and the hook of each
 * row words its points in the custom unit.
 */
import { StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native';

import { selectors as core } from '@/core';
import { withLogic } from '@/core/logic';
import { useAppSelector } from '@/core/state';
import { useTranslator } from '@/core/hooks/useTranslator';
import { numberWithCommas } from '@/core/utils/numbers';
import { formatPoints } from '@/core/utils/pointsHelper';
import type { ActivityLogEntry } from '@/challenges/model';
import { baseColors, commonPadding, spacing } from '@/theme';
import { ListItem, Text } from '@/ui';

interface Props {
  activity: ActivityLogEntry;
  /**
   * Comes last in the row's style list, so it can override what stands before it. DayActivities
   * uses this to take the bottom line away from the last row.
   */
  style?: StyleProp<ViewStyle>;
}

export const WithActivityHistoryDetailsItemBase = withLogic(function useActivityHistoryDetailsItem({
  activity,
}: Props) {
  const i18n = useTranslator();
  const customPointsUnit = useAppSelector(core.getCustomPointsUnit) ?? '';
  // Points that are missing or not numeric become 0. Fractions are rounded up, so 12.1 shows as 13
  // and even 0.2 shows as 1.
  const points = formatPoints(Math.ceil(Number(activity.points) || 0), customPointsUnit);
  return { pointsText: `${i18n.t('achievement_earned')} ${points}` };
});

/** One tracked activity: what it was, and what it has brought. */
const ActivityHistoryDetailsItem = WithActivityHistoryDetailsItemBase(
  function ActivityHistoryDetailsItem({ activity, pointsText, style }) {
    // Without the const assertion the size would widen to a plain string, and spreading it into
    // Text would lose the literal type.
    const small = { size: 'smRegular', color: baseColors.grey40 } as const;
    return (
      <ListItem
        hideChevron
        containerStyle={[styles.row, { borderBottomColor: baseColors.grey80 }, style]}
        title={
          <View style={styles.start}>
            <Text size="mdBold" numberOfLines={1}>
              {activity.activityName}
            </Text>
            <Text {...small}>{pointsText}</Text>
          </View>
        }
        rightTitle={
          <View style={styles.end}>
            <Text size="mdBold" numberOfLines={1}>
              {numberWithCommas(activity.quantity)}
            </Text>
            <Text {...small}>{activity.unit}</Text>
          </View>
        }
      />
    );
  },
);

/** The activities of a day, parted by lines. */
export const DayActivities = ({ logs }: { logs: ActivityLogEntry[] }) =>
  logs.map((log, index) => (
    <ActivityHistoryDetailsItem
      key={log.activityLogId}
      activity={log}
      style={index === logs.length - 1 && styles.last}
    />
  ));

const styles = StyleSheet.create({
  row: { borderBottomWidth: 1, paddingHorizontal: commonPadding, paddingVertical: spacing.s2 },
  last: { borderBottomWidth: 0 },
  start: { flex: 1 },
  end: { alignItems: 'flex-end' },
});
