import { useEffect } from 'react';

import { NAVIGATOR_EVENT_TYPES } from '@/core/constants';
import { appEvents, type InAppDeepLink } from '@/core/eventBus';
import { useEffectEvent } from '@/core/hooks/useEffectEvent';
import { useSubmit } from '@/core/hooks/useSubmit';
import { useAppDispatch } from '@/core/state';

import { getOrderToken, signOnForOrder } from '../actions';

interface Options {
  /** What the sign-on is for; its link comes back with it. */
  context: string;
  onToken: (token: string) => void;
  onFailure?: () => void;
  /** Links that come while it answers false are of no concern. */
  isAwaited?: () => boolean;
}

/** The sign-on that some programmes ask for before an order, and the token that comes of it. */
export function useOrderSignOn({ context, onToken, onFailure, isAwaited }: Options) {
  const dispatch = useAppDispatch();
  const { isSending, send } = useSubmit<string>(onToken, { onFailure, canRepeat: true });
  const onLink = useEffectEvent(({ link }: InAppDeepLink) => {
    if (link?.trim() !== context || isAwaited?.() === false) return;
    send(() => dispatch(getOrderToken()));
  });
  useEffect(() => {
    const listen = (event: InAppDeepLink) => onLink(event);
    appEvents.on(NAVIGATOR_EVENT_TYPES.InAppDeepLink, listen);
    return () => appEvents.off(NAVIGATOR_EVENT_TYPES.InAppDeepLink, listen);
  }, []);
  return {
    isGettingToken: isSending,
    signOn: () => dispatch(signOnForOrder(context)),
  };
}
