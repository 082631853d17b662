import type { Filter, Id } from '@/core/types';
import type { Comment } from '@/social';

import type { STREAM_ENTITY_TYPES } from './constants';

type Flag = 0 | 1;

export type FeedKind = keyof typeof STREAM_ENTITY_TYPES;

/** The community, challenge or event that a post is about, as the server describes it. */
export interface RelatedItem {
  groupId?: Id;
  groupName?: string;
  groupImageURL?: string;
  numMembers?: number;
  eventId?: Id;
  eventName?: string;
  eventImageURL?: string;
  eventDateTime?: string;
  numEventAttendees?: number;
  challengeId?: Id;
  challengeName?: string;
  challengeImageURL?: string;
  numChallengeParticipants?: number;
  challengeEntityType?: string;
  challengeSubentityType?: string;
  name?: string;
}

export interface StreamMedia {
  /** "image", or "iframe" for a video. */
  type?: string;
  src?: string;
  link?: string;
  title?: string;
  description?: string;
  embedded_media?: string;
}

export interface StreamItemDisplay {
  /** `text` is HTML, `textRaw` the text as typed. */
  userText?: { values?: { text?: string | null; textRaw?: string | null } };
  generatedText?: { template?: string; values?: GeneratedValues };
  streamItemMedia?: StreamMedia | null;
}

export interface GeneratedValues {
  user?: { id?: Id; name?: string };
  /** Names joined by commas. */
  list_of_user_names?: string;
  group_name?: string;
  points?: Id;
  [placeholder: string]: unknown;
}

/** One kind of reaction to a post. */
export interface ReactionSummary {
  slug: string;
  count: number;
  userReacted: Flag;
  /** By which the viewer's own reaction is removed. */
  userReactionId?: Id;
}

export interface UserReaction {
  userId: Id | null;
  firstname?: string;
  lastname?: string;
}

export interface StreamItem {
  streamItemId: Id;
  streamItemTypeSlug?: string;
  /** "group", "challenge" or "event", where the post is about one. */
  relationTypeSlug?: string | null;
  relatedToId?: Id | null;
  /** Without any field when it has been deleted. */
  relatedItemDetails?: RelatedItem | unknown[] | null;
  /** Where the post itself carries these, they win over those of its entity. */
  isMember?: Flag;
  numMembers?: number;
  numEventAttendees?: number;
  numChallengeParticipants?: number;
  owner?: { userId?: Id; firstName?: string; lastName?: string } | null;
  avatarURL?: string | null;
  /** Unix seconds. */
  timestampCreated?: number;
  /** 1 when its author alone sees it. */
  private?: Flag;
  /** The administrator's post that this one stands for. */
  adminStreamItemId?: Id | null;
  streamItemDisplay?: StreamItemDisplay;
  likeCount?: number;
  highfives?: {
    userID?: Id | null;
    likeId: Id;
    firstname?: string;
    lastname?: string;
    preferredname?: string;
  }[];
  viewer?: { isLikedByViewer?: Flag; likeId?: Id; isMember?: Flag };
  commentCount?: number;
  /** Whole in the answer for one post, their ids once the post came in a page. */
  comments?: (Comment | Id)[];
  reactions?: ReactionSummary[];
  reactionsCount?: number;
  /** How many people have reacted. */
  reactionsUsersCount?: number;
  userReactionList?: UserReaction[];
}

/** What a new or an edited post sends. */
export interface StreamPostRequest {
  /** The edited post. */
  streamItemId?: Id;
  text: string;
  streamItemTypeSlug?: string;
  /** Base64 without a prefix; "" removes the post's photo. */
  picture?: string;
  postToEntityType?: FeedKind;
  postToEntityId?: Id;
  shareWithFilterId?: Id;
}

/** What the member has done on one day. */
export interface DailyMetrics {
  activities?: { count: number; detail: unknown[] };
  metrics?: { unit: string; value: number }[];
  points?: { day?: number };
}

/** Whose posts a feed shows, as an option of a choice field. */
export interface AudienceOption extends Filter {
  id: string;
  label: string;
  headTitle?: string;
}

export interface OrderOption {
  id: number;
  label: string;
}

type Lists = Record<string, Id[]>;

/** Posts by id, and the ids of each feed by its kind and owner. */
export interface StreamsState extends Record<Exclude<FeedKind, 'event'>, Lists> {
  items: Record<string, StreamItem>;
  event?: Lists;
  /** When the last page came, in milliseconds. */
  refreshTime: number;
  /** Of today. */
  dailyMetrics: DailyMetrics;
  filter?: AudienceOption | null;
  disableStreamsWeights?: OrderOption | 0 | null;
}

declare module '@/core/state' {
  interface AppState {
    streams: StreamsState;
  }
  interface Features {
    feed: typeof import('./index');
  }
}
