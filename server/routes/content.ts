import { readFileSync } from 'node:fs';

import type { ContentItem } from '../../src/content/types';
import type { Caller } from '../caller';
import { say, type Language } from '../data/activities';
import {
  CATEGORY_NAMES,
  FORMS,
  SUBJECTS,
  writeArticle,
  type Kind,
  type Subject,
} from '../data/library';
import { knownOnly, notFound, Refusal } from '../http';
import type { Platform } from '../platform';
import { pageOf } from '../shared/paging';
import { pictureOf } from '../shared/pictures';
import { grantPoints } from '../shared/points';
import type { Member, World } from '../world';

import { viewerOf } from './challenges/viewer';
import { tellAwards } from './rewards/awards';

interface Piece {
  id: number;
  linkId: number;
  kind: Kind;
  subject: Subject;
  title: (language: Language) => string;
  points: string;
  /** Days from today, while the programme promotes it. */
  promotion?: [from: number, to: number];
  isDeleted?: boolean;
  /** What a test has changed. */
  changes?: Partial<ContentItem>;
}

/** What a member has done with the library. */
interface Shelf {
  saved: number[];
  read: Set<number>;
  opened: Set<number>;
  /** Read when the recommendations were last computed: these come last. */
  known: Set<number>;
}

const VIDEO = 'videos/breathing.mp4';
const DAY = 86400;
const FIRST_ID = 2001;
const FIRST_LINK_ID = 70001;
const SAVED_BY_DEMO = 45;
const PICKS = 36;
const PROMOTIONS: Record<number, [number, number]> = {
  0: [-3, 10],
  8: [-6, 4],
  21: [-1, 20],
  38: [-10, 2],
  55: [-30, -5],
  66: [-60, -30],
  79: [5, 25],
  90: [2, 9],
};

function createPieces(): Piece[] {
  return FORMS.flatMap(({ kind, title }, form) =>
    SUBJECTS.map((subject, index): Piece => {
      const place = form * SUBJECTS.length + index;
      return {
        id: FIRST_ID + place,
        linkId: FIRST_LINK_ID + place,
        kind,
        subject,
        title: (language) => say(title, language).replace('{x}', subject.name[language]),
        points: ['25', '10', '50', '0'][place % 4]!,
        promotion: PROMOTIONS[place],
        // Posts and mails still link to it.
        isDeleted: place === FORMS.length * SUBJECTS.length - 1,
      };
    }),
  );
}

const piecesOf = (world: World) => world.store('library', createPieces);

function shelfOf(world: World, { userId }: Member): Shelf {
  const shelves = world.store('shelves', () => new Map<number, Shelf>());
  if (!shelves.has(userId)) {
    const isDemo = userId === world.members[0]!.userId;
    const saved = isDemo ? piecesOf(world).slice(0, SAVED_BY_DEMO) : [];
    shelves.set(userId, {
      saved: saved.map(({ id }) => id),
      read: new Set(),
      opened: new Set(),
      known: new Set(),
    });
  }
  return shelves.get(userId)!;
}

function present({ world, member, language }: Caller, piece: Piece): ContentItem {
  const { id, linkId, kind, subject, promotion, points } = piece;
  const { saved, read } = shelfOf(world, member);
  const isArticle = kind === 'article' || kind === 'note';
  const picture = pictureOf(world, subject.scene);
  const address = `https://website.example/${subject.slug}`;
  const now = Math.floor(Date.now() / 1000);
  const tip = subject.facts[language][0]!;
  const body = kind === 'note' ? `<p>${tip}</p>` : writeArticle(subject, language);
  const label = subject.name[language];
  return {
    id,
    link_id: String(linkId),
    title: piece.title(language),
    description: isArticle ? '' : `<p>${subject.facts[language].join(' ')}</p>`,
    url: kind === 'video' ? `${address}.mp4` : address,
    redirect_url: kind === 'video' ? `${address}.mp4` : address,
    external_id: isArticle ? `cms-${id}` : '',
    preview_metadata: isArticle
      ? body
      : { src: picture, ...(kind === 'video' && { hls: `http://${world.domain}/${VIDEO}` }) },
    image_url: isArticle ? picture : '',
    thumbnail_url: picture,
    category: say(CATEGORY_NAMES[subject.category]!, language),
    category_slug: subject.category,
    tags: label,
    tagsArr: kind === 'page' ? [label, say(CATEGORY_NAMES[subject.category]!, language)] : [label],
    reading_time: kind === 'video' ? 300 : kind === 'note' ? '0' : 4,
    promoted: promotion ? 1 : 0,
    ...(promotion && {
      promote_start: now + promotion[0] * DAY,
      promote_end: now + promotion[1] * DAY,
    }),
    bookmarked: saved.includes(id) ? '1' : '0',
    already_read: read.has(id) ? '1' : '0',
    activity_quantity: points,
    ...piece.changes,
  };
}

