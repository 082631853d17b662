/*
 * Fills the general progress card with the figures of one level: its name, and the reward as a
 * coin with an amount. The hook computes percentage, reward text and the press handler, while the
 * loading flags and navigation pass through untouched.
 */
import { StyleSheet, View } from 'react-native';

import { baseColors, spacing } from '@/theme';
import { Icon, Text } from '@/ui';

import { DashboardProgressIndicator } from '../DashboardProgressIndicator';

import { WithDashboardLevelItemBase } from './useDashboardLevelItem';

/** The card of the level that the member works on. */
export const DashboardLevelItem = WithDashboardLevelItemBase(function DashboardLevelItem(props) {
  // An empty rewardText means that there is nothing to pay or that rewards are off. The section is
  // then null, so no coin stands there without an amount.
  const { levelName, rewardText } = props;
  return (
    <DashboardProgressIndicator
      percentFilled={props.percentFilled}
      isHighestScoreReached={props.isHighestScoreReached}
      isFirstLoaded={props.isFirstLoaded}
      isLoading={props.isLoading}
      navigation={props.navigation}
      onPress={props.goToScore}
      viewLeaderboard={props.onButtonPress}
      levelName={
        <Text size="lgBold" style={styles.name}>
          {levelName}
        </Text>
      }
      rewardSection={
        rewardText ? (
          <View style={styles.reward}>
            <Icon name="coins" type="light" size={spacing.s3} color={baseColors.warn} />
            <Text size="mdMedium">{rewardText}</Text>
          </View>
        ) : null
      }
    />
  );
});

const styles = StyleSheet.create({
  name: { flexShrink: 1 },
  reward: { flexDirection: 'row', alignItems: 'center', gap: spacing.s0 },
});
