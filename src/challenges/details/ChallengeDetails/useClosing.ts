import { useState } from 'react';

import { ALERT_TIMEOUT } from '@/core/constants';
import { closeScreen } from '@/core/closeScreen';
import type { ScreenProps } from '@/core/navigationRef';
import { useAppSelector } from '@/core/state';
import { useTimers } from '@/core/utils';
import { selectors as onboarding } from '@/onboarding';

/** During the first walk through the app the page shows a little longer what has become of it. */
const ONBOARDING_DELAY = ALERT_TIMEOUT + 100;

/**
 * Closes the screen once the member has left or deleted the challenge on it, or tried to: toasts tell of a
 * failure. Other screens that show the challenge stay.
 */
export function useClosing({ navigation, route }: ScreenProps) {
  const isOnboarding = useAppSelector(onboarding.isShowingOnboarding);
  const [goToPrevPage, setGoToPrevPage] = useState(false);
  const { setTimeout } = useTimers();
  const closeAfter = async (request: Promise<unknown>) => {
    // A deleted record leaves an empty page behind, not the notice that the content is gone.
    if (!isOnboarding) setGoToPrevPage(true);
    await request;
    const delay = isOnboarding ? ONBOARDING_DELAY : ALERT_TIMEOUT;
    setTimeout(() => closeScreen({ navigation, route }), delay);
  };
  return { goToPrevPage, closeAfter: (request: Promise<unknown>) => void closeAfter(request) };
}
