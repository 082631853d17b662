/*
 * Turns an item's reward fields into what the bonus pill shows: a label, an earned flag and a
 * translated text. The label is empty when there are no points, which tells the view to draw
 * nothing.
 */
import type { ReactNode } from 'react';
import type { StyleProp, TextStyle, ViewStyle } from 'react-native';

import { selectors as core } from '@/core';
import { useTranslator } from '@/core/hooks/useTranslator';
import { withLogic } from '@/core/logic';
import { useAppSelector } from '@/core/state';
import { formatPoints } from '@/core/utils/pointsHelper';

export interface BonusMarkProps {
  /** What pays the bonus. */
  item: {
    activity_quantity?: number | string | null;
    externalRewardPoints?: number | string | null;
    already_read?: string;
  };
  /** In place of the points. */
  bonusLabel?: string;
  icon?: ReactNode;
  isAchievement?: boolean;
  /**
   * Forces the check mark for an item whose `already_read` is not '1'.
   */
  showCheck?: boolean;
  /** Says beside the check mark what it stands for. */
  showBonusText?: boolean;
  textStyle?: StyleProp<TextStyle>;
  labelStyle?: StyleProp<ViewStyle>;
  containerStyle?: StyleProp<ViewStyle>;
}

export const WithBonusMarkBase = withLogic(function useBonusMark(props: BonusMarkProps) {
  const { item, bonusLabel, showCheck = false } = props;
  const i18n = useTranslator();
  const unit = useAppSelector(core.getCustomPointsUnit) ?? '';
  // A missing quantity falls through to the external points: null and '25' give 25. Text that is
  // no number becomes NaN and then 0, so no label is made.
  const points = Number(item.activity_quantity || item.externalRewardPoints) || 0;
  return {
    label: points ? bonusLabel || `+ ${formatPoints(points, unit)}` : '',
    isEarned: item.already_read === '1' || showCheck,
    earnedText: i18n.t('youEarnedBonus'),
  };
});
