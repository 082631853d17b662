/*
 * Renders one week of a tracking history as an accordion row that opens onto the week's days. The
 * figures come ready worded from the amounts object, so the row only chooses between them: the
 * points, or the weekly target in their place once smart mode is known. Which row is open is
 * decided outside, through isExpanded and onExpand.
 */
import { memo } from 'react';
import { StyleSheet, View } from 'react-native';

import { baseColors, commonPadding, spacing } from '@/theme';
import { AccordionListItem, Text } from '@/ui';

import type { Amounts, Week } from './amounts';
import { HistoryDay, PercentageTag } from './HistoryDay';

interface Props {
  week: Week;
  index: number;
  /**
   * Must be a date text that sorts in time order, since the days are filtered by comparing it with
   * each log's date as plain text.
   */
  today: string;
  isExpanded: boolean;
  onExpand: (index: number | false | undefined) => void;
  /**
   * The row is memoized on a shallow comparison of props, so it is only skipped while this object
   * and the week keep their identity between renders.
   */
  amounts: Amounts;
  /** Goals that can have smart mode show what they asked for, and not what was done. */
  isSmartModeKnown: boolean;
  dailyTargetText: string;
  noTrackedText: string;
  earnedText: string;
}

/** A week that opens onto its days. */
export const HistoryWeek = memo(function HistoryWeek(props: Props) {
  const { week, amounts, isExpanded, today, noTrackedText, earnedText } = props;
  // weeklyTarget is undefined when there is no smart target or it is 0, and completionPercentage
  // is undefined unless the challenge runs by the week.
  const { points, weeklyTarget, completionPercentage } = amounts.getWeek(week);
  return (
    <AccordionListItem
      index={props.index}
      isExpanded={isExpanded}
      getActiveIndex={props.onExpand}
      itemStyle={styles.row}
      itemHeader={
        <View style={styles.header}>
          <Text size="mdMedium" style={styles.start}>
            {week.period}
          </Text>
          {!props.isSmartModeKnown && <Text size="smMedium">{points}</Text>}
          {props.isSmartModeKnown && weeklyTarget ? (
            <View style={styles.target}>
              <Text size="xsRegular" color={baseColors.grey40}>
                {props.dailyTargetText}
              </Text>
              <Text size="smMedium">{weeklyTarget}</Text>
            </View>
          ) : null}
          <PercentageTag percentage={completionPercentage} />
        </View>
      }
      itemDetails={week.logs
        // A watch may be in tomorrow already.
        .filter(({ date }) => date <= today)
        .map((day) => (
          <HistoryDay key={day.date} {...{ day, week, amounts, noTrackedText, earnedText }} />
        ))}
    />
  );
});

const styles = StyleSheet.create({
  row: { paddingHorizontal: commonPadding },
  header: { flexDirection: 'row', alignItems: 'center', gap: spacing.s2 },
  start: { flex: 1 },
  target: { alignItems: 'flex-end' },
});
