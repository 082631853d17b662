/*
 * Draws the bonus block of a challenge from the values that useCompletionBonus works out. The mark
 * of the bonus is drawn in every state; what follows it depends on whether the double bonus is
 * reached, the plain bonus is earned, or there is still some way to go. In the last case all the
 * props are passed on to Way, which draws the progress bar and the hints.
 */
import { StyleSheet, View } from 'react-native';

import type { ViewProps } from '@/core/logic';
import { components as cards } from '@/challenges/cards';
import { baseColors, commonPadding, spacing } from '@/theme';
import { Icon, ProgressBar, Text } from '@/ui';

import { ICON_SIZE, WithCompletionBonusBase } from './useCompletionBonus';

/**
 * Taken from the logic wrapper, so a field newly returned by the hook reaches Way without being
 * declared again.
 */
type Props = ViewProps<typeof WithCompletionBonusBase>;

const CHECK_SIZE = 14;
const Check = () => <Icon name="check" type="solid" size={CHECK_SIZE} color={baseColors.success} />;

/** How far it is to the bonus. */
function Way(props: Props) {
  // "as const" keeps the size as a literal type, which the spread into Text needs. The styles
  // stand further down, but are read only on rendering, when the module has been run.
  const hint = { size: 'smRegular', color: baseColors.grey40, style: styles.hint } as const;
  return (
    <>
      <ProgressBar
        filledPercentage={props.formatedPercentage}
        filledColor={baseColors.secondary}
        height={spacing.s1}
        showPercentages
        isBigPercentage
      />
      <Text {...hint}>{props.earnBonusTextInfo}</Text>
      {props.isConnectedDevice && <Text {...hint}>{props.doubleBonusForConnectedDeviceText}</Text>}
    </>
  );
}

/** What a bonus challenge pays for most of it, and how much of that is done. */
export const CompletionBonus = WithCompletionBonusBase(function CompletionBonus(props) {
  // The double bonus is tested first and wins: with it reached at 60 percent, neither the bar nor
  // the text about the earned bonus is drawn.
  const { challengeId, achievedDoubleBonus, isBonusEarned } = props;
  return (
    <View style={[styles.block, { borderTopColor: baseColors.grey80 }]}>
      <Text role="heading" size="lgBold">
        {props.completionBonusTitle}
      </Text>
      <View style={styles.row}>
        <cards.BonusChallengeMark
          challengeId={challengeId}
          showDoubleBonusTag={achievedDoubleBonus}
          hasBottomMargin={false}
        />
        {achievedDoubleBonus && (
          <>
            <Icon name="watch-fitness" type="regular" size={ICON_SIZE} color={baseColors.grey40} />
            <Check />
            <Text size="smRegular" style={styles.text}>
              {props.deviceBonusText}
            </Text>
          </>
        )}
      </View>
      {achievedDoubleBonus ? null : isBonusEarned ? (
        <View style={styles.row}>
          <Check />
          <Text size="smRegular" style={styles.text}>
            {props.earnedBonusCompleteText}
          </Text>
        </View>
      ) : (
        <Way {...props} />
      )}
    </View>
  );
});

const styles = StyleSheet.create({
  block: {
    marginHorizontal: commonPadding,
    marginTop: spacing.s5,
    paddingVertical: spacing.s5,
    borderTopWidth: 1,
  },
  row: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    alignItems: 'center',
    gap: spacing.s1,
    marginVertical: spacing.s1,
  },
  text: { flexShrink: 1 },
  hint: { marginTop: spacing.s1 },
});