/** What the member's topics and habits suggest: another order for everybody. */
function picksOf({ world, member, userId }: Caller): Piece[] {
  const { known } = shelfOf(world, member);
  return piecesOf(world)
    .filter(({ kind }) => kind !== 'external')
    .map((piece) => ({
      piece,
      rank: ((piece.id * 37 + userId * 11) % 101) + (known.has(piece.id) ? 101 : 0),
    }))
    .sort((a, b) => a.rank - b.rank)
    .map(({ piece }) => piece);
}

/** One term of the filters, as a choice among the pieces. */
function choose(caller: Caller, term: string): (piece: Piece) => boolean {
  const { world, member } = caller;
  const [, group, id = term] = /^(category|tag|type)_(.+)$/.exec(term) ?? [];
  if (group === 'category' || group === 'tag') {
    if (id === 'more') return ({ kind }) => kind === 'external';
    if (id in CATEGORY_NAMES || SUBJECTS.some(({ slug }) => slug === id)) {
      return ({ subject }) => subject.slug === id || subject.category === id;
    }
  }
  switch (id) {
    case 'all':
      return () => true;
    case 'video':
    case 'video_url':
      return ({ kind }) => kind === 'video';
    case 'promoted':
      return ({ promotion }) => Boolean(promotion);
    case 'more':
      return ({ kind }) => kind === 'external';
    case 'recommended': {
      const picks = new Set(picksOf(caller).slice(0, PICKS));
      return (piece) => picks.has(piece);
    }
    case 'bookmarked': {
      const { saved } = shelfOf(world, member);
      return (piece) => saved.includes(piece.id);
    }
    default:
      throw new Refusal(400, 'invalid_parameter', '', `filters: ${term}`);
  }
}

const plain = (text: string) =>
  text
    .normalize('NFD')
    .replace(/[\u0300-\u036f]/g, '')
    .toLowerCase();

/** The title with the hits of a search marked. Accents count neither in the search nor in the place. */
function highlight(title: string, search: string): string {
  const at = plain(title).indexOf(plain(search));
  if (at < 0) return title;
  const end = at + search.length;
  return `${title.slice(0, at)}<em>${title.slice(at, end)}</em>${title.slice(end)}`;
}

function list(caller: Caller, query: Record<string, string>, isRanked: boolean) {
  knownOnly(query, 'offset', 'maxCount', 'filters', 'search', 'clientExternalOnly');
  const { world, member, language } = caller;
  const { filters = '', search = '', clientExternalOnly } = query;
  const terms = filters.split(',').filter(Boolean);
  const tests = [...terms, ...(clientExternalOnly ? ['more'] : [])].map((term) =>
    choose(caller, term),
  );
  const pieces = piecesOf(world);
  const external = pieces.filter(({ kind }) => kind === 'external');
  const others = isRanked ? picksOf(caller) : pieces.filter((piece) => !external.includes(piece));
  // The company's own items stand apart, but whoever has saved one finds it among the others.
  const source = terms.includes('bookmarked')
    ? shelfOf(world, member).saved.flatMap((id) => pieces.find((piece) => piece.id === id) ?? [])
    : clientExternalOnly || terms.includes('category_more')
      ? external
      : others;
  const found = source
    .filter((piece) => !piece.isDeleted)
    .filter((piece) => tests.every((test) => test(piece)))
    .filter(({ title, subject }) =>
      [title(language), subject.name[language]].some((text) => plain(text).includes(plain(search))),
    );
  const { rows, total } = pageOf(found, query, 10);
  return {
    response: rows.map((piece) => {
      const item = present(caller, piece);
      return search ? { ...item, highlight: { title: [highlight(item.title, search)] } } : item;
    }),
    count: total,
    categories: Object.entries(CATEGORY_NAMES).map(([id, name]) => ({
      id,
      name: say(name, language),
    })),
  };
}

