import type { ColorName } from '@/theme';

import { EARN_PARTNERS_STATUS_TYPES } from '../constants';

const { LINKED, PENDING, ERROR } = EARN_PARTNERS_STATUS_TYPES;

export interface StatusIcon {
  iconName: string;
  type: string;
  /** The badge's colour in the palette, which a company's brand may change. */
  color: ColorName;
}

/** How a membership stands; a partner without one has no badge. */
export const STATUS_ICONS = new Map<string, StatusIcon>([
  [LINKED, { iconName: 'link', type: 'regular', color: 'success' }],
  [PENDING, { iconName: 'clock', type: 'regular', color: 'warn' }],
  [ERROR, { iconName: 'exclamation-circle', type: 'light', color: 'danger' }],
]);
