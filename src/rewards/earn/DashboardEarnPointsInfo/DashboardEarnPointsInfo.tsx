/*
 * Shows a modal page that lists the paying levels and explains in words how to get from one to the
 * next. With rewards enabled, each row ends in a tinted box with its payout; without them, the
 * score takes that place. All texts and the filtered levels come from the hook, and the button at
 * the bottom goes back.
 */
import { ScrollView, StyleSheet, View } from 'react-native';
import { SafeAreaView } from 'react-native-safe-area-context';

import type { ViewProps } from '@/core/logic';
import { numberWithCommas } from '@/core/utils/numbers';
import { baseColors, commonPadding, modalStyle, spacing } from '@/theme';
import { Button, Icon, Image, Text } from '@/ui';

import type { CompanyLevel } from '../../types';

import { ICON_SIZE, WithDashboardEarnPointsInfoBase } from './useDashboardEarnPointsInfo';

/**
 * Follows the hook's result, so a field added there is available to the rows as well.
 */
type Props = ViewProps<typeof WithDashboardEarnPointsInfoBase>;

/**
 * One row of the list. It gets the whole set of page props besides its own level, because the
 * unit, the currency name and the rewards flag are the same for all rows.
 */
function Level({ level, ...props }: Props & { level: CompanyLevel }) {
  const { isRewardsEnabled, customPointsUnit, externalRewardName } = props;
  // Kept in a variable since it has two possible places: below the name when rewards are enabled,
  // or at the end of the row when they aren't. It appears in exactly one of them. A level without
  // a score counts as 0.
  const score = (
    <Text size="smBold" color={baseColors.grey20}>
      {`${numberWithCommas(level.score ?? 0)} ${customPointsUnit}`}
    </Text>
  );
  // A level without an icon passes null as the source, and the image keeps its fixed size, so
  // names stay aligned from row to row. A missing payout reads as +0.
  return (
    <View style={styles.level}>
      <Image
        source={level.iconUrl ? { uri: level.iconUrl } : null}
        contentFit="contain"
        style={styles.icon}
      />
      <View style={styles.name}>
        <Text size="smRegular" color={baseColors.grey20}>
          {level.name}
        </Text>
        {isRewardsEnabled && score}
      </View>
      {isRewardsEnabled ? (
        <View style={[styles.reward, { backgroundColor: baseColors.warnLightest }]}>
          <View style={styles.amount}>
            <Icon name="coins" type="light" size={spacing.s3} color={baseColors.warn} />
            <Text size="mdBold" color={baseColors.warnDarkest}>
              {`+${level.externalRewardPoints ?? 0}`}
            </Text>
          </View>
          <Text size="xsMedium" color={baseColors.warnDarkest}>
            {externalRewardName}
          </Text>
        </View>
      ) : (
        score
      )}
    </View>
  );
}

/** How points are earned, and what they become. */
export const DashboardEarnPointsInfo = WithDashboardEarnPointsInfoBase(
  function DashboardEarnPointsInfo(props) {
    const { levels, navigation } = props;
    // The rows are keyed by the level's id, or by its number where it has no id, so one of the two
    // has to be unique within the list.
    return (
      <SafeAreaView style={[modalStyle.screenContainer, { backgroundColor: baseColors.white }]}>
        <ScrollView showsVerticalScrollIndicator={false} contentContainerStyle={styles.page}>
          <View role="heading">
            <Text size="lgMedium" style={styles.title}>
              {props.titleFirstLine}
            </Text>
            <Text size="lgMedium" style={styles.title}>
              {props.titleSecondLine}
            </Text>
          </View>
          <View style={styles.levels}>
            {levels.map((level) => (
              <Level key={level.id ?? level.level} {...props} level={level} />
            ))}
          </View>
          <Text color={baseColors.grey20}>{props.trackActivityText}</Text>
          <Text color={baseColors.grey20}>{props.howToLevelUpText}</Text>
          <Button label={props.buttonTitle} onPress={() => navigation.goBack()} />
        </ScrollView>
      </SafeAreaView>
    );
  },
);

/**
 * In the page style, flexGrow lets short content fill the screen and sit in its middle, while
 * longer content simply scrolls. The minimum widths of name and reward line the rows up like
 * columns, as each row is laid out by itself.
 */
const styles = StyleSheet.create({
  page: {
    flexGrow: 1,
    justifyContent: 'center',
    gap: spacing.s4,
    paddingHorizontal: commonPadding,
    paddingVertical: spacing.s5,
  },
  title: { textAlign: 'center' },
  levels: { alignSelf: 'center', gap: spacing.s3 },
  level: { flexDirection: 'row', alignItems: 'center', gap: spacing.s3 },
  icon: { width: ICON_SIZE, height: ICON_SIZE },
  name: { minWidth: spacing.s16, flexShrink: 1 },
  reward: {
    minWidth: spacing.s14,
    alignItems: 'center',
    padding: spacing.s1,
    borderRadius: spacing.s1,
  },
  amount: { flexDirection: 'row', alignItems: 'center', gap: spacing.s0 },
});
