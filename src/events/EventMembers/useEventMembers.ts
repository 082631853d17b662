import { useEffect } from 'react';

import { usePages } from '@/core/hooks/usePages';
import { useTranslator } from '@/core/hooks/useTranslator';
import { withLogic } from '@/core/logic';
import type { AppNavigation } from '@/core/navigationRef';
import { useAppDispatch, useAppSelector } from '@/core/state';
import { isPrivate } from '@/core/utils/entitiesHelper';

import * as actions from '../actions';
import * as selectors from '../selectors';
import type { EventAttendee, Id, PrivateSummary } from '../types';

/** What the platform says where there is none. */
const NOWHERE = 'global';

export const WithEventMembersBase = withLogic(function useEventMembers({
  eventId,
  navigation,
}: {
  eventId: Id;
  navigation: AppNavigation;
}) {
  const i18n = useTranslator();
  const dispatch = useAppDispatch();
  const title = i18n.t('attendeesTitle');
  useEffect(
    () => navigation.setOptions({ title, headerStyle: { shadowColor: 'transparent' } }),
    [navigation, title],
  );
  const members = useAppSelector((state) =>
    selectors.getEventMembersAndPrivateSummary(state, eventId),
  );
  const { isLoading, isLoadingMore, hasFailed, loadMore, retry } = usePages(
    (start) => dispatch(actions.getEventMembers(eventId, start ? { start } : undefined)),
    { shown: members.length, question: eventId },
  );
  return {
    members,
    isLoading: isLoading || isLoadingMore,
    loadMore,
    onRetry: hasFailed ? retry : undefined,
    describe(member: EventAttendee | PrivateSummary): string {
      if (isPrivate(member as PrivateSummary)) return (member as PrivateSummary).description;
      const { location, department } = member;
      const place = location && location !== NOWHERE ? location : i18n.t('no_location');
      return department && department !== NOWHERE ? `${department} | ${place}` : place;
    },
  };
});
