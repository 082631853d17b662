import { say, type Words } from '../../data/activities';
import { BADGES, badgesFor, LEVELS } from '../../data/badges';
import { dayOf, dayText, mondayOf, startOfDay } from '../../days';
import { pictureOf } from '../../shared/pictures';
import type { Member, World } from '../../world';
import { periodsOf } from '../challenges/progress';
import { isEnded, sum } from '../challenges/records';
import type { Viewer } from '../challenges/viewer';

import { standingOf } from './badges';
import { ordersOf } from './orders';

type Kind = 'reward' | 'redemption' | 'adjustment' | 'challenge' | 'goal';

/** A change of the balance. */
interface Entry {
  id: number;
  type: Kind;
  linkId: number;
  description: Words;
  points: number;
  /** Milliseconds. */
  at: number;
  picture?: string;
}

interface Credit {
  id: number;
  userId: number;
  type: Kind;
  description: Words;
  points: number;
  at: number;
}

const DAY = 86400000;
const words = (en: string, fr: string): Words => ({ en, fr });

const creditsOf = (world: World) => world.store('credits', (): Credit[] => []);

/** Credits that follow from nothing else that the platform knows. */
export function addCredits(
  world: World,
  { userId }: Member,
  points: number,
  description: Words,
  type: Kind = 'adjustment',
): void {
  const id = world.nextId();
  creditsOf(world).push({ id, userId, type, description, points, at: Date.now() });
}

/** The demo data's people have had an account before. */
function earlierCredits({ world, userId }: Viewer): Credit[] {
  if (userId > world.lastDemoId) return [];
  const entry = (
    index: number,
    daysAgo: number,
    points: number,
    more: Pick<Credit, 'type' | 'description'>,
  ) => {
    return { id: 90000000 + index, userId, points, at: Date.now() - daysAgo * DAY, ...more };
  };
  return [
    entry(1, 110, 30, {
      type: 'adjustment',
      description: words('Welcome gift', 'Cadeau de bienvenue'),
    }),
    entry(2, 41, 20, {
      type: 'challenge',
      description: words('Stairs &amp; ladders', 'Escaliers &amp; échelles'),
    }),
    entry(3, 27, 10, {
      type: 'goal',
      description: words('Lights out by ten', 'Au lit à dix heures'),
    }),
  ];
}

const awardsOf = (viewer: Viewer): Entry[] =>
  badgesFor(viewer.program)
    .filter(({ reward }) => reward)
    .flatMap((badge) =>
      standingOf(viewer, badge).awards.map(({ day }) => ({
        id: badge.id * 1000000 + day,
        type: 'reward' as const,
        linkId: badge.id,
        description: badge.name,
        points: badge.reward,
        at: startOfDay(day, viewer.zone) + 1000,
        picture: `badge-${badge.symbol}`,
      })),
    );

/** Bonus challenges and goals that the member has completed. */
function bonusesOf({ book, userId, today, zone }: Viewer): Entry[] {
  return [...book.challenges.values()].flatMap((challenge) => {
    const { bonusCurrency, goal, people } = challenge;
    if (!bonusCurrency || !goal || !people.has(userId) || !isEnded(challenge, today)) return [];
    const { start, end } = periodsOf(challenge).at(-1)!;
    if (book.pointsFor(challenge, userId, today, start, end) < goal) return [];
    return [
      {
        id: 80000000 + challenge.id,
        type: challenge.isSolo ? ('goal' as const) : ('challenge' as const),
        linkId: challenge.id,
        description: challenge.name,
        points: bonusCurrency,
        at: startOfDay(challenge.end + 1, zone),
      },
    ];
  });
}

/** All that has come in and gone out, the newest first. */
export function entriesOf(viewer: Viewer): Entry[] {
  const { world, userId } = viewer;
  const own = creditsOf(world).filter((credit) => credit.userId === userId);
  const orders = ordersOf(world, userId).map((order): Entry => ({
    id: order.id,
    type: 'redemption',
    linkId: order.id,
    description: order.product.name,
    points: -order.product.price,
    at: order.at,
    picture: `product-${order.product.symbol}`,
  }));
  return [
    ...awardsOf(viewer),
    ...bonusesOf(viewer),
    ...[...own, ...earlierCredits(viewer)].map((credit) => ({ ...credit, linkId: 0 })),
    ...orders,
  ].sort((one, other) => other.at - one.at || other.id - one.id);
}

export const balanceOf = (viewer: Viewer): number =>
  sum(entriesOf(viewer).map(({ points }) => points));

export const presentEntry = ({ language, world }: Viewer, entry: Entry) => ({
  id: entry.id,
  type: entry.type,
  linkId: entry.linkId,
  description: say(entry.description, language),
  points: entry.points,
  timestampIssued: Math.floor(entry.at / 1000),
  status: language === 'fr' ? 'Terminé' : 'Completed',
  ...(entry.picture && { imageUrl: pictureOf(world, entry.picture) }),
});

/** What the levels pay in a year: what is still to come, and what the member has missed. */
export function yearOf(viewer: Viewer) {
  const { today, member } = viewer;
  const year = dayText(today).slice(0, 4);
  const first = dayOf(`${year}-01-01`);
  const weekly = sum(LEVELS.map(({ reward = 0 }) => reward));
  const monday = mondayOf(today);
  const weeksLeft = Math.ceil((dayOf(`${year}-12-31`) - monday + 1) / 7);
  // Nobody misses anything before they join, or before the platform's records begin.
  const joined = Math.floor(member.dateRegistered / 86400);
  const levels = BADGES.filter(({ frequency }) => frequency === 'week').map((badge) => {
    const { awards } = standingOf(viewer, badge);
    const isNow = awards.some(({ start }) => start === monday);
    return { badge, awards: awards.filter(({ start }) => start >= first), isNow };
  });
  const from = Math.max(first, joined, monday - 16 * 7);
  const weeksPast = Math.max(0, Math.floor((monday - from) / 7));
  const missed = sum(
    levels.map(({ badge, awards, isNow }) => {
      const past = awards.filter(({ start }) => start >= from).length - Number(isNow);
      return Math.max(0, weeksPast - past) * badge.reward;
    }),
  );
  const won = sum(levels.map(({ badge, awards }) => awards.length * badge.reward));
  const wonNow = sum(levels.map(({ badge, isNow }) => Number(isNow) * badge.reward));
  const remaining = weeksLeft * weekly - wonNow;
  return { earnPotential: won + remaining + missed, numRemaining: remaining, numMissed: missed };
}
