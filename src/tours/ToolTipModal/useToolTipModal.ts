import type { ReactNode } from 'react';
import type { StyleProp, ViewStyle } from 'react-native';

import { useTranslator } from '@/core/hooks/useTranslator';
import { withLogic } from '@/core/logic';
import { spacing } from '@/theme';

import { ARROWS } from '../constants';
import { useTooltipPlace } from '../tooltip/useTooltipPlace';
import type { Arrow, TargetPosition } from '../types';

export interface ToolTipModalProps {
  title: string;
  subtitle?: string;
  text?: string;
  onClose?: () => void;
  onBack?: () => void;
  onNext?: () => void;
  /** Given, its one button stands in place of back and next. */
  onGotIt?: () => void;
  nextButtonTitle?: string;
  arrow?: Arrow;
  /** What it points at, in the window; the window's middle when left out. */
  position?: TargetPosition;
  hasSubtitle?: boolean;
  hasCloseButton?: boolean;
  buttonGotItContainer?: StyleProp<ViewStyle>;
  disclaimer?: ReactNode;
  /** Stands above the comment field of a post. */
  isFeedDetails?: boolean;
}

export const WithToolTipModalBase = withLogic(function useToolTipModal(props: ToolTipModalProps) {
  const i18n = useTranslator();
  const { position, title } = props;
  // What lies below the member's level belongs to the step too, so the card goes above where it fits.
  const isDashboard = title === i18n.t('productTour.dashboard.title');
  const arrow = isDashboard ? ARROWS.DOWN : props.arrow;
  return {
    i18n,
    isDashboard,
    ...useTooltipPlace({ position, arrow, shift: spacing.s6 }),
  };
});
