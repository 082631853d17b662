import { useEffect } from 'react';

import { useTranslator } from '@/core/hooks/useTranslator';
import { withLogic } from '@/core/logic';
import type { ScreenProps } from '@/core/navigationRef';
import { useAppDispatch, useAppSelector, type AppThunk } from '@/core/state';
import { selectors as profiles } from '@/people/profiles';

import { EVENT_ENTITY_TYPES } from '../constants';
import type { EventList, Id } from '../types';
import { useEventList } from '../useEventList';
import { useWayBack, type FromProfile } from '../ways';

const { MY_ITEMS, PAST, INVITED, RECOMMENDED, USER } = EVENT_ENTITY_TYPES;
const TITLES: Partial<Record<EventList, string>> = {
  [MY_ITEMS]: 'upcoming',
  [PAST]: 'past_events',
  [INVITED]: 'invitedCommunities',
  [RECOMMENDED]: 'recommended',
  [USER]: 'userEvents',
};

const loadName =
  (id: Id): AppThunk =>
  (dispatch, _getState, { profiles: { actions } }) =>
    void dispatch(actions.getUserData(id));

export interface EventsListProps extends Pick<ScreenProps, 'navigation' | 'route'>, FromProfile {
  type: EventList;
}

export const WithEventsListBase = withLogic(function useEventsList(props: EventsListProps) {
  const { type, userId } = props;
  const i18n = useTranslator();
  const dispatch = useAppDispatch();
  const name = useAppSelector((state) => profiles.getUserFirstName(state, userId ?? '')) ?? '';
  useEffect(() => {
    if (type === USER && userId) dispatch(loadName(userId));
  }, [dispatch, type, userId]);
  return {
    title: i18n.t(TITLES[type] ?? 'allCommunities', { name }),
    ...useEventList(type, userId),
    back: useWayBack(props, props),
  };
});
