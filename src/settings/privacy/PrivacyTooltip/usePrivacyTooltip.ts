/*
 * Gathers the texts of an area's tooltip and decides whether it is shown. Confirming it dispatches
 * the same action that puts away the notice of `PrivacySection` for that slug.
 */
import { useTranslator } from '@/core/hooks/useTranslator';
import { withLogic } from '@/core/logic';
import { useAppDispatch, useAppSelector } from '@/core/state';

import { hidePrivacyInformationText } from '../../actions';
import { PRIVACY_SLUGS_CONFIG } from '../../constants';
import { isHiddenTextOrNotEnabled } from '../../selectors';

export interface PrivacyTooltipProps {
  /** Names the texts: one of `PRIVACY_SLUGS`. */
  slug: string;
  /** What it points at, in the window. */
  position: { width: number; height: number; pageX: number; pageY: number };
  /** Stands above the comment field of a post. */
  isFeedDetails?: boolean;
}

export const WithPrivacyTooltipBase = withLogic(function usePrivacyTooltip({
  slug,
}: PrivacyTooltipProps) {
  const i18n = useTranslator();
  const dispatch = useAppDispatch();
  const isHidden = useAppSelector((state) => isHiddenTextOrNotEnabled(state, slug));
  // A missing key gives an empty string instead of a lookup without a key.
  const textOf = (key?: string) => (key ? i18n.t(key) : '');
  // An unknown slug yields no keys: title and message become empty, while the subtitle stays
  // `undefined`.
  const { tooltipTitle, tooltipSubtitle, tooltipMessage } = PRIVACY_SLUGS_CONFIG[slug] ?? {};
  return {
    isShown: !isHidden,
    title: textOf(tooltipTitle),
    subtitle: tooltipSubtitle && textOf(tooltipSubtitle),
    message: textOf(tooltipMessage),
    onGotIt: () => dispatch(hidePrivacyInformationText(slug)),
  };
});
