import { Pressable, StyleSheet, View } from 'react-native';

import type { ViewProps } from '@/core/logic';
import type { CompanyLevel } from '@/rewards';
import { baseColors, commonPadding, spacing } from '@/theme';
import { Icon, Image, ProgressBar, Text } from '@/ui';

import type { WithScoreBase } from './useScore';

const ICON_SIZE = 40;

type Score = ViewProps<typeof WithScoreBase>;

interface RewardProps {
  points: number;
  currency: string;
}

/** What a level pays. One that pays nothing keeps the place, so that the rows stay aligned. */
const Reward = ({ points, currency }: RewardProps) => (
  <View
    aria-hidden={!points}
    importantForAccessibility={points ? 'auto' : 'no-hide-descendants'}
    style={[styles.reward, !points && styles.invisible]}
  >
    <View style={styles.line}>
      <Icon name="coins" type="light" size={spacing.s3} color={baseColors.warn} />
      <Text size="mdMedium">{`+${points}`}</Text>
    </View>
    <Text size="smRegular" color={baseColors.grey40} numberOfLines={2} style={styles.currency}>
      {currency}
    </Text>
  </View>
);

/** A level: what it takes, and how far the member has come with the one they work on. */
export function LevelRow({ level, score }: { level: CompanyLevel; score: Score }) {
  const icon = score.getIconUrl(level);
  const isCompleted = score.isLevelCompleted(level);
  const percent = score.getCurrentPercent(level);
  const canOpen = Boolean(level.iconUrl && level.reward_id);
  return (
    <Pressable
      accessibilityRole={canOpen ? 'button' : undefined}
      disabled={!canOpen}
      testID={`score:id/${level.id}`}
      onPress={() => score.goToAchievementDetails(level)}
      style={({ pressed }) => [
        styles.row,
        { borderBottomColor: baseColors.grey80 },
        pressed && { backgroundColor: baseColors.grey90 },
      ]}
    >
      {icon ? <Image source={{ uri: icon }} resizeMode="contain" style={styles.icon} /> : null}
      <View style={styles.texts}>
        <Text size="lgBold">{level.name}</Text>
        {score.isCurrentLevel(level) && !isCompleted && (
          <View style={styles.line}>
            <Text size="smBold">{`${percent}%`}</Text>
            <View style={styles.bar}>
              <ProgressBar filledPercentage={percent} filledColor={baseColors.secondary} />
            </View>
          </View>
        )}
        <View style={styles.line}>
          <Text size="smRegular" color={isCompleted ? baseColors.successDarker : baseColors.grey40}>
            {score.getPointsInfoText(level)}
          </Text>
          {isCompleted && (
            <Icon name="check" type="regular" size={spacing.s3} color={baseColors.successDarker} />
          )}
        </View>
      </View>
      {score.isRewardsEnabled && icon ? (
        <Reward points={Number(level.externalRewardPoints) || 0} currency={score.currency} />
      ) : null}
    </Pressable>
  );
}

const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: spacing.s3,
    paddingHorizontal: commonPadding,
    paddingVertical: spacing.s3,
    borderBottomWidth: 1,
  },
  icon: { width: ICON_SIZE, height: ICON_SIZE },
  texts: { flex: 1, gap: spacing.s0 },
  line: { flexDirection: 'row', alignItems: 'center', gap: spacing.s1 },
  bar: { flex: 1 },
  reward: { alignItems: 'flex-end', maxWidth: '35%' },
  currency: { textAlign: 'right' },
  invisible: { opacity: 0 },
});
