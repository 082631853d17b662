import { useCallback } from 'react';

import { useRefreshable, type OnRefreshable } from '@/core/hooks/useRefreshable';
import { useTranslator } from '@/core/hooks/useTranslator';
import { withLogic } from '@/core/logic';
import { navigateFrom, type AppNavigation } from '@/core/navigationRef';
import { ROUTES } from '@/core/routes';
import { useAppSelector } from '@/core/state';
import { tracker } from '@/core/tracker';
import { isAfterDeadline } from '@/core/utils/entitiesHelper';

import { EVENT_ENTITY_TYPES } from '../constants';
import { isEventsListUnanswered } from '../selectors';
import type { EventList, Id } from '../types';
import { useEventList } from '../useEventList';
import type { FromProfile } from '../ways';

const { ALL_ITEMS, INVITED, RECOMMENDED } = EVENT_ENTITY_TYPES;
const TYPES: string[] = Object.values(EVENT_ENTITY_TYPES);

export interface EventsProps extends FromProfile {
  type: EventList;
  title?: string;
  navigation: AppNavigation;
  /** Of the screen that shows the carousel. */
  isLoading?: { loading?: boolean; showSpinner?: boolean };
  /** Of the explore tab. */
  exploreLoadingStatus?: { isLoadingAllExplore?: boolean; initialLoadDataComplete?: boolean };
  onRef?: OnRefreshable;
  onSnapToItem?: (index: number, type: string) => void;
  /** The card that was looked at last. */
  firstItem?: number;
}

export const WithEventsBase = withLogic(function useEvents(props: EventsProps) {
  const { type, userId, title, navigation, areProfileEvents = false } = props;
  const { exploreLoadingStatus: explore } = props;
  const i18n = useTranslator();
  const { events, isLoading, reload } = useEventList(type, userId);
  useRefreshable(props.onRef, reload);

  const isAllType = type === ALL_ITEMS;
  const isUnanswered = useAppSelector((state) => isEventsListUnanswered(state, type));
  const open = useCallback(
    (id: Id) => navigation.push(ROUTES.eventDetails(), { itemId: id, userId, areProfileEvents }),
    [areProfileEvents, navigation, userId],
  );
  return {
    title: title || i18n.t('events'),
    eventsList:
      type === RECOMMENDED
        ? events.filter(({ eventDateTime }) => !isAfterDeadline(eventDateTime))
        : events,
    isAllType,
    /** Nobody knows whether there are any; the tab tells of it. */
    hasFailed: isUnanswered,
    isInvitation: type === INVITED,
    isLoadingItems: explore
      ? Boolean(explore.isLoadingAllExplore) || !explore.initialLoadDataComplete
      : isLoading,
    isExploreLoading: Boolean(explore?.isLoadingAllExplore),
    noEvents: {
      title: i18n.t('eventCarousel.emptyEventsMessage'),
      subtitle: i18n.t('eventCarousel.emptyEvents.subtitle'),
      button: i18n.t('eventCarousel.emptyEvents.button'),
    },
    open,
    viewAll() {
      if (isAllType) navigateFrom(navigation, ROUTES.eventsAll());
      else if (TYPES.includes(type)) {
        navigateFrom(navigation, ROUTES.eventsList(), { type, userId, areProfileEvents });
      }
    },
    create() {
      tracker.logEvent('add_event', { plus: false });
      navigateFrom(navigation, ROUTES.createEvent());
    },
  };
});
