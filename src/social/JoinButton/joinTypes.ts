/*
 * Decides whether a post offers a way to join something, and which selectors and text the button
 * then uses. getJoinType first checks the post's own slug against KINDS and then looks up its
 * relation in JOIN_TYPE_CONFIG, so that the button can treat events, challenges and communities
 * alike.
 */
import { selectors as challenges } from '@/challenges/model';
import { selectors as communities } from '@/communities';
import { ENTITIES } from '@/core/constants';
import type { AppState } from '@/core/state';
import type { Id } from '@/core/types';
import { selectors as events } from '@/events';
import { constants, type StreamItem } from '@/feed';

interface Related {
  isMember?: unknown;
  eventDateTime?: string;
}

interface JoinType {
  /** The key of the button's text. */
  join: string;
  getItem: (state: AppState, id: Id) => Related | undefined;
  isJoining: (state: AppState, id: Id) => boolean;
}

/** What a post can invite to, by what the post calls it. */
const JOIN_TYPE_CONFIG: Record<string, JoinType | undefined> = {
  [ENTITIES.event]: {
    join: 'joinEvent',
    getItem: events.getEvent,
    isJoining: events.isJoiningEvent,
  },
  [ENTITIES.challenge]: {
    join: 'joinChallenge',
    // The challenge selectors are called with a number, so an id such as '12' is passed as 12.
    getItem: (state, id) => challenges.getChallenge(state, Number(id)) as Related | undefined,
    isJoining: (state, id) => Boolean(challenges.isJoiningChallenge(state, Number(id))),
  },
  [ENTITIES.group]: {
    join: 'joinCommunity',
    getItem: communities.getSingleCommunity,
    isJoining: communities.communityJoining,
  },
};

const SLUGS = constants.STREAM_ITEM_TYPE_SLUGS;
const KINDS: (string | undefined)[] = [
  SLUGS.new_event_group_challenge,
  SLUGS.add_company_event,
  SLUGS.join_event_group_challenge,
  SLUGS.add_group,
  SLUGS.add_event,
  SLUGS.add_challenge,
  SLUGS.group_join_challenge,
  SLUGS.add_notification,
];

/**
 * A listed slug isn't enough: a relation without an entry in the table gives undefined too, and
 * the button then stays hidden.
 */
export const getJoinType = ({ streamItemTypeSlug, relationTypeSlug }: StreamItem) =>
  KINDS.includes(streamItemTypeSlug) ? JOIN_TYPE_CONFIG[relationTypeSlug ?? ''] : undefined;
