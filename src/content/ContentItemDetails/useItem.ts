import { StackActions } from '@react-navigation/native';
import { useEffect, useRef, useState } from 'react';

import { useEffectEvent } from '@/core/hooks/useEffectEvent';
import type { AppNavigation } from '@/core/navigationRef';
import { ROUTES } from '@/core/routes';
import { global } from '@/core/sessionRecord';
import { useAppDispatch, useAppSelector, type AppThunk } from '@/core/state';
import type { RouteScreenProps } from '@/ui/routeScreen';

import { getContentItem, markAsOpened, showContentIsNotAvailable } from '../actions';
import * as selectors from '../selectors';
import type { Id } from '../types';

export interface ItemProps extends RouteScreenProps {
  /** The item's id; shared links bring its link id under the same name. */
  id?: Id;
  linkId?: Id;
}

type Stack = AppNavigation & { getState(): { key: string }; dispatch(action: object): void };

/** Puts the library in the screen's place. */
function showLibrary({ navigation, route }: RouteScreenProps): void {
  const { getState, dispatch } = navigation as Stack;
  dispatch({
    ...StackActions.replace(ROUTES.content()),
    target: getState().key,
    source: route?.key,
  });
}

const isUnanswered = (): AppThunk<boolean> => (_dispatch, getState) =>
  selectors.isContentItemUnanswered(getState());

/** The item that the screen was opened for. What the phone doesn't hold comes from the platform. */
export function useItem({ id = '', linkId, navigation, route }: ItemProps) {
  const dispatch = useAppDispatch();
  const item = useAppSelector((state) => {
    const own = linkId === undefined ? selectors.getContentItem(state, id) : undefined;
    return own ?? selectors.getContentItemByLinkId(state, linkId ?? id);
  });
  const [attempt, setAttempt] = useState(0);
  const isMissing = !item;
  // After a change of language the item is asked for again.
  const known = useRef(linkId ?? id);
  useEffect(() => {
    if (item) known.current = item.link_id;
  }, [item]);

  const open = useEffectEvent(() => {
    if (item) void dispatch(markAsOpened(item.id));
  });
  // An item that comes later was not opened from here.
  useEffect(() => void open(), []);

  useEffect(() => {
    // At the end of a session the library is emptied too.
    if (!isMissing || !global.token) return;
    let isOpen = true;
    void dispatch(getContentItem(known.current)).then((found) => {
      if (found || !isOpen || !global.token) return;
      // Nobody knows whether it is gone: the screen offers another try.
      if (dispatch(isUnanswered())) return;
      dispatch(showContentIsNotAvailable());
      showLibrary({ navigation, route });
    });
    return () => {
      isOpen = false;
    };
  }, [attempt, dispatch, isMissing, navigation, route]);

  const hasFailed = useAppSelector(selectors.isContentItemUnanswered) && isMissing;
  return { item, hasFailed, retry: () => setAttempt((last) => last + 1) };
}
