import { selectors as core } from '@/core';
import { withLogic } from '@/core/logic';
import type { AppNavigation } from '@/core/navigationRef';
import { useAppDispatch, useAppSelector } from '@/core/state';
import { useSubmit } from '@/core/hooks/useSubmit';
import { useTranslator } from '@/core/hooks/useTranslator';
import { selectors as profiles } from '@/people/profiles';
import { selectors as session } from '@/session';

import * as actions from '../actions';
import { learnMoreModalProps } from '../LearnText';
import * as selectors from '../selectors';
import type { Id } from '../types';

export interface FriendsAndFamilyProps {
  /** Whose profile it stands on. */
  id: Id;
  navigation: AppNavigation;
}

const nothingMore = () => {};

export const WithFriendsAndFamilyBase = withLogic(function useFriendsAndFamily({
  id,
}: FriendsAndFamilyProps) {
  const i18n = useTranslator();
  const dispatch = useAppDispatch();
  const userData = useAppSelector((state) => profiles.getUserDetails(state, id));
  const invitationId = userData?.friendsAndFamilyInviteId;
  const isAdding = useAppSelector((state) => selectors.isSendingPlatformInvitation(state, id));
  const isDeleting = useAppSelector((state) =>
    selectors.isDeletingPlatformInvitation(state, invitationId ?? ''),
  );
  const currentUserId = useAppSelector(core.getCurrentUserId);
  const { send } = useSubmit(nothingMore, { canRepeat: true });
  const { userId = id, firstName } = userData ?? {};
  return {
    i18n,
    isShown: useAppSelector(core.isFriendsAndFamilyEnabled),
    isOwn: String(currentUserId) === String(userId),
    isAdded: Boolean(invitationId),
    isBusy: isAdding || isDeleting,
    programName: useAppSelector(session.getProgramName) ?? '',
    modalProps: learnMoreModalProps(i18n),
    addToFriendsAndFamily: () =>
      send(() => dispatch(actions.sendPlatformInvitations(undefined, userId))),
    removeFromFriendsAndFamily() {
      if (!invitationId) return;
      send(() => dispatch(actions.deletePlatformInvitation(invitationId, firstName, userId)));
    },
  };
});
