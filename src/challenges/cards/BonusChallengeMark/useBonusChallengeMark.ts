import type { StyleProp, TextStyle, ViewStyle } from 'react-native';

import { selectors as core } from '@/core';
import { withLogic } from '@/core/logic';
import type { AppNavigation } from '@/core/navigationRef';
import { useAppSelector } from '@/core/state';
import { useTranslator } from '@/core/hooks/useTranslator';
import { numberWithCommas } from '@/core/utils/numbers';
import { selectors, services, type Id, type RecommendedGoal } from '@/challenges/model';
import { inSentence } from '@/i18n';
import { selectors as rewards } from '@/rewards';

import { getBonusText } from './bonusText';

export interface BonusChallengeMarkProps {
  /** Of a challenge, or the name of a goal that is not set yet. */
  challengeId?: Id;
  /** In place of an id. */
  goal?: RecommendedGoal;
  /** Leaves out the word "bonus". */
  isChallengeCard?: boolean;
  /** Allows the chip for tracking with a device. */
  isChallengeDetailsPage?: boolean;
  /** Leaves that chip alone. */
  isAppsDevicesSection?: boolean;
  /** Shows a question mark that explains the bonus. */
  shouldShowMoreInfo?: boolean;
  navigation?: AppNavigation;
  showDoubleBonusTag?: boolean;
  isSmallerSize?: boolean;
  hasBottomMargin?: boolean;
  containerClassName?: StyleProp<ViewStyle>;
  deviceBonusStyle?: StyleProp<TextStyle>;
}

const { helper: rules } = services;

export const WithBonusChallengeMarkBase = withLogic(function useBonusChallengeMark(
  props: BonusChallengeMarkProps,
) {
  const { challengeId, goal, showDoubleBonusTag, isChallengeCard, isChallengeDetailsPage } = props;
  const i18n = useTranslator();
  const challenge = useAppSelector((state) =>
    challengeId ? selectors.getChallenge(state, challengeId) : undefined,
  );
  const pointsUnit = useAppSelector(core.getCustomPointsUnit);
  const pointsName = useAppSelector(core.getCustomPointsName) ?? '';
  const currencyName = useAppSelector(rewards.externalRewardName);

  const record = challengeId ? challenge : goal;
  const isBonusChallenge = challengeId
    ? Boolean(Number(challenge?.isBonusChallenge))
    : rules.isBonusRecommendedGoal(goal);
  const potentialBonusCurrency = Number(record?.potentialBonusCurrency) || 0;
  const potentialBonusPoints =
    (Number(record?.potentialBonusPoints) || 0) * (showDoubleBonusTag ? 2 : 1);
  const canBeTrackedWithAppOrDevice = Boolean(challenge?.recommendedTrackingApps?.length);
  const hasDeviceBonus =
    isBonusChallenge &&
    Boolean(isChallengeDetailsPage) &&
    potentialBonusPoints > 0 &&
    !potentialBonusCurrency &&
    canBeTrackedWithAppOrDevice;
  const isPersonal = rules.isPersonal(challenge);
  const showBonusGoalText =
    ((isPersonal && canBeTrackedWithAppOrDevice) || hasDeviceBonus) &&
    !rules.isAfterDeadline(challenge);

  const getText = (): string => {
    if (potentialBonusCurrency) {
      return `+ ${numberWithCommas(potentialBonusCurrency)} ${currencyName}`.trim();
    }
    if (!potentialBonusPoints) {
      return i18n.t(record?.goalName ? 'bonusGoal.markTitle' : 'bonusChallenge');
    }
    const amount = `+ ${numberWithCommas(potentialBonusPoints)} ${pointsUnit}`;
    return isChallengeCard ? amount : `${amount} ${inSentence(i18n.t('bonus'))}`;
  };

  return {
    isBonusChallenge,
    potentialBonusCurrency,
    hasDeviceBonus,
    text: getText(),
    deviceBonusText: i18n.t('deviceBonus'),
    iconSize: props.isSmallerSize ? 10 : 14,
    getInfoModalProps: () => ({
      htmlText: getBonusText({
        amount: potentialBonusCurrency || potentialBonusPoints,
        unit: potentialBonusCurrency ? currencyName : pointsName,
        isPersonal,
        hasDeviceText: showBonusGoalText && potentialBonusPoints > 0,
      }),
      iconName: 'question',
      isButtonVisible: false,
      buttonTitle: i18n.t('got_it'),
    }),
  };
});
