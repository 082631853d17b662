import { isPrivate } from '@/core/utils/entitiesHelper';
import { getUserName } from '@/core/utils/userName';
import { AttendeeItem, AttendeesList } from '@/ui';

import type { CommunityMember, PrivateSummary } from '../types';

import { WithCommunityMembersBase } from './useCommunityMembers';

const renderAttendee = (
  member: CommunityMember | PrivateSummary,
  openProfile: (id: number | string) => void,
) => (
  <AttendeeItem
    id={member.userId ?? ''}
    title={getUserName(member)}
    description={'description' in member ? member.description : undefined}
    imageUrl={member.imageURL}
    isPrivate={isPrivate(member as PrivateSummary)}
    onPress={openProfile}
  />
);

/** Everybody in a community; those who hide are counted at the end. */
export const CommunityMembers = WithCommunityMembersBase(function CommunityMembers(props) {
  return (
    <AttendeesList
      members={props.members}
      isLoading={props.isLoading}
      loadMore={props.loadMore}
      onRetry={props.onRetry}
      renderAttendee={renderAttendee}
      navigation={props.navigation}
    />
  );
});
