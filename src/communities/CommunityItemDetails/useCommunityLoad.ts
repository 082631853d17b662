import { useEffect, useRef, useState } from 'react';

import { actions as core } from '@/core';
import { closeScreen } from '@/core/closeScreen';
import type { ScreenProps } from '@/core/navigationRef';
import { TOAST_TYPES, type RequestError } from '@/core/requests';
import { useAppDispatch, useAppSelector } from '@/core/state';
import { useLatest } from '@/core/hooks/useLatest';
import { t } from '@/i18n';

import * as actions from '../actions';
import * as selectors from '../selectors';
import type { Id } from '../types';

/** Loads a community for its page, and closes the page when the community ceases to exist. */
export function useCommunityLoad(id: Id, screen: Pick<ScreenProps, 'navigation' | 'route'>) {
  const dispatch = useAppDispatch();
  const community = useAppSelector((state) => selectors.getSingleCommunity(state, id));
  const [status, setStatus] = useState<'loading' | 'ready' | 'failed'>('loading');
  const [attempt, setAttempt] = useState(1);
  const held = useLatest(community);

  useEffect(() => {
    let isShown = true;
    const answerFailure = ({ response }: RequestError) => {
      if (!isShown) return;
      // Only an answer can say that it is gone; without a connection it is still there.
      const isGone = response && response.status < 500;
      setStatus(isGone ? 'ready' : 'failed');
      if (!isGone || held.current) return;
      const [title, message] = [
        t('CommunityNotFoundToast.danger.title'),
        t('CommunityNotFoundToast.danger.message'),
      ];
      dispatch(core.addToast(TOAST_TYPES.DANGER, '', message, title));
    };
    setStatus('loading');
    dispatch(actions.getSingleCommunity(id, true)).then(
      () => isShown && setStatus('ready'),
      answerFailure,
    );
    void dispatch(actions.getCommunityMembers(id));
    return () => {
      isShown = false;
    };
  }, [attempt, dispatch, held, id]);

  const latest = useLatest(screen);
  const wasHeld = useRef(false);
  const isHeld = Boolean(community);
  useEffect(() => {
    if (wasHeld.current && !isHeld) closeScreen(latest.current);
    wasHeld.current = isHeld;
  }, [isHeld, latest]);

  return {
    community,
    isOpening: status === 'loading',
    hasFailed: status === 'failed',
    reload: () => setAttempt(attempt + 1),
  };
}
