/*
 * Holds the measures that the dialog's parts share and the logic that prepares its props. The hook
 * keeps the checkbox's state and fills in defaults, so the drawing components need not know which
 * values the caller left out.
 */
import { useState } from 'react';

import { withLogic } from '@/core/logic';
import { useTranslator } from '@/core/hooks/useTranslator';
import { baseColors, spacing } from '@/theme';

import type { RouteScreenProps } from '../routeScreen';

import type { InfoModalParams } from './types';

export const ICON_SIZE = 40;
export const BUTTON_HEIGHT = 50;
export const TOP_DISTANCE_TO_ICON = spacing.s7;
export const ICON_BACKGROUND_SIZE = spacing.s15;
export const SHADOW = { shadowOpacity: 0.3, shadowOffset: { width: 0, height: 30 } };
export const BOTTOM_BTN_STYLES = {
  borderTopLeftRadius: 0,
  borderTopRightRadius: 0,
  borderBottomLeftRadius: spacing.s1,
  borderBottomRightRadius: spacing.s1,
};

export const WithInfoModalBase = withLogic(function useInfoModal(
  props: InfoModalParams & RouteScreenProps,
) {
  const i18n = useTranslator();
  const [isChecked, setChecked] = useState(false);
  const { text, textSecondLine, htmlText, renderText } = props;
  // `||` also replaces an empty string, so a `buttonTitle` of '' shows the translated default.
  // With `text` and `renderText` the second-line flag is true; with `renderText` alone it is
  // false, since there is no paragraph whose gap could shrink.
  return {
    hasIcon: Boolean(props.renderIcon || props.iconName),
    isChecked,
    onCheckbox: () => setChecked((wasChecked) => !wasChecked),
    buttonTitle: props.buttonTitle || i18n.t('continue'),
    iconBgColor: props.iconBackgroundColor || baseColors.primary,
    hasSecondLineText: Boolean(text && (textSecondLine || htmlText || renderText)),
  };
});
