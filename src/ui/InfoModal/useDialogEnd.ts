import { useEffect, useRef } from 'react';

import { UPGRADE_MODAL_REPEAT, UPGRADE_MODAL_RESET } from '@/core/constants';
import type { AppNavigation } from '@/core/navigationRef';
import { showUpgradeAppModal } from '@/core/prompts';

import type { RouteScreenProps } from '../routeScreen';

import { prepareClose } from './closeDialog';
import type { InfoModalParams } from './types';

/** Keeps a dialog that must be answered open; the result lifts the hold. */
function useHold(isHeld: boolean, navigation: AppNavigation): () => void {
  const isAnswered = useRef(false);
  useEffect(() => {
    if (!isHeld) return;
    return navigation.addListener('beforeRemove', (event) => {
      if (!isAnswered.current) event.preventDefault();
    });
  }, [isHeld, navigation]);
  return () => {
    isAnswered.current = true;
  };
}

/** An upgrade prompt that was left without a press comes back. */
function useUpgradeReminder(isUpgrade: boolean): () => void {
  const wasClicked = useRef(false);
  const reset = useRef<ReturnType<typeof setTimeout>>(undefined);
  useEffect(() => {
    if (!isUpgrade) return;
    return () => {
      clearTimeout(reset.current);
      if (!wasClicked.current) setTimeout(showUpgradeAppModal, UPGRADE_MODAL_REPEAT);
    };
  }, [isUpgrade]);
  return () => {
    wasClicked.current = true;
    clearTimeout(reset.current);
    reset.current = setTimeout(() => (wasClicked.current = false), UPGRADE_MODAL_RESET);
  };
}

/** How the dialog ends: what a press runs, and when it closes. */
export function useDialogEnd(props: InfoModalParams & RouteScreenProps) {
  const { navigation, route, onButtonPress, isAppUpgradeModal, isAppsDevicesModal } = props;
  const release = useHold(props.isCancelable === false, navigation);
  const noteClick = useUpgradeReminder(Boolean(isAppUpgradeModal));
  // A second press while the dialog goes must not act again, nor close the screen below.
  const isClosed = useRef(false);
  const closeBy = (step: () => void) => {
    isClosed.current = true;
    step();
  };

  return {
    goBack() {
      if (isClosed.current) return;
      release();
      closeBy(() => navigation.goBack());
    },
    press(action?: () => void) {
      if (isClosed.current) return;
      const close = prepareClose(navigation, route?.key);
      release();
      action?.();
      if (isAppUpgradeModal) noteClick();
      if (isAppsDevicesModal) {
        // An action goes on to the device's own pages and closes the dialog there.
        if (!action) closeBy(close);
      } else if (onButtonPress) onButtonPress();
      else closeBy(close);
    },
  };
}
