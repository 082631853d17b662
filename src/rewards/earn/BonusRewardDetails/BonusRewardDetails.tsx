/*
 * Lays out a scrolling page about one bonus: a coin icon in a circle, heading and subtitle, and
 * below them the reward and the day it was earned. The texts arrive ready from the hook, and the
 * component itself merely sets the title of the navigation bar.
 */
import { useLayoutEffect } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';

import { baseColors, spacing } from '@/theme';
import { Icon, Text } from '@/ui';

import { WithBonusRewardDetailsBase } from './useBonusRewardDetails';

/**
 * Width and height share this value and the corner radius is half of it, 62.5, which makes the
 * view a circle. Change it here and the three stay in step.
 */
const CIRCLE = 125;

/**
 * A small label above its bold value, used for both the reward and the date.
 */
const Fact = ({ label, value }: { label: string; value: string }) => (
  <View style={styles.fact}>
    <Text size="xsRegular" color={baseColors.grey40}>
      {label}
    </Text>
    <Text size="smBold">{value}</Text>
  </View>
);

/** What a completed bonus challenge or goal has paid. */
export const BonusRewardDetails = WithBonusRewardDetailsBase(function BonusRewardDetails(props) {
  const { navigation, title = '' } = props;
  // A layout effect runs before the screen is painted, so the bar doesn't first show another
  // title. A missing title is set as an empty string.
  useLayoutEffect(() => navigation.setOptions({ title }), [navigation, title]);
  // An empty formattedDate means that no date is known, and the second fact is then left out
  // instead of standing there without a value.
  return (
    <ScrollView
      style={{ backgroundColor: baseColors.white }}
      contentContainerStyle={styles.page}
      showsVerticalScrollIndicator={false}
    >
      <View style={[styles.circle, { backgroundColor: baseColors.warnLightest }]}>
        <Icon name="coins" type="light" size={spacing.s14} color={baseColors.warn} />
      </View>
      <Text role="heading" size="xlBold" style={styles.title}>
        {props.heading}
      </Text>
      <Text size="smRegular" style={styles.subtitle}>
        {props.subtitle}
      </Text>
      <View style={styles.facts}>
        <Fact label={props.rewardText} value={props.rewardValue} />
        {props.formattedDate !== '' && (
          <Fact label={props.dateEarnedText} value={props.formattedDate} />
        )}
      </View>
    </ScrollView>
  );
});

const styles = StyleSheet.create({
  page: { alignItems: 'center', paddingBottom: spacing.s5 },
  circle: {
    width: CIRCLE,
    height: CIRCLE,
    borderRadius: CIRCLE / 2,
    marginTop: spacing.s5 - 2,
    alignItems: 'center',
    justifyContent: 'center',
  },
  title: { marginTop: spacing.s1, textAlign: 'center' },
  subtitle: { marginHorizontal: spacing.s3, textAlign: 'center' },
  facts: { flexDirection: 'row', marginTop: spacing.s5, gap: spacing.s7 },
  fact: { alignItems: 'center' },
});
