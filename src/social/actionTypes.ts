import { createActionTypes } from '@/core/requests';

const typesOf = (verb: string) => createActionTypes(`COMMENTSLIKES/${verb}`);

export const ADD_LIKE = typesOf('ADD_LIKE');
export const DELETE_LIKE = typesOf('DELETE_LIKE');
export const POST_COMMENT = typesOf('POST_COMMENT');
export const EDIT_COMMENT = typesOf('EDIT_COMMENT');
export const MODERATE_COMMENT = typesOf('MODERATE_COMMENT');
export const DELETE_COMMENT = typesOf('DELETE_COMMENT');
/** The comments that came with one post, or with a page of posts; the feed sends them. */
export const GET_COMMENTS = typesOf('GET_COMMENTS');
export const GET_COMMENTS_FOR_TYPE = typesOf('GET_COMMENTS_FOR_TYPE');
export const GET_MORE_COMMENTS = typesOf('GET_MORE_COMMENTS');
/** Sent by the feed for a post that is gone. */
export const DELETE_COMMENTS = typesOf('DELETE_COMMENTS');
export const GET_LIKES = typesOf('GET_LIKES');
export const GET_REACTION_EMOJIS = typesOf('GET_REACTION_EMOJIS');
export const ADD_REACTION_EMOJI = typesOf('ADD_REACTION_EMOJI');
export const REMOVE_REACTION_EMOJI = typesOf('REMOVE_REACTION_EMOJI');
export const GET_REACTIONS = typesOf('GET_REACTIONS');
