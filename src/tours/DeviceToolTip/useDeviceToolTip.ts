import type { ReactNode } from 'react';

import { withLogic } from '@/core/logic';
import { constants } from '@/devices';
import { baseColors } from '@/theme';

import { useTooltipPlace } from '../tooltip/useTooltipPlace';
import type { Arrow, TargetPosition } from '../types';

const { DEVICES_DASHBOARD_STATUS } = constants;

export interface DeviceToolTipProps {
  title: string;
  /** A text to press, which calls `onGotIt`. */
  subtitle?: string;
  onClose?: () => void;
  onGotIt?: () => void;
  arrow?: Arrow;
  /** What it points at, in the window; the window's middle when left out. */
  position?: TargetPosition;
  hasCloseButton?: boolean;
  disclaimer?: ReactNode;
  iconName?: string;
  /** The state of the member's apps and devices. */
  type?: (typeof DEVICES_DASHBOARD_STATUS)[keyof typeof DEVICES_DASHBOARD_STATUS];
}

/** Colours of the card, its title and what can be pressed; a company's brand may change them. */
function colorsOf(type: DeviceToolTipProps['type']) {
  const { danger, warn, white, black, secondary } = baseColors;
  const onColor = (cardColor: string) => ({ cardColor, titleColor: white, actionColor: white });
  if (type === DEVICES_DASHBOARD_STATUS.ERROR) return onColor(danger);
  if (type === DEVICES_DASHBOARD_STATUS.WARNING) return onColor(warn);
  return { cardColor: white, titleColor: black, actionColor: secondary };
}

export const WithDeviceToolTipBase = withLogic(function useDeviceToolTip({
  position,
  arrow,
  type,
}: DeviceToolTipProps) {
  return { ...colorsOf(type), ...useTooltipPlace({ position, arrow }) };
});
