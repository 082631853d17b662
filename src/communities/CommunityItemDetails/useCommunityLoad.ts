import { useEffect, useRef, useState } from 'react';

import { actions as core } from '@/core';
import { closeScreen } from '@/core/closeScreen';
import type { ScreenProps } from '@/core/navigationRef';
import { TOAST_TYPES } from '@/core/requests';
import { useAppDispatch, useAppSelector, type AppThunk } from '@/core/state';
import { useEffectEvent } from '@/core/hooks/useEffectEvent';
import { PAGE_AGE, useReturn } from '@/core/hooks/useReturn';
import { useLatest } from '@/core/hooks/useLatest';
import { t } from '@/i18n';

import * as actions from '../actions';
import * as selectors from '../selectors';
import type { Id } from '../types';

const hasNoAnswer =
  (id: Id): AppThunk<boolean> =>
  (_dispatch, getState) =>
    selectors.isCommunityUnanswered(getState(), id);

/** Loads a community for its page, and closes the page when the community ceases to exist. */
export function useCommunityLoad(id: Id, screen: Pick<ScreenProps, 'navigation' | 'route'>) {
  const dispatch = useAppDispatch();
  const community = useAppSelector((state) => selectors.getSingleCommunity(state, id));
  const [isOpening, setOpening] = useState(true);
  const [attempt, setAttempt] = useState(0);
  const isUnanswered = useAppSelector((state) => selectors.isCommunityUnanswered(state, id));
  const held = useLatest(community);

  useEffect(() => {
    let isShown = true;
    setOpening(true);
    void dispatch(actions.getSingleCommunity(id)).then((answer) => {
      if (!isShown) return;
      setOpening(false);
      // Without an answer nobody knows whether it is gone, and the page offers another try.
      if (answer || held.current || dispatch(hasNoAnswer(id))) return;
      const [title, message] = [
        t('CommunityNotFoundToast.danger.title'),
        t('CommunityNotFoundToast.danger.message'),
      ];
      dispatch(core.addToast(TOAST_TYPES.DANGER, '', message, title));
    });
    void dispatch(actions.getCommunityMembers(id));
    return () => {
      isShown = false;
    };
  }, [attempt, dispatch, held, id]);

  useReturn(screen.navigation, PAGE_AGE, () => {
    void dispatch(actions.getSingleCommunity(id));
    void dispatch(actions.getCommunityMembers(id));
  });

  // What others have deleted leaves its page behind, which says so.
  const isGone = useAppSelector((state) => selectors.isCommunityGone(state, id));
  const close = useEffectEvent(() => {
    if (!isGone) closeScreen(screen);
  });
  const wasHeld = useRef(false);
  const isHeld = Boolean(community);
  useEffect(() => {
    if (wasHeld.current && !isHeld) close();
    wasHeld.current = isHeld;
  }, [isHeld]);

  return {
    community,
    isOpening,
    hasFailed: isUnanswered && !isOpening,
    retry: () => setAttempt((last) => last + 1),
  };
}
