import { useLayoutEffect } from 'react';

import type { Id, TeamEntry } from '@/challenges/model';
import { AttendeeItem, AttendeesList } from '@/ui';

import { WithChallengeMembersBase } from './useChallengeMembers';

/** Everybody who takes part in a challenge: people, or the groups that compete. */
export const ChallengeMembers = WithChallengeMembersBase(function ChallengeMembers(props) {
  const { navigation, title, openTeam } = props;
  useLayoutEffect(() => navigation.setOptions({ title }), [navigation, title]);
  const renderAttendee = (entry: TeamEntry, openProfile: (id: Id) => void) => {
    const invitedBy = props.getInvitedByDetails(entry);
    return (
      <AttendeeItem
        id={props.getItemId(entry)}
        title={props.getTitle(entry)}
        description={props.getDescription(entry)}
        imageUrl={props.getImageUrl(entry)}
        isPrivate={props.isPrivate(entry)}
        shouldShowInvitedBy={Boolean(invitedBy)}
        invitedBy={invitedBy}
        onPress={openTeam ?? openProfile}
        hasChevron
      />
    );
  };
  return (
    <AttendeesList
      navigation={navigation}
      members={props.formattedMembers}
      loadMore={props.loadMore}
      isLoading={props.isLoading}
      onRetry={props.onRetry}
      renderAttendee={renderAttendee}
    />
  );
});
