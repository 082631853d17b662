import { MAX_COUNT } from '@/core/constants';
import { useToday } from '@/core/hooks/useToday';
import { useTranslator } from '@/core/hooks/useTranslator';
import { selectors as core } from '@/core';
import { withLogic } from '@/core/logic';
import { navigateFrom, type AppNavigation } from '@/core/navigationRef';
import { ROUTES } from '@/core/routes';
import { useAppDispatch, useAppSelector, type AppThunk } from '@/core/state';
import {
  actions,
  constants,
  selectors,
  services,
  type Challenge,
  type InvitingUser,
} from '@/challenges/model';
import { ActionSheet } from '@/ui';

const { CHALLENGE_ENTITY_TYPES, CHALLENGE_SUBENTITY_TYPES, DISPLAY_TYPES } = constants;
const SUBENTITIES: string[] = Object.values(CHALLENGE_SUBENTITY_TYPES);

export interface InvitationEntry {
  invitation: InvitingUser;
  challenge: Challenge;
}

export interface ChallengeInvitationItemProps {
  invitationItem: { item: InvitationEntry; index: number };
  /** The only card takes the whole width. */
  singleItem: boolean;
  /** Whether a press is for this card, and not for one that has just gone. */
  isMeant: () => boolean;
  navigation: AppNavigation;
}

const isTeamChallenge = (challenge: Challenge): boolean =>
  services.helper.isTeamChallenge(challenge) &&
  SUBENTITIES.includes(String(challenge.challengeSubentityType));

/** With a team of their own the member takes part: the invitation is gone, the challenge is theirs. */
const showJoinedTeam = (): AppThunk => (dispatch) => {
  const page = { maxCount: MAX_COUNT, start: 0 };
  dispatch(actions.getInvitations());
  const invites = { filter: DISPLAY_TYPES.INVITATIONS, ...page, isEnded: 0 };
  void dispatch(actions.getChallengesList(invites, true));
  void dispatch(actions.getChallengesList({ filter: DISPLAY_TYPES.ATTENDED, ...page }, true));
};

export const WithChallengeInvitationItemBase = withLogic(function useChallengeInvitationItem({
  invitationItem,
  isMeant,
  navigation,
}: ChallengeInvitationItemProps) {
  const { invitation, challenge } = invitationItem.item;
  const { invitationId, entityId, entityName, firstName, lastName } = invitation;
  const { challengeId } = challenge;
  const i18n = useTranslator();
  useToday();
  const dispatch = useAppDispatch();
  const userId = useAppSelector(core.getCurrentUserId);
  const isToTeam = invitation.entityType === CHALLENGE_ENTITY_TYPES.group;

  const isJoining = useAppSelector((state) => selectors.isJoiningChallenge(state, challengeId));
  const isJoiningTeam = useAppSelector(
    (state) => isToTeam && selectors.isJoiningChallengeByTeamId(state, entityId ?? ''),
  );
  const isDeclining = useAppSelector((state) =>
    selectors.isLoadingInvitationDecline(state, invitationId ?? ''),
  );

  const joinedTeamCallback = () => dispatch(showJoinedTeam());
  const getTeamOptions = (onCreate: () => void, onJoin: () => void) => [
    { title: i18n.t('create_team'), onPress: onCreate },
    { title: i18n.t('join_team'), onPress: onJoin },
  ];
  const chooseTeam = () => {
    const options = getTeamOptions(
      () =>
        navigateFrom(navigation, ROUTES.teamEdit(), {
          challengeId,
          createdCallback: joinedTeamCallback,
        }),
      () => navigateFrom(navigation, ROUTES.joinTeam(), { challengeId }),
    );
    ActionSheet.open(options, null, null, navigation);
  };

  const accept = () => {
    if (!isMeant()) return;
    if (isToTeam && entityId) {
      void dispatch(actions.joinChallengeByTeamId(entityId, entityName));
    } else if (isTeamChallenge(challenge)) {
      chooseTeam();
    } else if (userId !== null) {
      const { challengeName } = challenge;
      void dispatch(
        actions.joinChallenge(entityId ?? challengeId, userId, false, null, challengeName),
      );
    }
  };

  return {
    challenge,
    invitation,
    inviterName: [firstName, lastName].filter(Boolean).join(' '),
    invitedText: i18n.t(isToTeam ? 'invitedToTeam' : 'invitedToChallenge', {
      firstName: firstName ?? '',
      lastName: lastName ?? '',
    }),
    // The record counts teams where these take part; the card shows people.
    numParticipants: services.helper.isTeamChallenge(challenge)
      ? undefined
      : challenge.numChallengeParticipants,
    startText: services.helper.daysUntilString(challenge.startDate),
    acceptText: i18n.t('accept'),
    declineText: i18n.t('decline'),
    isAccepting: isJoining || isJoiningTeam,
    isDeclining,
    accept,
    handleDecline: () => {
      if (invitationId && isMeant()) void dispatch(actions.declineInvitation(invitationId));
    },
    openDetails: () => navigateFrom(navigation, ROUTES.challengeDetails(), { challengeId }),
  };
});
