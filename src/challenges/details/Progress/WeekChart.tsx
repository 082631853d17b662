import { Pressable, StyleSheet, View } from 'react-native';

import type { ViewProps } from '@/core/logic';
import { components as cards } from '@/challenges/cards';
import { baseColors, commonPadding, layoutStyle, spacing } from '@/theme';
import { BarChart, Icon, Text } from '@/ui';

import type { WithProgressBase } from './useProgress';

type Props = ViewProps<typeof WithProgressBase>;

const HEIGHT = 200;

interface ChevronProps {
  side: 'left' | 'right';
  isShown: boolean;
  label: string;
  onPress: () => void;
}

const Chevron = ({ side, isShown, label, onPress }: ChevronProps) =>
  isShown ? (
    <Pressable
      accessibilityRole="button"
      accessibilityLabel={label}
      testID={`progress:id/${side}`}
      onPress={onPress}
      style={({ pressed }) => [styles.chevron, pressed && styles.pressed]}
    >
      <Icon name={`chevron-${side}`} size={spacing.s3} color={baseColors.secondary} />
    </Pressable>
  ) : (
    <View style={styles.chevron} />
  );

/** A bar for each day of a week, and the tiles by which its days are tracked. */
export function WeekChart(props: Props) {
  const { chart, i18n } = props;
  return (
    <View style={styles.section}>
      <View style={styles.week}>
        <Chevron
          side="left"
          isShown={chart.isShowLeftChevron}
          label={i18n.t('back')}
          onPress={chart.onPressLeftChevron}
        />
        <Text size="mdMedium">{chart.paginationControlTitle}</Text>
        <Chevron
          side="right"
          isShown={chart.isShowRightChevron}
          label={i18n.t('next')}
          onPress={chart.onPressRightChevron}
        />
      </View>
      {!chart.hasProgressPerPeriod && <View style={layoutStyle.separator} />}
      <BarChart
        height={HEIGHT}
        isDaily={props.isDaily}
        data={chart.dailyWeeksProgress}
        barIndex={chart.barIndex}
        isShowBarDetails={chart.isShowBarDetails}
        dayState={chart.dayState}
        unit={chart.barChartUnit}
        hasProgressPerPeriod={chart.hasProgressPerPeriod}
        noActivityTitle={i18n.t('no_activity_title')}
        changeBarIndex={chart.changeBarIndex}
        hideBarDetails={chart.hideBarDetails}
      />
      <cards.DatesSwiper
        challengeId={props.challengeId}
        navigation={props.navigation}
        isWeekProgress
        weekProgress={chart.week}
        isShowTodayIndicator={false}
        isShowIcons={!props.isTrackingImpossible}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  section: { paddingHorizontal: commonPadding },
  week: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between' },
  chevron: {
    width: spacing.s10,
    height: spacing.s10,
    alignItems: 'center',
    justifyContent: 'center',
  },
  pressed: { opacity: 0.5 },
});
