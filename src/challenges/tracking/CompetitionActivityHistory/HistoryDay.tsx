/*
 * Draws one day of the history: a shaded line with the date, the points and the share of the
 * target, then a line for each tracked activity. The figures are not worked out here but asked of
 * the amounts object, once for the day and once for each log. The same row serves a day on its own
 * and a day that comes with its week.
 */
import { memo } from 'react';
import { StyleSheet, View } from 'react-native';

import { DATE_FORMATS } from '@/core/constants';
import { services } from '@/challenges/model';
import { baseColors, commonPadding, spacing } from '@/theme';
import { Tag, Text } from '@/ui';

import { MAX_PERCENTAGE_STRING, type Amounts, type Day, type Week } from './amounts';

/** A share of the target; the whole of it stands out. */
export const PercentageTag = ({ percentage }: { percentage?: string }) => {
  // Without a percentage there is no tag at all, not an empty one.
  if (!percentage) return null;
  // Compared as text, so only a label equal to the constant keeps the tag's own colours; others
  // turn grey.
  const isWhole = percentage === MAX_PERCENTAGE_STRING;
  return (
    <Tag
      label={percentage}
      chipStyle={[styles.chip, !isWhole && { backgroundColor: baseColors.grey80 }]}
      chipTextStyle={[styles.chipText, !isWhole && { color: baseColors.grey40 }]}
    />
  );
};

interface Props {
  day: Day;
  /**
   * Passed on to getDay with the day; a list of plain days leaves it out.
   */
  week?: Week;
  amounts: Amounts;
  noTrackedText: string;
  earnedText: string;
}

/** What was tracked on one day. */
export const HistoryDay = memo(function HistoryDay(props: Props) {
  const { day, week, amounts, noTrackedText, earnedText } = props;
  const { points, completionPercentage } = amounts.getDay(day, week);
  // Entries without an id are not shown. A day that holds nothing else counts as empty and gets
  // the text for nothing tracked. The id is also the key of each line.
  const logs = day.logs.filter(({ activityLogId }) => activityLogId);
  const small = { size: 'smRegular', color: baseColors.grey40 } as const;
  return (
    <View testID={`history:id/${day.date}`}>
      <View style={[styles.line, styles.header, { backgroundColor: baseColors.grey90 }]}>
        <Text size="smBold" style={styles.start}>
          {services.helper.formatDay(day.date, DATE_FORMATS.monthFullDayShort)}
        </Text>
        <Text size="smMedium">{points}</Text>
        <PercentageTag percentage={completionPercentage} />
      </View>
      {logs.map((log) => {
        // The second line shows the details, and the earned text takes their place only when they
        // are null or undefined.
        const { activityPoints, activityDetails, earned } = amounts.getLog(log);
        return (
          <View key={log.activityLogId} style={styles.line}>
            <View style={styles.start}>
              <Text>{log.activityName}</Text>
              <Text {...small}>{activityDetails ?? `${earnedText} ${earned}`}</Text>
            </View>
            <Text size="mdMedium">{activityPoints}</Text>
          </View>
        );
      })}
      {!logs.length && (
        <Text {...small} style={styles.nothing}>
          {noTrackedText}
        </Text>
      )}
    </View>
  );
});

/**
 * The starting column takes the free width, which moves points and tag to the far edge in the
 * header and in the log lines alike.
 */
const styles = StyleSheet.create({
  line: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: spacing.s2,
    paddingHorizontal: commonPadding,
    paddingVertical: spacing.s1,
  },
  header: { minHeight: spacing.s9 },
  start: { flex: 1 },
  nothing: { paddingHorizontal: commonPadding, paddingVertical: spacing.s2 },
  chip: { alignSelf: 'center' },
  chipText: { fontSize: 14, lineHeight: 20 },
});
