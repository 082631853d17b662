import { StyleSheet, View } from 'react-native';

import { components as challenges } from '@/challenges/components';
import { components as rewards } from '@/rewards';
import { components as settings, constants } from '@/settings';
import { baseColors, cardBorderRadius, commonPadding, spacing } from '@/theme';
import { Button, Icon, Text } from '@/ui';

import { TabPage } from '../TabPage';

import { LevelRow } from './LevelRow';
import { WithScoreBase } from './useScore';

const Figure = ({ name, value }: { name: string; value: string }) => (
  <View style={styles.figure}>
    <Text size="smRegular" color={baseColors.grey40}>
      {name}
    </Text>
    <Text size="lgBold">{value}</Text>
  </View>
);

/** Where the member stands in the period: its levels, or who has earned most. */
export const Score = WithScoreBase(function Score(props) {
  const { navigation, title } = props;
  if (props.isLeaderboard) {
    return (
      <TabPage title={title} navigation={navigation} isTitleBelow>
        <settings.PrivacySection
          slug={constants.PRIVACY_SLUGS.MAIN_LEADERBOARD}
          isLightStyle
          navigation={navigation}
        />
        <challenges.Leaderboards navigation={navigation} setTimeFilter={props.setTimeFilter} />
      </TabPage>
    );
  }
  return (
    <TabPage title={title} navigation={navigation}>
      <View style={[styles.period, { borderColor: baseColors.grey80 }]}>
        <Figure name={props.currentPeriodText} value={props.levelDuration} />
        <Figure name={props.currentScoreText} value={props.currentScoreValue} />
      </View>
      {props.isHighestScoreReached && <rewards.HighestProgressIndicator style={styles.highest} />}
      {props.levels.map((level, index) => (
        <LevelRow key={level.id ?? index} level={level} score={props} />
      ))}
      <Text color={baseColors.grey40} style={styles.encouragement}>
        {props.encouragementText}
      </Text>
      <Button
        type="text"
        label={props.buttonText}
        testID="score:id/activityLog"
        icon={
          <Icon name="angle-right" type="regular" size={spacing.s3} color={baseColors.secondary} />
        }
        buttonContent={styles.iconLast}
        textStyle={{ color: baseColors.secondary }}
        onPress={props.viewActivityLog}
      />
    </TabPage>
  );
});

const styles = StyleSheet.create({
  period: {
    flexDirection: 'row',
    gap: spacing.s3,
    marginHorizontal: commonPadding,
    marginBottom: spacing.s2,
    padding: spacing.s3,
    borderWidth: 1,
    borderRadius: cardBorderRadius,
  },
  figure: { flex: 1, gap: spacing.s0 },
  highest: { paddingHorizontal: commonPadding, paddingVertical: spacing.s2 },
  encouragement: { padding: commonPadding },
  iconLast: { flexDirection: 'row-reverse' },
});
