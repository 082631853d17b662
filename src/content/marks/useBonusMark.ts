import type { ReactNode } from 'react';
import type { StyleProp, TextStyle, ViewStyle } from 'react-native';

import { useTranslator } from '@/core/hooks/useTranslator';
import { withLogic } from '@/core/logic';
import { getCustomPointsUnit } from '@/core/selectors';
import { useAppSelector } from '@/core/state';

import { getBonusLabel, hasReward, type Rewarding } from './reward';

export interface BonusMarkProps {
  /** A library item, or an achievement with the same fields of a reward. */
  item: Rewarding & { already_read?: string };
  /** Shows it as earned before the item comes again from the platform. */
  showCheck?: boolean;
  /** Stands in place of the points. */
  bonusLabel?: string;
  /** Says beside the check that the reward was earned. */
  showBonusText?: boolean;
  isAchievement?: boolean;
  icon?: ReactNode;
  textStyle?: StyleProp<TextStyle>;
  labelStyle?: StyleProp<ViewStyle>;
  containerStyle?: StyleProp<ViewStyle>;
}

export const withBonusMarkBase = withLogic(function useBonusMark(props: BonusMarkProps) {
  const { item, showCheck, bonusLabel } = props;
  const i18n = useTranslator();
  const unit = useAppSelector(getCustomPointsUnit) ?? '';
  return {
    hasReward: hasReward(item),
    isRead: item.already_read === '1' || Boolean(showCheck),
    earnedBonusText: i18n.t('youEarnedBonus'),
    bonusLabel: bonusLabel || getBonusLabel(item, unit),
  };
});
