/*
 * Works out how far the member is from the bonus of a challenge and which sentences tell about it.
 * Progress and the kind of challenge come in as props, while the bonus itself, the name of the
 * points and that of the reward currency are read from the store.
 */
import { useTranslator } from '@/core/hooks/useTranslator';
import { selectors as core } from '@/core';
import { withLogic } from '@/core/logic';
import { useAppSelector } from '@/core/state';
import { numbers } from '@/core/utils';
import { selectors, type ChallengeProgress, type Id } from '@/challenges/model';
import { selectors as rewards } from '@/rewards';

/**
 * Exported for the view, which draws the watch icon at this size.
 */
export const ICON_SIZE = 18;
/** The share of a challenge, in percent, that earns its bonus. */
const NEEDED = 85;

export interface CompletionBonusProps {
  challengeId: Id;
  progress?: ChallengeProgress;
  /** What the bonus is worth, in the reward currency or in points. */
  isBonusWithPoints?: number;
  /** A connected app or device can double it. */
  isConnectedDevice: boolean;
  /** "goal", "competition" or "challenge", as sentences take it. */
  challengeType?: string;
}

export const WithCompletionBonusBase = withLogic(function useCompletionBonus({
  challengeId,
  progress,
  isBonusWithPoints,
  challengeType = '',
}: CompletionBonusProps) {
  const i18n = useTranslator();
  const challenge = useAppSelector((state) => selectors.getChallenge(state, challengeId));
  const pointsName = useAppSelector(core.getCustomPointsName) ?? '';
  const currencyName = useAppSelector(rewards.externalRewardName);
  // Rounded before it is compared with NEEDED, so 84.5 becomes 85 and earns the bonus, while 84.4
  // becomes 84 and doesn't. Without progress it is 0.
  const formatedPercentage = Math.round(progress?.overallUserTotalPercentage ?? 0);
  const { potentialBonusCurrency, potentialBonusPoints } = challenge ?? {};
  // Currency goes before points. A missing value gives NaN, which is passed over just as 0 is: no
  // currency and 500 points make 500.
  const amount = Number(potentialBonusCurrency) || Number(potentialBonusPoints) || 0;
  // Tests the same value as the amount does, so that number and unit belong together.
  const points = Number(potentialBonusCurrency) ? currencyName : pointsName;
  return {
    completionBonusTitle: i18n.t('challenge_completion_bonus'),
    formatedPercentage,
    isBonusEarned: Boolean(challenge?.isBonusChallenge) && formatedPercentage >= NEEDED,
    achievedDoubleBonus: Boolean(challenge?.achievedDoubleBonus),
    earnedBonusCompleteText: i18n.t('youEarnedBonus'),
    deviceBonusText: i18n.t('doubleBonusLong'),
    earnBonusTextInfo: isBonusWithPoints
      ? i18n.t('bonusChallengeInfo.withReward', {
          amount: numbers.numberWithCommas(amount),
          points,
          challengeType,
        })
      : i18n.t('bonusChallengeInfo.noRewardChallengeType', { challengeType }),
    doubleBonusForConnectedDeviceText: i18n.t('bonusGoal.additionalInfo', { points: pointsName }),
  };
});
