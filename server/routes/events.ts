import { say } from '../data/activities';
import { notFound } from '../http';
import type { Platform } from '../platform';
import { eventsOf } from '../shared/gatherings';
import { pictureOf } from '../shared/pictures';

/** Events, and who goes to them. */
export function registerEvents({ route }: Platform): void {
  route('POST', 'memberships/events/:id', ({ world, userId, language }, { params }) => {
    const event = eventsOf(world).get(Number(params.id));
    if (!event) throw notFound('event');
    const { id, name, members, picture, startsAt } = event;
    members.add(userId);
    return {
      eventId: id,
      eventName: say(name, language),
      eventImageURL: pictureOf(world, picture),
      eventDateTime: new Date(startsAt).toISOString(),
      numEventAttendees: members.size,
      isMember: 1,
    };
  });
}
