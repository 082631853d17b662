import { useRef, useState } from 'react';

import type { Refreshable } from '@/core/hooks/useRefreshable';
import { useRequestEnd } from '@/core/hooks/useRequestEnd';
import { useTranslator } from '@/core/hooks/useTranslator';
import { withLogic } from '@/core/logic';
import { navigateFrom, type AppNavigation } from '@/core/navigationRef';
import { ROUTES } from '@/core/routes';
import { useAppSelector } from '@/core/state';
import { tracker } from '@/core/tracker';

import { EVENT_ENTITY_TYPES } from '../constants';
import * as selectors from '../selectors';
import type { EventList } from '../types';
import { useEventList } from '../useEventList';

const { ALL_ITEMS, INVITED, RECOMMENDED, MY_ITEMS, PAST } = EVENT_ENTITY_TYPES;

interface Section {
  type: EventList;
  title: string;
  /** Holds the place of the tab's first carousel. */
  showSpinner: boolean;
}

const SECTIONS: Record<'allItems' | 'myItems', Section[]> = {
  [ALL_ITEMS]: [
    { type: INVITED, title: 'invitedCommunities', showSpinner: true },
    { type: RECOMMENDED, title: 'recommended', showSpinner: false },
  ],
  [MY_ITEMS]: [
    { type: MY_ITEMS, title: 'upcoming', showSpinner: true },
    { type: PAST, title: 'past_events', showSpinner: false },
  ],
};

interface Props {
  navigation: AppNavigation;
  /** Opens on the member's own events. */
  myTab?: unknown;
}

export const WithEventsAllBase = withLogic(function useEventsAll({ navigation, myTab }: Props) {
  const i18n = useTranslator();
  const [selectedTab, setSelectedTab] = useState<'allItems' | 'myItems'>(
    myTab ? MY_ITEMS : ALL_ITEMS,
  );
  const isAll = selectedTab === ALL_ITEMS;
  const all = useEventList(ALL_ITEMS, undefined, isAll);
  const sections = SECTIONS[selectedTab];
  const isLoading = useAppSelector((state) =>
    [...SECTIONS[ALL_ITEMS], ...SECTIONS[MY_ITEMS]].some(({ type }) =>
      selectors.isLoadingEventsByType(state, type),
    ),
  );
  const isEmpty = useAppSelector((state) =>
    isAll
      ? !selectors.getAllEventsLength(state)
      : sections.every(({ type }) => !selectors.eventListSelector[type](state).length),
  );

  const hasFailed = useAppSelector((state) =>
    [...sections.map(({ type }) => type), ...(isAll ? [ALL_ITEMS] : [])].some((type) =>
      selectors.isEventsListUnanswered(state, type),
    ),
  );

  // Each tab's first load; later ones show in the last row alone.
  const [isFirstLoading, setFirstLoading] = useState(true);
  const [isRefreshing, setRefreshing] = useState(false);
  const isTabReselected = useRef(false);
  useRequestEnd(isLoading, () => {
    setFirstLoading(false);
    setRefreshing(false);
  });

  const carousels = useRef(new Map<EventList, Refreshable>());
  const placeholder = i18n.t(isAll ? 'no_all_events_placeholder' : 'no_events_placeholder');
  const isNothingShown = isEmpty && !isFirstLoading && !(isAll && all.isLoading);
  const reload = () => {
    carousels.current.forEach((carousel) => carousel.refreshContent());
    if (isAll) all.reload();
  };
  return {
    i18n,
    tabs: [
      { id: ALL_ITEMS, label: i18n.t('all') },
      { id: MY_ITEMS, label: i18n.t('myEvents') },
    ],
    selectedTab,
    selectActiveTab({ id }: { id: 'allItems' | 'myItems' }) {
      if (id !== selectedTab && !isTabReselected.current) {
        isTabReselected.current = true;
        setFirstLoading(true);
      }
      setSelectedTab(id);
      tracker.setCurrentScreen(`EventsAll.${id}`);
    },
    sections: sections.map(({ type, title, showSpinner }) => ({
      type,
      title: i18n.t(title),
      isLoading: { loading: isFirstLoading && isLoading, showSpinner },
      onRef(carousel: Refreshable | null) {
        if (carousel) carousels.current.set(type, carousel);
        else carousels.current.delete(type);
      },
    })),
    events: isAll ? all.events : [],
    loadMore: () => isAll && all.loadMore(),
    isLoading: isLoading || (isAll && all.isLoading),
    placeholder: isNothingShown && !hasFailed ? placeholder : '',
    hasFailed: isNothingShown && hasFailed && !isLoading,
    reload,
    isRefreshing: isRefreshing && !isFirstLoading,
    refresh() {
      setRefreshing(true);
      reload();
    },
    create: () => navigateFrom(navigation, ROUTES.createEvent()),
  };
});
