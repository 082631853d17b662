/*
 * Gives the smart mode page its texts and switch position, and carries out a change. Turning the
 * switch opens a modal, whose first button dispatches an optimistic update; the page then follows
 * the status in the store.
 */
import { useEffect } from 'react';

import { saveSmartModeStatus } from '@/core/actions';
import { useTranslator } from '@/core/hooks/useTranslator';
import { withLogic } from '@/core/logic';
import type { ScreenProps } from '@/core/navigationRef';
import { optimistic } from '@/core/optimistic';
import { addToast, TOAST_TYPES } from '@/core/requests';
import { ROUTES } from '@/core/routes';
import { getCurrentUserId, isSmartModeEnabled } from '@/core/selectors';
import { useAppDispatch, useAppSelector } from '@/core/state';
import { actions } from '@/session';

const ICON = 'exclamation';

export const WithSmartModeSettingsBase = withLogic(function useSmartModeSettings({
  navigation,
}: ScreenProps) {
  const i18n = useTranslator();
  const dispatch = useAppDispatch();
  const userId = useAppSelector(getCurrentUserId);
  // An empty status reads as off, so the switch gets a real boolean.
  const isOn = Boolean(useAppSelector(isSmartModeEnabled));

  // `void` drops the promise, since an effect may return nothing but a clean-up function.
  useEffect(() => void dispatch(actions.checkSmartModeStatus(userId)), [dispatch, userId]);

  const turnOver = async () => {
    // The first action applies the new status at once and the second restores the old one after a
    // refusal: from on, false is saved, then true again.
    const isTurned = await dispatch(
      optimistic('smartMode', saveSmartModeStatus(!isOn), saveSmartModeStatus(isOn), () =>
        actions.updateGoalSmartModeStatus(userId, !isOn),
      ),
    );
    if (!isTurned) dispatch(addToast(TOAST_TYPES.DANGER));
  };
  // Chosen by the present state, so the modal names the change to come: while on, it offers to
  // turn off.
  const texts = isOn
    ? {
        title: i18n.t('areYouSure'),
        text: i18n.t('goalSmartMode.settingsModal.descriptionTurnOff'),
        confirm: i18n.t('turnOff'),
      }
    : {
        title: i18n.t('goalSmartMode.enableSmartMode'),
        text: i18n.t('goalSmartMode.settingsModal.descriptionTurnOn'),
        confirm: i18n.t('enable'),
      };

  return {
    isOn,
    title: i18n.t('goalSmartMode.title'),
    label: i18n.t('goalSmartMode.settings.switch'),
    description: i18n.t('goalSmartMode.settings.description'),
    /** The switch moves once the member has confirmed. */
    ask: () =>
      navigation.push(ROUTES.infoModal(), {
        iconName: ICON,
        title: texts.title,
        text: texts.text,
        isButtonVisible: false,
        buttons: [
          { text: texts.confirm, isBoldText: true, onPress: () => void turnOver() },
          { text: i18n.t('button_cancel') },
        ],
      }),
  };
});
