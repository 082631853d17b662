import { useCallback, useEffect, useState } from 'react';

import { selectors as core } from '@/core';
import { hasSucceeded } from '@/core/request';
import { withLogic } from '@/core/logic';
import type { AppNavigation } from '@/core/navigationRef';
import { ROUTES } from '@/core/routes';
import { useAppDispatch, useAppSelector } from '@/core/state';
import { tracker } from '@/core/tracker';
import { useEffectEvent } from '@/core/hooks/useEffectEvent';
import { useTranslator } from '@/core/hooks/useTranslator';

import * as actions from '../actions';
import * as selectors from '../selectors';

interface Handle {
  refreshContent: () => Promise<unknown>;
}

export interface FindFriendProps {
  navigation: AppNavigation;
  /** Gets the card as long as it is there, then null. */
  onRef?: (card: Handle | null) => void;
}

export const WithFindFriendBase = withLogic(function useFindFriend({
  navigation,
  onRef,
}: FindFriendProps) {
  const dispatch = useAppDispatch();
  const isEnabled = useAppSelector(core.isFriendsAndFamilyEnabled);
  const invitations = useAppSelector(selectors.getAllPlatformInvitations);
  const isLoading = useAppSelector(selectors.isLoadingPlatformInvitations);
  const hasFailed = useAppSelector(selectors.isPlatformInvitationsUnanswered);
  // What is known stays while it is loaded anew, and where that fails.
  const [isKnown, setKnown] = useState(false);
  const tellOwner = useEffectEvent((card: Handle | null) => onRef?.(card));
  const refreshContent = useCallback(async () => {
    if (hasSucceeded(await dispatch(actions.getPlatformInvitations()))) setKnown(true);
  }, [dispatch]);
  useEffect(() => {
    void refreshContent();
    tellOwner({ refreshContent });
    return () => tellOwner(null);
  }, [refreshContent]);
  return {
    i18n: useTranslator(),
    isShown: isEnabled && (isKnown || !isLoading) && !invitations.length,
    hasFailed: hasFailed && !isKnown,
    retry: () => void refreshContent(),
    findFriends() {
      tracker.logEvent('library', { event: 'friendsAndFamily', from: 'feeds' });
      navigation.push(ROUTES.findFriendsAndFamily());
    },
  };
});
