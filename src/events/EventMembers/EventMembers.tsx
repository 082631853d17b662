import { useCallback } from 'react';

import { useLatest } from '@/core/hooks/useLatest';
import { isPrivate } from '@/core/utils/entitiesHelper';
import { getUserName } from '@/core/utils/userName';
import { AttendeeItem, AttendeesList } from '@/ui';

import type { EventAttendee, Id, PrivateSummary } from '../types';

import { WithEventMembersBase } from './useEventMembers';

/** Everybody who attends an event; those who hide are counted at the end. */
export const EventMembers = WithEventMembersBase(function EventMembers(props) {
  const { members, isLoading, loadMore, onRetry, navigation } = props;
  const describe = useLatest(props.describe);
  const renderAttendee = useCallback(
    (member: EventAttendee | PrivateSummary, openProfile: (id: Id) => void) => (
      <AttendeeItem
        id={member.id}
        title={getUserName(member)}
        description={describe.current(member)}
        imageUrl={member.imageUrl}
        isPrivate={isPrivate(member as PrivateSummary)}
        onPress={openProfile}
      />
    ),
    [describe],
  );
  return (
    <AttendeesList {...{ members, isLoading, loadMore, onRetry, renderAttendee, navigation }} />
  );
});
