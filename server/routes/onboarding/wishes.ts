import type { Caller, Question } from '../../caller';
import { say } from '../../data/activities';
import { SUBJECTS } from '../../data/library';
import { INTERESTS, OBJECTIVES, type Wish } from '../../data/wishes';
import { Refusal } from '../../http';
import type { Platform } from '../../platform';
import { communitiesOf } from '../../shared/gatherings';

const TOPICS: Wish[] = SUBJECTS.map(({ name }, index) => ({ id: index + 1, name }));
/** A member chooses among so many communities; the others are found by a search. */
const MOST_COMMUNITIES = 12;

interface Option extends Wish {
  selected: boolean;
}

/** A list among whose entries a member chooses. */
interface Choice {
  read(caller: Caller): Option[];
  write(caller: Caller, chosen: Set<number>): void;
}

const openCommunities = ({ world, program }: Caller) =>
  [...communitiesOf(world).values()]
    .filter((community) => community.program === program && community.type === 'public')
    .slice(0, MOST_COMMUNITIES);

export function registerWishes({ route, world }: Platform): void {
  const wishes = world.store('wishes', () => new Map<string, Set<number>>());
  const listed = (name: string, options: Wish[]): Choice => ({
    read: ({ userId }) => {
      const chosen = wishes.get(`${name} ${userId}`);
      return options.map((wish) => ({ ...wish, selected: Boolean(chosen?.has(wish.id)) }));
    },
    write: ({ userId }, chosen) => void wishes.set(`${name} ${userId}`, chosen),
  });
  const interests = listed('interests', INTERESTS);
  /** Who is interested in a community joins it. */
  const communities: Choice = {
    read: (caller) =>
      openCommunities(caller).map(({ id, name, members }) => ({
        id,
        name,
        selected: members.has(caller.userId),
      })),
    write: (caller, chosen) => {
      for (const { id, ownerId, members } of openCommunities(caller)) {
        if (chosen.has(id)) members.add(caller.userId);
        else if (ownerId !== caller.userId) members.delete(caller.userId);
      }
    },
  };

  const choices: [string, (caller: Caller) => Choice][] = [
    ['interest_groups', (caller) => (openCommunities(caller).length ? communities : interests)],
    ['health_topics', () => listed('topics', TOPICS)],
    ['health_objectives', () => listed('objectives', OBJECTIVES)],
  ];
  for (const [name, choiceFor] of choices) {
    const checkOwn = ({ userId }: Caller, { params }: Question) => {
      if (params.userId !== String(userId)) throw new Refusal(403, 'forbidden', '', 'user');
    };
    const present = (caller: Caller) => ({
      answers: choiceFor(caller)
        .read(caller)
        .map(({ id, name: label, selected }) => ({
          id,
          label: say(label, caller.language),
          selected,
        })),
      section: { name },
    });
    route('GET', `users/:userId/${name}`, (caller, question) => {
      checkOwn(caller, question);
      return present(caller);
    });
    route('PUT', `users/:userId/${name}`, (caller, question) => {
      checkOwn(caller, question);
      const options = question.body as unknown as Option[];
      const ids = choiceFor(caller)
        .read(caller)
        .map(({ id }) => id);
      // The whole list comes, whether chosen or not.
      if (
        !Array.isArray(options) ||
        options.length !== ids.length ||
        !options.every(({ id, selected }) => ids.includes(id) && typeof selected === 'boolean')
      ) {
        throw new Refusal(400, 'invalid_parameter', '', `${name}: not the whole list`);
      }
      const chosen = options.filter(({ selected }) => selected).map(({ id }) => id);
      choiceFor(caller).write(caller, new Set(chosen));
      return present(caller);
    });
  }
}
