import { useTranslator } from '@/core/hooks/useTranslator';
import { withLogic } from '@/core/logic';
import { navigateFrom, type AppNavigation } from '@/core/navigationRef';
import { ROUTES } from '@/core/routes';
import { isEnhancedPrivacyInformationEnabled } from '@/core/selectors';
import { useAppDispatch, useAppSelector } from '@/core/state';

import { hidePrivacyInformationText } from '../../actions';
import { PRIVACY_ON_OFF_ICONS, PRIVACY_SLUGS_CONFIG } from '../../constants';
import { isHiddenPrivacyInformationText, isPrivacyVisible } from '../../selectors';

export interface PrivacySectionProps {
  /** Names the area whose notice this is: one of `PRIVACY_SLUGS`. */
  slug: string;
  navigation: AppNavigation;
  /** In place of the eye that tells whether others see the member. */
  privacyIcon?: string;
  /** A panel that can't be put away, for members who get such notices. */
  isDisclaimerOnly?: boolean;
  /** Light colours for the notice that can be put away. */
  isLightStyle?: boolean;
  hasPadding?: boolean;
  hasVerticalPadding?: boolean;
  /** The light form of both, for cards and dialogs. */
  modalLightDesign?: boolean;
}

export const WithPrivacySectionBase = withLogic(function usePrivacySection({
  slug,
  navigation,
  privacyIcon,
  isDisclaimerOnly = false,
}: PrivacySectionProps) {
  const i18n = useTranslator();
  const dispatch = useAppDispatch();
  const isVisible = useAppSelector((state) => isPrivacyVisible(state, slug));
  const isPutAway = useAppSelector((state) => isHiddenPrivacyInformationText(state, slug));
  const isEnhanced = useAppSelector(isEnhancedPrivacyInformationEnabled);

  const { messageOn, messageOff = messageOn } = PRIVACY_SLUGS_CONFIG[slug] ?? {};
  const messageKey = isVisible ? messageOn : messageOff;

  /** An area that the platform doesn't know has nothing to tell. */
  const chooseForm = (): 'panel' | 'notice' | undefined => {
    if (isVisible === undefined) return undefined;
    if (isDisclaimerOnly) return isEnhanced ? 'panel' : undefined;
    if (!isVisible) return 'panel';
    return isEnhanced && !isPutAway ? 'notice' : undefined;
  };

  return {
    form: chooseForm(),
    iconName: privacyIcon ?? PRIVACY_ON_OFF_ICONS[isVisible ? 'OFF' : 'ON'],
    panelMessage: messageKey ? i18n.t(messageKey) : '',
    noticeText: messageOn ? i18n.t(messageOn) : '',
    linkTitle: i18n.t('managePrivacySettingUrlTitle'),
    openSettings: () => navigateFrom(navigation, ROUTES.privacySettings()),
    putAway: () => dispatch(hidePrivacyInformationText(slug)),
  };
});
