/*
 * Loads one event by id and gives its page the data, the loading state and the actions. The page
 * reads the event from the store, so the answer to a load only ends the wait. The callback given
 * to useReturn loads again without showing that wait.
 */
import { useEffect, useState } from 'react';

import { PAGE_AGE, useReturn } from '@/core/hooks/useReturn';
import { useTranslator } from '@/core/hooks/useTranslator';
import { withLogic } from '@/core/logic';
import type { ScreenProps } from '@/core/navigationRef';
import { useAppDispatch, useAppSelector } from '@/core/state';

import * as actions from '../actions';
import * as selectors from '../selectors';
import type { Id } from '../types';
import { useWayBack, type FromProfile } from '../ways';

import { useEventOptions } from './useEventOptions';

export interface EventDetailsProps extends Pick<ScreenProps, 'navigation' | 'route'>, FromProfile {
  itemId: Id;
}

export const WithEventDetailsBase = withLogic(function useEventDetails(props: EventDetailsProps) {
  const { itemId: id } = props;
  const i18n = useTranslator();
  const dispatch = useAppDispatch();
  const event = useAppSelector((state) => selectors.getEvent(state, id));
  // True from the first render, before the effect has run, so the page doesn't take the event for
  // missing.
  const [isLoadingEvent, setLoading] = useState(true);
  const [attempt, setAttempt] = useState(0);
  const isUnanswered = useAppSelector((state) => selectors.isEventUnanswered(state, id));
  // An event that isn't known yet has none until its page opens again.
  const [picture] = useState(event?.eventImageURL);

  // A higher attempt runs this again. After a change of id or a close, the earlier answer can
  // still clear its error but no longer ends the wait, which by then belongs to another load.
  useEffect(() => {
    let isShown = true;
    setLoading(true);
    void dispatch(actions.getEventById(id)).then((answer) => {
      if (!answer) dispatch(actions.clearGetEventError(id));
      if (isShown) setLoading(false);
    });
    return () => {
      isShown = false;
    };
  }, [attempt, dispatch, id]);
  useReturn(props.navigation, PAGE_AGE, () => void dispatch(actions.getEventById(id, true)));

  return {
    i18n,
    event,
    isLoadingEvent,
    hasFailed: isUnanswered,
    retry: () => setAttempt((last) => last + 1),
    isMember: event?.isMember === 1,
    imageSrc: picture ? { uri: picture } : undefined,
    close: useWayBack(props, props),
    ...useEventOptions(event, props),
  };
});
