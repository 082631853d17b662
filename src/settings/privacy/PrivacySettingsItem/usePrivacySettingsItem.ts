/*
 * Finds one privacy setting in the store by its slug and changes it after a confirmation. `ask`
 * opens the info dialog, and only its OK button dispatches `hideMember`; the switch then follows
 * the store. Nothing is loaded here, so the settings must already have been fetched elsewhere.
 */
import { useTranslator } from '@/core/hooks/useTranslator';
import { withLogic } from '@/core/logic';
import { navigateFrom, type ScreenProps } from '@/core/navigationRef';
import { ROUTES } from '@/core/routes';
import { getCurrentUserId } from '@/core/selectors';
import { useAppDispatch, useAppSelector } from '@/core/state';

import { hideMember } from '../../actions';
import {
  getCurrentUserPrivacySettingsElement,
  isLoadingCurrentUserPrivacySettings,
} from '../../selectors';

const EXCLAMATION_ICON = 'exclamation-circle';

interface Props extends ScreenProps {
  slug?: string;
}

/**
 * A `slug` given as a prop wins over the route's; with neither, it is an empty string.
 */
export const WithPrivacySettingsItemBase = withLogic(function usePrivacySettingsItem({
  navigation,
  route,
  slug = String(route.params?.slug ?? ''),
}: Props) {
  const i18n = useTranslator();
  const dispatch = useAppDispatch();
  const userId = useAppSelector(getCurrentUserId);
  const isLoading = useAppSelector(isLoadingCurrentUserPrivacySettings);
  const setting = useAppSelector((state) => getCurrentUserPrivacySettingsElement(state, slug));

  return {
    isLoading,
    setting: setting && {
      name: setting.name,
      isVisible: !setting.disabled,
      text: setting.disabled ? setting.descriptionOff : setting.description,
    },
    /** The switch moves once the member has confirmed; the text tells what will hold then. */
    ask() {
      // Without a setting there is nothing to confirm, so no dialog opens.
      if (!setting) return;
      // For a hidden member the dialog shows `description` and OK sends `false`; for a visible one
      // it shows `descriptionOff` and OK sends `true`.
      const isHidden = Boolean(setting.value);
      navigateFrom(navigation, ROUTES.infoModal(), {
        iconName: EXCLAMATION_ICON,
        title: i18n.t('privacyChangeConfirmationMessage'),
        text: (isHidden ? setting.description : setting.descriptionOff) || ' ',
        isButtonVisible: false,
        buttons: [
          {
            text: i18n.t('ok'),
            isBoldText: true,
            onPress: () => void dispatch(hideMember(userId, setting, !isHidden)),
          },
          { text: i18n.t('button_cancel') },
        ],
      });
    },
  };
});
