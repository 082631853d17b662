import { selectors as core } from '@/core';
import { closeScreen } from '@/core/closeScreen';
import { PARTICIPANTS_NUMBER_AVATARS } from '@/core/constants';
import { withLogic } from '@/core/logic';
import { navigateFrom, type ScreenProps } from '@/core/navigationRef';
import { ROUTES } from '@/core/routes';
import { useAppDispatch, useAppSelector } from '@/core/state';
import { tracker } from '@/core/tracker';
import { useTranslator } from '@/core/hooks/useTranslator';
import { getInvitedByText } from '@/core/utils/entitiesHelper';
import { inSentence } from '@/i18n';
import { constants as invitations } from '@/people/invitations';
import { ActionSheet, type InfoModalParams } from '@/ui';

import * as actions from '../actions';
import { pictureOf } from '../picture';
import * as selectors from '../selectors';
import type { Id } from '../types';

import { useCommunityLoad } from './useCommunityLoad';

export interface CommunityItemDetailsProps extends Pick<ScreenProps, 'navigation' | 'route'> {
  id: Id;
}

export const WithCommunityItemDetailsBase = withLogic(function useCommunityItemDetails({
  id,
  navigation,
  route,
}: CommunityItemDetailsProps) {
  const i18n = useTranslator();
  const dispatch = useAppDispatch();
  const { community, isOpening, hasFailed, retry } = useCommunityLoad(id, { navigation, route });
  const loadedMembers = useAppSelector((state) => selectors.getCommunityMembers(state, id, true));
  const isJoining = useAppSelector((state) => selectors.communityJoining(state, id));
  const userId = useAppSelector(core.getCurrentUserId);
  const isExtendedRole = useAppSelector(core.isUserExtendedRole);

  const { name = '', members = [], numMembers = 0, ownerId, invitedBy } = community ?? {};
  const communityId = community?.id ?? id;
  const isMember = Boolean(community?.isMember);
  const isOwner = Boolean(ownerId && userId) && String(ownerId) === String(userId);
  const canManage = isOwner || isExtendedRole;
  const { type, isInvitation } = community ?? {};
  const isInvited = !isMember && Boolean(isInvitation);
  // As after leaving: only those whom somebody has invited come in.
  const isClosed = type === 'private' && isInvitation !== undefined && !isInvitation;

  const leaveParams: InfoModalParams = {
    title: i18n.t('areYouSure'),
    text: i18n.t('leaveCommunityDescription'),
    isButtonVisible: false,
    buttons: [
      {
        text: i18n.t('button_leave_community'),
        isDangerText: true,
        onPress: () => void dispatch(actions.leaveCommunity(communityId)),
      },
      { text: i18n.t('button_cancel') },
    ],
  };
  const getWarningProps = (): InfoModalParams => ({
    title: i18n.t('areYouSure'),
    text: i18n.t('deleteCommunityDescription'),
    checkboxLabel: i18n.t('deleteCommunityCheckbox'),
    isButtonVisible: false,
    buttons: [
      {
        text: i18n.t('button_delete_community'),
        isDangerText: true,
        isDisabled: true,
        onPress() {
          const title = i18n.t('deletingCommunityToast.success.title', { name });
          void dispatch(actions.deleteCommunity(communityId, 'deletingCommunity', title));
          closeScreen({ navigation, route });
        },
      },
      { text: i18n.t('button_cancel') },
    ],
  });
  const openOptions = () => {
    const to = (target: string, params: object) => () =>
      navigateFrom(navigation, target, { ...params });
    const entity = { entityId: communityId, entity: invitations.ENTITIES.COMMUNITY };
    const options = [
      ...(isMember
        ? [
            {
              title: i18n.t('invitation.inviteOthers'),
              onPress: to(ROUTES.invitationsList(), entity),
            },
            { title: i18n.t('leaveCommunity'), onPress: to(ROUTES.infoModal(), leaveParams) },
          ]
        : []),
      ...(canManage
        ? [
            {
              title: i18n.t('editCommunity'),
              onPress: to(ROUTES.editCommunity(), { communityId }),
            },
            {
              title: i18n.t('deleteCommunity'),
              onPress: to(ROUTES.infoModal(), getWarningProps()),
            },
          ]
        : []),
    ];
    ActionSheet.open(options, canManage ? options.length - 1 : undefined, undefined, navigation);
  };
  return {
    i18n,
    community,
    communityId,
    isOpening,
    hasFailed,
    retry,
    isMember,
    canJoin: !isMember && !isClosed,
    hasOptions: isMember || canManage,
    picture: pictureOf(community),
    shownMembers: members.length ? members.slice(0, PARTICIPANTS_NUMBER_AVATARS) : loadedMembers,
    membersText: `${numMembers} ${inSentence(i18n.t(numMembers > 1 ? 'membersPlural' : 'member'))}`,
    invitedByText: isInvited && invitedBy ? getInvitedByText(invitedBy) : '',
    isJoining,
    openOptions,
    openMembers: () =>
      navigation.push(ROUTES.communityMembers(), { communityId: community?.groupId ?? id }),
    joinCommunity() {
      tracker.logEvent('join_group', { group_id: communityId, stream: false });
      const message = i18n.t('joiningCommunityToast.success.message', { name });
      void dispatch(actions.joinCommunity(communityId, isInvitation, undefined, message));
    },
  };
});
