import { addPage, keepEqual, mergeRecords } from '@/core/keepEqual';
import { change, type Handlers } from '@/core/reducerTable';

import * as types from '../actionTypes';
import { CHALLENGE_ENTITY_TYPES, DISPLAY_TYPES } from '../constants';
import { toWhole } from '../numbers';
import { addIfNotPersonalFirst, addOneToCount } from '../rules';
import type {
  Challenge,
  ChallengeList,
  ChallengeListType,
  ChallengesState,
  Id,
  NumberOrText,
} from '../types';

import { EMPTY_LIST } from './initialState';
import { dropInvitations } from './invitations';

type State = ChallengesState;

interface ListPayload {
  items: Record<string, Challenge>;
  ids: number[];
  count?: NumberOrText | null;
  type: ChallengeListType;
  isReplace?: boolean;
}

const unique = <T>(values: T[]): T[] => [...new Set(values)];

function loadList(
  state: State,
  { items, ids, count, type, isReplace }: ListPayload,
): ChallengesState {
  const old = state[type] ?? EMPTY_LIST;
  // The carousel is filled by several queries, so no single one may shorten it.
  const isReplaced =
    type === DISPLAY_TYPES.INVITATIONS ||
    (isReplace && type !== DISPLAY_TYPES.UNCOMPLETED_CAROUSEL);
  const list: ChallengeList = {
    ids: addPage(old.ids, ids, isReplaced),
    count: toWhole(count ?? old.count),
  };
  return change(state, {
    items: mergeRecords(state.items, items),
    [type]: keepEqual(old, list),
  });
}

const storeRecord = (state: State, id: Id, record: Challenge): State =>
  change(state, { items: mergeRecords(state.items, { [id]: record }) });

/** Fields that the new record lacks keep their values. */
function mergeRecord(state: State, fields: Partial<Challenge> & { challengeId: Id }): State {
  const old = state.items[fields.challengeId];
  return storeRecord(state, fields.challengeId, { ...old, ...fields } as Challenge);
}

/** Changes a record that is there; a route's text id finds it too. */
function changeRecord(state: State, id: Id, fields: Partial<Challenge>): State {
  const old = state.items[id];
  return old ? storeRecord(state, id, { ...old, ...fields }) : state;
}

/** The list with one id more, or with its ids in another order; the count grows with a new one alone. */
const withIds = (list: ChallengeList, ids: number[]): ChallengeList =>
  ids.length > list.ids.length
    ? { ids, count: addOneToCount(list.count) }
    : keepEqual(list, { ...list, ids });

const addTo = (list: ChallengeList, id: number) => withIds(list, unique([...list.ids, id]));

function removeFrom(list: ChallengeList, id: Id): ChallengeList {
  const ids = list.ids.filter((one) => String(one) !== String(id));
  if (ids.length === list.ids.length) return list;
  return list.count ? { ids, count: list.count - 1 } : { ...list, ids };
}

/** The lists of what the member takes part in. */
const addToOwnLists = (state: State, id: number): State =>
  change(state, {
    attending: addTo(state.attending, id),
    uncompletedCarousel: addTo(state.uncompletedCarousel, id),
  });

function addCreated(state: State, challenge: Challenge): State {
  const { challengeId, challengeEntityType, isMember } = challenge;
  const isTakingPart = challengeEntityType !== CHALLENGE_ENTITY_TYPES.group || isMember;
  const next = isTakingPart ? addToOwnLists(state, challengeId) : state;
  return {
    ...next,
    recent: withIds(next.recent, addIfNotPersonalFirst(challenge, next.recent.ids)),
    items: { ...next.items, [challengeId]: challenge },
    lastCreatedId: challengeId,
  };
}

/** The reload of the record says more, but may have failed. */
function addJoined(state: State, { challengeId }: OneId): State {
  // Lists hold the record's own id, never the text of a route.
  const id = state.items[challengeId]?.challengeId ?? Number(challengeId);
  return changeRecord(addToOwnLists(dropInvitations(state, id), id), id, { isMember: 1 });
}

function remove(state: State, challengeId: Id): State {
  const { [challengeId]: _deleted, ...items } = state.items;
  const next = { ...state, items };
  for (const type of Object.values(DISPLAY_TYPES)) {
    if (type !== DISPLAY_TYPES.ON_AND_UPCOMING) next[type] = removeFrom(state[type], challengeId);
  }
  return next;
}

type OneRecord = { challenge: Challenge };
type OneId = { challengeId: Id };
const merge = (state: State, { challenge }: OneRecord) => mergeRecord(state, challenge);

/** The challenges and goals and the lists in which screens show them. */
export const recordHandlers: Handlers<State> = {
  [types.GET_CHALLENGES.SUCCESS]: loadList,
  [types.GET_CHALLENGES_LIST.SUCCESS]: loadList,
  [types.SET_GOAL.SUCCESS]: loadList,
  [types.GET_CHALLENGE.SUCCESS]: merge,
  [types.DISMISS_SINGLE_CHALLENGE.SUCCESS]: merge,
  [types.DISMISS_FEATURED_CHALLENGE.SUCCESS]: merge,
  [types.UPDATE_CHALLENGE_SUCCESS]: (state, { data }: { data: Challenge }) =>
    mergeRecord(state, data),
  [types.UPDATE_CHALLENGE.SUCCESS]: (state, { challenge }: OneRecord) =>
    storeRecord(state, challenge.challengeId, challenge),
  [types.CREATE_CHALLENGE.SUCCESS]: (state, { challenge }: OneRecord) =>
    addCreated(state, challenge),
  [types.JOIN_CHALLENGE.SUCCESS]: addJoined,
  // Whoever creates a team takes part with it.
  [types.CREATE_TEAM.SUCCESS]: addJoined,
  // The join itself has brought the challenge into the lists; without one it stays out of them.
  [types.JOIN_CHALLENGE_BY_TEAM_ID.SUCCESS]: (
    state,
    payload: { teamId: Id; challengeId: number },
  ) =>
    change(state, {
      challengeIdsByTeamIds: {
        ...state.challengeIdsByTeamIds,
        [payload.teamId]: payload.challengeId,
      },
    }),
  // The reload after it says more, but may have failed.
  [types.LEAVE_CHALLENGE.SUCCESS]: (state, { challengeId }: OneId) =>
    changeRecord(state, challengeId, { isMember: 0 }),
  [types.DELETE_CHALLENGE.SUCCESS]: (state, { challengeId }: OneId) => remove(state, challengeId),
};