/** The content library. */
export function registerContent({ control, page, route }: Platform): void {
  const video = readFileSync('server/data/breathing.mp4');
  page('GET', VIDEO, ({ headers }, reply) => {
    void reply.type('video/mp4').header('Accept-Ranges', 'bytes');
    // Phones play only what they can get in pieces.
    const [, from, to] = /^bytes=(\d+)-(\d*)$/.exec(headers.range ?? '') ?? [];
    if (from === undefined || Number(from) >= video.length) return reply.send(video);
    const piece = video.subarray(Number(from), to ? Number(to) + 1 : undefined);
    const last = Number(from) + piece.length - 1;
    return reply
      .status(206)
      .header('Content-Range', `bytes ${from}-${last}/${video.length}`)
      .send(piece);
  });
  const linked = (world: World, linkId: string) => {
    const piece = piecesOf(world).find((one) => String(one.linkId) === linkId);
    if (!piece) throw notFound('content link');
    return piece;
  };
  const pieceOf = (world: World, id: string) => {
    const piece = piecesOf(world).find((one) => String(one.id) === id);
    if (!piece) throw notFound('content');
    return piece;
  };

  route('GET', 'v2/content_links/content', (caller, { query }) => list(caller, query, false));
  route('GET', 'recommended_contents', (caller, { query }) => list(caller, query, true));
  route('POST', 'recommended_contents', ({ world, member }) => {
    const shelf = shelfOf(world, member);
    shelf.known = new Set(shelf.read);
    return {};
  });
  route('GET', 'v2/content_links/content/:linkId', (caller, { params }) => {
    const piece = linked(caller.world, params.linkId!);
    return piece.isDeleted ? [] : [present(caller, piece)];
  });
  route('GET', 'content_links/content_tags', ({ language }) =>
    SUBJECTS.map(({ slug, name }, index) => ({ id: index + 1, slug, label: name[language] })),
  );

  route('PUT', 'content_links_bookmarked/:linkId', ({ world, member }, { params }) => {
    const { id } = linked(world, params.linkId!);
    const shelf = shelfOf(world, member);
    if (!shelf.saved.includes(id)) shelf.saved.push(id);
    return {};
  });
  route('DELETE', 'content_links_bookmarked/:linkId', ({ world, member }, { params }) => {
    const { id } = linked(world, params.linkId!);
    const shelf = shelfOf(world, member);
    shelf.saved = shelf.saved.filter((one) => one !== id);
    return {};
  });

  route('POST', 'content_links/track_open/:id', ({ world, member }, { params }) => {
    shelfOf(world, member).opened.add(pieceOf(world, params.id!).id);
    return {};
  });
  route('POST', 'content_links/track/:id', (caller, { params }) => {
    const { world, member } = caller;
    const { id, points } = pieceOf(world, params.id!);
    const { read } = shelfOf(world, member);
    // Pays once, however often it is read.
    if (!read.has(id) && Number(points)) {
      const pay = () => grantPoints(world, member, Number(points), `content_${id}`);
      tellAwards(viewerOf(caller), pay);
    }
    read.add(id);
    return {};
  });

  control('GET', 'library', ({ world, member }) => {
    const { saved, read, opened } = shelfOf(world, member);
    return { saved, read: [...read], opened: [...opened] };
  });
  control('POST', 'library/:linkId', ({ world }, { params, body }) => {
    const piece = linked(world, params.linkId!);
    piece.changes = { ...piece.changes, ...body };
    return {};
  });
}
