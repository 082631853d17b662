/*
 * Lets the caller join an event or a community and answers with its new state. Both routes go
 * through join, which changes the shared member set that the feed's checks on reading and writing
 * also use.
 */
import { say } from '../data/activities';
import { notFound } from '../http';
import type { Platform } from '../platform';
import { communitiesOf, eventsOf, type Gathering } from '../shared/gatherings';
import { pictureOf } from '../shared/pictures';

/** Joining communities and events. */
export function registerGatherings({ route }: Platform): void {
  // An unknown id, or one that isn't a number, ends as not found. Members are a set, so joining
  // twice changes nothing.
  const join = (gatherings: Map<number, Gathering>, id: unknown, userId: number) => {
    const gathering = gatherings.get(Number(id));
    if (!gathering) throw notFound('gathering');
    gathering.members.add(userId);
    return gathering;
  };
  route('POST', 'memberships/events/:id', ({ world, userId, language }, { params }) => {
    const { id, name, members, picture } = join(eventsOf(world), params.id, userId);
    // The count is taken after joining and includes the caller, unlike the one in a post's
    // details.
    return {
      eventId: id,
      eventName: say(name, language),
      eventImageURL: pictureOf(world, picture),
      eventDateTime: new Date(eventsOf(world).get(id)!.startsAt).toISOString(),
      numEventAttendees: members.size,
      isMember: 1,
    };
  });
  route('POST', 'memberships/groups/:id', ({ world, userId, language }, { params }) => {
    const { id, name, members, picture } = join(communitiesOf(world), params.id, userId);
    const imageURL = pictureOf(world, picture);
    return { id, name: say(name, language), imageURL, numMembers: members.size, groupMembers: [] };
  });
}
