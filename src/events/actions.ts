import { actions as core } from '@/core';
import { APP_RATING_DELAY, ENTITIES } from '@/core/constants';
import { dispatchLater } from '@/core/later';
import { hasSucceeded, request } from '@/core/request';
import { getRequestId } from '@/core/requests';
import type { AppThunk, PlainAction } from '@/core/state';
import { normalizeArray } from '@/core/utils/normalize';
import { t } from '@/i18n';

import * as types from './actionTypes';
import { EVENT_ENTITY_TYPES } from './constants';
import { isJoiningEvent, isUserAndCurrentUserAntendedTheSameEntity } from './selectors';
import * as service from './service';
import type {
  Event,
  EventList,
  EventRequest,
  Id,
  ListPayload,
  ListQuery,
  MembersQuery,
} from './types';

const ACTION_TYPE = 'eventAction';

const successToast = (kind: string, message: string, eventName = '') => ({
  title: t(`${kind}.success.title`, { eventName }),
  msg: t(`${kind}.success.${message}`),
});

/** What a page of a list puts into the state. What the member goes to already is not recommended. */
function getAllEventSuccess(events: Event[], type: EventList, isReplace?: boolean): ListPayload {
  const isRecommended = type === EVENT_ENTITY_TYPES.RECOMMENDED;
  const kept = isRecommended ? events.filter((one) => !one.isMember && !one.isPrivate) : events;
  return { data: normalizeArray(kept, 'eventId'), type, isReplace };
}

/** Of several loads of one list, only the newest counts: a late page would go behind a new first one. */
const listOptions = (type: EventList) => {
  const requestId = getRequestId(types.GET_EVENTS.NAME, type);
  return { requestId, latest: requestId };
};

export const getAllEvents = (
  params: ListQuery = {},
  type: EventList = EVENT_ENTITY_TYPES.ALL_ITEMS,
  isReplace = false,
) =>
  request(types.GET_EVENTS, () => service.getAllEvents(params), {
    ...listOptions(type),
    toPayload: (events) => ({ ...getAllEventSuccess(events, type, isReplace), params }),
  });

/** What somebody goes to, in one answer: it always replaces the list. */
export const getUpcomingEvents =
  (userId: Id, type: EventList): AppThunk<Promise<{ upcomingEvents?: Event[] } | undefined>> =>
  (dispatch, getState) =>
    dispatch(
      request(types.GET_EVENTS, () => service.getUserUpcomingEvents(userId), {
        ...listOptions(type),
        toPayload({ upcomingEvents = [] }) {
          const events = upcomingEvents.map((event) => ({
            ...event,
            isMember: isUserAndCurrentUserAntendedTheSameEntity(getState(), event.eventAttendees),
          }));
          return { ...getAllEventSuccess(events, type, true), userId };
        },
      }),
    );

/** Nobody is told when a silent load fails. */
export const getEventById = (eventId: Id, isSilent = false) =>
  request(types.GET_EVENT_BY_ID, () => service.getEventById(eventId), {
    requestId: getRequestId(types.GET_EVENT_BY_ID.NAME, eventId),
    errorToast: isSilent ? undefined : { actionType: ACTION_TYPE },
    isErrorStore: !isSilent,
    ifGone: { type: types.DELETE_EVENT.SUCCESS, payload: { eventId } },
  });

export const clearGetEventError = (eventId: Id) =>
  core.removeError(getRequestId(types.GET_EVENT_BY_ID.NAME, eventId));

/** Makes the member go to an event, once however often it is pressed. */
export const joinEvent =
  (eventId: Id): AppThunk<Promise<unknown>> =>
  async (dispatch, getState, { feed }) => {
    if (isJoiningEvent(getState(), eventId)) return undefined;
    const event = await dispatch(
      request(types.JOIN_EVENT, () => service.joinEvent(eventId), {
        requestId: getRequestId(types.JOIN_EVENT.NAME, eventId),
        toast: ({ eventName }) => successToast('joiningEventToast', 'messageName', eventName),
        errorToast: {},
        isErrorStore: true,
      }),
    );
    if (!event) {
      void dispatch(getEventById(eventId, true));
      return undefined;
    }
    dispatch(feed.actions.setStreamViewerMember(eventId, ENTITIES.event));
    dispatch(dispatchLater(APP_RATING_DELAY, core.askUserForAppStoreReviewIfPossible));
    return event;
  };

export const leaveEvent =
  (eventId: Id, userId: Id | null): AppThunk<Promise<boolean>> =>
  async (dispatch, _getState, { feed }) => {
    const answer = await dispatch(
      request(types.LEAVE_EVENT, () => service.leaveEvent(eventId), {
        toPayload: () => ({ data: { eventId, userId } }),
        toast: (left) => successToast('leaveEventToast', 'message', left?.eventName),
        errorToast: { title: t('dangerToastTitle'), msg: t('dangerToastMessage') },
      }),
    );
    if (!hasSucceeded(answer)) {
      // The member may have left on another phone.
      void dispatch(getEventById(eventId, true));
      return false;
    }
    dispatch(feed.actions.removeStreamViewerMember(eventId, ENTITIES.event));
    return true;
  };

/** Answers the new event. */
export const createEvent = (body: EventRequest, actionType = ACTION_TYPE) =>
  request(types.CREATE_EVENT, () => service.createEvent(body), {
    toPayload: ({ event }) => ({ data: { ...event, isMember: 1 } }),
    toast: ({ event }) => successToast('createEventToast', 'message', event.eventName),
    errorToast: { actionType },
  });

export const editEvent = (change: { eventId: Id; data: EventRequest }, actionType = ACTION_TYPE) =>
  request(types.EDIT_EVENT, () => service.editEvent(change), {
    toPayload: ({ event }) => ({ data: event }),
    toast: ({ event }) => successToast('editEventToast', 'message', event.eventName),
    errorToast: { actionType },
  });

export const deleteEvent =
  (
    { eventId, name }: { eventId: Id; name?: string },
    actionType = ACTION_TYPE,
  ): AppThunk<Promise<boolean>> =>
  async (dispatch, _getState, { feed }) => {
    const answer = await dispatch(
      request(types.DELETE_EVENT, () => service.deleteEvent(eventId), {
        toPayload: () => ({ eventId }),
        toast: successToast('deleteEventToast', 'message', name),
        errorToast: { actionType },
      }),
    );
    if (!hasSucceeded(answer)) return false;
    dispatch(feed.actions.deleteStreamsRelatedItemsDetails(eventId, ENTITIES.event));
    return true;
  };

/** A page of an event's people; the first one replaces the list. */
export const getEventMembers = (eventId: Id, params?: MembersQuery) =>
  request(types.GET_EVENT_MEMBERS, () => service.getEventMembers(eventId, params), {
    toPayload: (members) => ({
      eventId,
      data: normalizeArray(members),
      isReplace: !params?.start,
    }),
  });

/** The member has seen that only people of the programme can be invited to the event. */
export const hideEventNotification = (eventId: Id): PlainAction => ({
  type: types.EDIT_EVENT.SUCCESS,
  payload: { data: { eventId, isNotificationShown: false }, isReplace: false },
});
