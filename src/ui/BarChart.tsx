/*
 * Draws seven bars whose heights are shares of a common top value, with a line of details above
 * them. The chart holds no state: the selected index and the flag that shows the details come from
 * the parent, and a press on a bar reports back through the callbacks. The chart first evens out
 * the data, then gives each bar its value and its share of the height. When the period has no
 * progress, a text is laid over the bars.
 */
import dayjs from 'dayjs';
import { Pressable, StyleSheet, View } from 'react-native';

import { baseColors, spacing } from '@/theme';

import { Text } from './Text';

export interface BarChartProps {
  /** A value a day, Monday first: percent of the day's target, or totals in `unit`. */
  data?: readonly number[];
  isDaily?: boolean;
  height?: number;
  unit?: string;
  /** The selected bar. */
  barIndex?: number | null;
  /**
   * The parent has to store the index and pass it back as `barIndex`, or no bar becomes selected.
   */
  changeBarIndex?: (index: number) => unknown;
  hideBarDetails?: () => void;
  isShowBarDetails?: boolean;
  /** Of the selected day. */
  dayState?: string;
  hasProgressPerPeriod?: boolean;
  noActivityTitle?: string;
}

/**
 * A fixed height, so the bars keep their size when the details come and go. The text for an empty
 * week starts below it.
 */
const DETAILS_HEIGHT = 28;
const LABEL_HEIGHT = 20;
const DAYS = 7;

/**
 * Turns Monday-first positions into the Sunday-first numbers of dayjs: 0 becomes 1, Monday, and 6
 * becomes 7 % 7 = 0, Sunday. The date itself is of no interest, just the name of its weekday.
 */
const nameOfDay = (index: number, format: string) =>
  dayjs()
    .day((index + 1) % DAYS)
    .format(format);

interface BarProps extends BarChartProps {
  index: number;
  value: number;
  share: number;
}

function Bar({ index, value, share, barIndex, unit = '', ...rest }: BarProps) {
  // An index alone selects nothing; the details must be shown too. While they are, the other bars
  // are dimmed.
  const isSelected = rest.isShowBarDetails && barIndex === index;
  const amount = rest.isDaily ? `${value}%` : `${value} ${unit}`;
  // A second press on the selected bar closes the details.
  const press = () => (isSelected ? rest.hideBarDetails?.() : rest.changeBarIndex?.(index));
  return (
    <Pressable
      accessibilityRole="button"
      accessibilityLabel={`${nameOfDay(index, 'dddd')}, ${amount}`}
      accessibilityState={{ selected: Boolean(isSelected) }}
      onPress={press}
      style={styles.day}
    >
      <View style={[styles.track, { backgroundColor: baseColors.grey85 }]}>
        <View
          style={[
            styles.bar,
            {
              height: `${share * 100}%`,
              backgroundColor: baseColors.secondary,
              opacity: rest.isShowBarDetails && !isSelected ? 0.4 : 1,
            },
          ]}
        />
      </View>
      <Text
        size={isSelected ? 'xsBold' : 'xsRegular'}
        color={isSelected ? baseColors.black : baseColors.grey40}
        allowFontScaling={false}
        style={styles.label}
      >
        {nameOfDay(index, 'dd')}
      </Text>
    </Pressable>
  );
}

/** One week, a bar a day; a pressed bar tells its day's figures. */
export function BarChart(props: BarChartProps) {
  const { data = [], isDaily, height = 200, isShowBarDetails, barIndex, dayState } = props;
  const { hasProgressPerPeriod = data.some((value) => value > 0) } = props;
  // Gives exactly seven values whatever the length of `data`: missing days count as 0, negative
  // values are raised to 0 and extra ones are dropped.
  const values = Array.from({ length: DAYS }, (_, index) => Math.max(0, data[index] ?? 0));
  // Totals are measured against the week's best day: with 50 and 200, the bars fill 25% and 100%.
  // The 1 avoids a division by zero in an empty week. Percentages are measured against 100, and
  // the share is capped at 1, so 150 fills the track while its spoken label still says 150%.
  const top = isDaily ? 100 : Math.max(...values, 1);
  // The type check lets index 0, Monday, through, which a plain truth test would reject.
  const details =
    isShowBarDetails && typeof barIndex === 'number' && dayState
      ? `${nameOfDay(barIndex, 'dddd')}: ${dayState}`
      : '';
  return (
    <View style={{ height }}>
      <View style={styles.details}>
        {details ? (
          <Text size="smMedium" accessibilityLiveRegion="polite">
            {details}
          </Text>
        ) : null}
      </View>
      <View style={styles.days}>
        {values.map((value, index) => (
          <Bar
            key={index}
            {...props}
            index={index}
            value={value}
            share={Math.min(1, value / top)}
          />
        ))}
      </View>
      {!hasProgressPerPeriod && (
        <View pointerEvents="none" style={styles.nothing}>
          <Text color={baseColors.grey40}>{props.noActivityTitle}</Text>
        </View>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  details: { height: DETAILS_HEIGHT, alignItems: 'center', justifyContent: 'center' },
  days: { flex: 1, flexDirection: 'row', justifyContent: 'space-between' },
  day: { flex: 1, alignItems: 'center' },
  track: {
    flex: 1,
    width: spacing.s5,
    justifyContent: 'flex-end',
    borderRadius: spacing.s1,
    overflow: 'hidden',
  },
  bar: { width: '100%', borderRadius: spacing.s1 },
  label: { height: LABEL_HEIGHT, paddingTop: spacing.s0, textAlign: 'center' },
  nothing: {
    ...StyleSheet.absoluteFill,
    top: DETAILS_HEIGHT,
    bottom: LABEL_HEIGHT,
    alignItems: 'center',
    justifyContent: 'center',
  },
});
