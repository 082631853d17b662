/*
 * Shows one badge with its picture, name, instruction, reward and progress, followed by the days
 * on which it was won. `WithAchievementDetailsBase` supplies the data and the loading, failure and
 * retry state as props; the view here only chooses what to draw from them. Loading is handled
 * first, then a missing achievement, so the page below can rely on having one.
 */
import { useLayoutEffect } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';

import { components as content } from '@/content';
import type { ViewProps } from '@/core/logic';
import { appFonts, baseColors, commonPadding, spacing } from '@/theme';
import { Icon, Image, ListItem, ListLoading, LoadingFailed, ProgressBar, Text } from '@/ui';

import { WithAchievementDetailsBase } from './useAchievementDetails';

/**
 * Derived from the wrapper, so a prop that is changed there is checked here too.
 */
type Props = ViewProps<typeof WithAchievementDetailsBase>;

/**
 * With the style's `aspectRatio` of 1 this is the width as well: the picture's box is 80 by 80.
 */
const BADGE_HEIGHT = 80;

/** The days on which a badge that comes again has been won. */
function Awards({ datesAwarded, awardedDatesInfo: info }: Props) {
  // Without dates the heading goes too, even when `showAwardsSection` is set.
  if (!datesAwarded.length) return null;
  return (
    <View>
      <View style={[styles.heading, { backgroundColor: baseColors.grey85 }]}>
        <Text role="heading" size="dmMdBold" color={baseColors.grey20}>
          {info.title}
        </Text>
        <Text size="dmMdRegular" color={baseColors.grey40}>
          {info.subtitle}
        </Text>
      </View>
      {datesAwarded.map((date, index) => (
        <View key={index} style={[styles.line, { borderBottomColor: baseColors.grey70 }]}>
          <ListItem title={date} titleStyle={appFonts.mdMedium} hideChevron />
        </View>
      ))}
    </View>
  );
}

/** One badge: what wins it, what it pays, how far the member is. */
export const AchievementDetails = WithAchievementDetailsBase(function AchievementDetails(props) {
  const { navigation, title = '', achievement } = props;
  // A layout effect sets the header's title before the screen is painted, so no other title
  // flashes up first. It runs again when the title changes, for instance once the name has loaded.
  useLayoutEffect(() => navigation.setOptions({ title }), [navigation, title]);
  // Hooks must run in the same order on every render, so these early returns have to stay below
  // the effect.
  if (props.isLoading) return <ListLoading style={styles.loading} />;
  // A retry is offered only after a failure; a badge that is absent without one leaves the screen
  // empty.
  if (!achievement) return props.hasFailed ? <LoadingFailed onRetry={props.retry} /> : null;
  // The instruction and the end date are joined without a space, so any gap between them must come
  // with the texts.
  return (
    <ScrollView
      showsVerticalScrollIndicator={false}
      style={{ backgroundColor: baseColors.white }}
      contentContainerStyle={styles.page}
    >
      <View style={styles.main}>
        {achievement.iconUrl ? (
          <Image source={{ uri: achievement.iconUrl }} contentFit="contain" style={styles.badge} />
        ) : null}
        <View style={styles.name}>
          <Text role="heading" size="xlBold" style={styles.text}>
            {achievement.name}
          </Text>
          {props.isEarned && (
            <Icon name="check-circle" type="solid" size={spacing.s4} color={baseColors.success} />
          )}
        </View>
        <Text size="lgRegular" color={baseColors.grey20} style={styles.text}>
          {`${props.instruction}${props.endDate}`}
        </Text>
        <content.BonusMark
          item={achievement}
          isAchievement
          bonusLabel={props.rewardText}
          icon={<Icon name="coins" type="light" size={spacing.s3} color={baseColors.warn} />}
          textStyle={{ color: baseColors.warnDarkest }}
        />
        <ProgressBar
          height={spacing.s2}
          backgroundColor={baseColors.grey80}
          filledColor={baseColors.primary}
          filledPercentage={props.progressPercentages}
          showPercentages
          percentageTextStyle={[appFonts.dmSmBold, { color: baseColors.grey40 }]}
          mainContainerStyle={styles.bar}
        />
      </View>
      {props.showAwardsSection && <Awards {...props} />}
    </ScrollView>
  );
});

/**
 * `flexShrink` on the text lets a long badge name wrap within its row instead of pushing the check
 * mark out.
 */
const styles = StyleSheet.create({
  loading: { flex: 1 },
  page: { gap: spacing.s7, paddingBottom: spacing.s5 },
  main: {
    alignItems: 'center',
    gap: spacing.s3,
    marginTop: spacing.s5,
    marginHorizontal: spacing.s3,
  },
  badge: { height: BADGE_HEIGHT, aspectRatio: 1 },
  name: { flexDirection: 'row', alignItems: 'center', gap: spacing.s1 },
  text: { textAlign: 'center', flexShrink: 1 },
  bar: { alignSelf: 'stretch', marginTop: spacing.s3 },
  heading: { paddingHorizontal: commonPadding, paddingVertical: spacing.s2 },
  line: { borderBottomWidth: 1 },
});
