import { dropAnswer, request } from '@/core/request';
import { getRequestId } from '@/core/requests';
import type { AppThunk, PlainAction } from '@/core/state';
import { normalizeArray } from '@/core/utils/normalize';
import { t } from '@/i18n';

import * as types from './actionTypes';
import { ENTITIES } from './constants';
import * as service from './service';
import type { Id, Page, PlatformUser, UsersQuery } from './types';

/** The questions of which only the newest one's answer counts. */
const COLLEAGUES = 'invitations/colleagues';
const SUGGESTIONS = 'invitations/suggestions';
const ADDRESS = 'invitations/address';

const toList = <T extends object>({ data = [], total = 0 }: Page<T>) => ({
  ...normalizeArray(data),
  count: total,
});

/** A page of the colleagues whose names match; the first one replaces the list. */
export const getUsersToInvite = (query: UsersQuery = {}, requestKey = 'gettingUsers') =>
  request(types.GET_USERS_TO_INVITATION, () => service.getUsersToInvite(query), {
    requestId: `${types.GET_USERS_TO_INVITATION.NAME}/${requestKey}`,
    toPayload: ({ view, total }) => ({
      users: normalizeArray(view?.users ?? []),
      count: total,
      isReplace: !query.offset,
    }),
    latest: COLLEAGUES,
  });

/** Invites colleagues to a team, a challenge, an event or a community. */
export const inviteToEntity = (
  entity: string | undefined,
  entityId: Id | undefined,
  userIds: Id[],
  emails: string[],
) => {
  const toast = { actionType: 'invitingUsers' };
  const body =
    entity === ENTITIES.EVENT
      ? ({ inviteList: userIds, message: '', inviteEmailList: emails } as const)
      : { inviteUserIds: userIds, inviteUserEmails: emails };
  return request(types.INVITE_TO_ENTITY, () => service.inviteToEntity(entity, entityId, body), {
    toast,
    errorToast: toast,
  });
};

/** A page of the people who could be friends and family; the first one replaces the list. */
export const getUsersToPlatformInvitation = (query: UsersQuery = {}, isMore = false) =>
  request(
    isMore ? types.GET_USERS_TO_PLATFORM_INVITATION_MORE : types.GET_USERS_TO_PLATFORM_INVITATION,
    () => service.getUsersToPlatformInvitation(query),
    {
      toPayload: (page) => ({ ...toList(page), isReplace: !query.offset }),
      latest: SUGGESTIONS,
    },
  );

/** Empties the suggestions; an answer that is on its way doesn't fill them again. */
export const clearUsersToPlatformInvitation = (): AppThunk => (dispatch) => {
  dropAnswer(SUGGESTIONS);
  dispatch({
    type: types.GET_USERS_TO_PLATFORM_INVITATION.SUCCESS,
    payload: { ...toList<PlatformUser>({}), isReplace: true },
  });
};

export const getPlatformInvitations = () =>
  request(types.GET_PLATFORM_INVITATIONS, service.getPlatformInvitations, { toPayload: toList });

/** Invites somebody as friend or family, by address or else by user id. */
export const sendPlatformInvitations = (
  email: string | undefined,
  userId: Id,
  isToastShown = false,
) => {
  const actionType = 'sendPlatformInvitations';
  return request(
    types.SEND_PLATFORM_INVITATIONS,
    () => service.sendPlatformInvitations(email, userId),
    {
      requestId: getRequestId(types.SEND_PLATFORM_INVITATIONS.NAME, userId),
      toPayload: (item) => ({ item, userId }),
      toast:
        isToastShown && email
          ? {
              actionType,
              title: t('invitation.toast.success_title'),
              msg: t('invitation.toast.success_description', { invite_email: email }),
            }
          : undefined,
      errorToast: {
        actionType,
        title: t('invitation.toast.danger_title'),
        msg: t('invitation.toast.danger_description'),
      },
    },
  );
};

/** Takes an invitation back, and with it the friendship that came of it. */
export const deletePlatformInvitation = (
  invitationId: Id,
  userFirstName: string | null | undefined,
  userId?: Id,
) =>
  request(types.DELETE_PLATFORM_INVITATION, () => service.deletePlatformInvitation(invitationId), {
    requestId: getRequestId(types.DELETE_PLATFORM_INVITATION.NAME, invitationId),
    toPayload: () => ({ invitationId, userId }),
    toast: {
      msg: t('deletePlatformInvitationToast.success.message', {
        userFirstName: userFirstName ?? '',
      }),
    },
  });

export const clearUserByEmail = (): AppThunk => (dispatch) => {
  dropAnswer(ADDRESS);
  dispatch({ type: types.CLEAR_USER_BY_EMAIL });
};

/** Looks for the person whose address this is. */
export const getUserByEmail =
  (email: string): AppThunk<Promise<void>> =>
  async (dispatch) => {
    let isFound: boolean | undefined;
    await dispatch(
      request(types.GET_USER_BY_EMAIL, () => service.getUserByEmail(email), {
        toPayload({ data }) {
          isFound = Boolean(data?.[0]);
          return { user: data?.[0] };
        },
        latest: ADDRESS,
      }),
    );
    if (isFound === false) dispatch(clearUserByEmail());
  };

export const showLearnFriendsAndFamilyModal = (): PlainAction => ({
  type: types.SHOW_LEARN_FRIENDS_AND_FAMILY_MODAL,
});

/** The member has seen that only people of the programme can come. */
export const hideProgramNotice =
  (entity: string | undefined, entityId: Id): AppThunk =>
  (dispatch, _getState, { challenges, communities, events }) => {
    if (entity === ENTITIES.COMMUNITY) {
      dispatch(communities.actions.hideCommunityNotification(entityId));
    }
    if (entity === ENTITIES.EVENT) dispatch(events.actions.hideEventNotification(entityId));
    if (entity === ENTITIES.CHALLENGE) {
      dispatch(challenges.actions.hideChallengeNotification(entityId));
    }
  };
