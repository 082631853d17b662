import { useEffect, useState, type ComponentProps } from 'react';

import { selectors as core } from '@/core';
import { withLogic } from '@/core/logic';
import { navigateFrom, type AppNavigation } from '@/core/navigationRef';
import { ROUTES } from '@/core/routes';
import { useAppDispatch, useAppSelector } from '@/core/state';
import { useEffectEvent } from '@/core/hooks/useEffectEvent';
import { useTranslator } from '@/core/hooks/useTranslator';
import { getInvitedByText } from '@/core/utils/entitiesHelper';
import { actions, selectors, services, type Challenge, type Id } from '@/challenges/model';
import { ActionSheet, type AvatarList } from '@/ui';

import { joinAsMember } from '../joinAsMember';

import { numMembersText } from './numMembersText';

export interface ChallengeParticipantsProps {
  challengeId: Id;
  navigation?: AppNavigation;
  sizeAvatar?: ComponentProps<typeof AvatarList>['sizeAvatar'];
  /** Avatars alone, which can't be pressed. */
  showOnCard?: boolean;
  /** Shows who has completed the current period. */
  showParticipantsCompletedPeriod?: boolean;
  /** Shows the teams alone that have invited the member. */
  returnTeamList?: boolean;
  isFeaturedChallenge?: boolean;
}

const { helper: rules } = services;

/** Who has invited the member, each once. */
function getInviters(challenge?: Challenge) {
  const { isInvited, invitedBy = [] } = challenge?.invitation ?? {};
  if (!isInvited || rules.isMember(challenge)) return [];
  return invitedBy.filter(
    ({ userId }, at) => invitedBy.findIndex((other) => other.userId === userId) === at,
  );
}

/** Loads what the strip shows, and answers whether the teams are known, or known not to come. */
function useMembership({ challengeId, showOnCard }: ChallengeParticipantsProps): boolean {
  const dispatch = useAppDispatch();
  const membership = useAppSelector((state) =>
    selectors.getChallengeMembership(state, challengeId),
  );
  const isHeld = useAppSelector((state) =>
    Boolean(selectors.getChallengeObject(state, challengeId)),
  );
  const [triedId, setTriedId] = useState<Id>();
  useEffect(() => {
    let isShown = true;
    void dispatch(actions.getChallengeMembership(challengeId)).then(
      () => isShown && setTriedId(challengeId),
    );
    return () => {
      isShown = false;
    };
  }, [challengeId, dispatch]);
  const open = useEffectEvent(() => {
    // Nobody has asked for it on a card, or on the page of a challenge that is there already. Whoever has left
    // a private challenge may not see it any more, and need not be told so.
    if (showOnCard || isHeld) void dispatch(actions.refreshRecord(challengeId, true));
    else void dispatch(actions.getChallenge(challengeId, true, false, true));
  });
  // Another challenge brings its record along.
  useEffect(() => void open(), []);
  return membership !== undefined || triedId === challengeId;
}

export const WithChallengeParticipantsBase = withLogic(function useChallengeParticipants(
  props: ChallengeParticipantsProps,
) {
  const { challengeId, navigation, showOnCard } = props;
  const i18n = useTranslator();
  const dispatch = useAppDispatch();
  const isMembershipKnown = useMembership(props);
  const challenge = useAppSelector((state) => selectors.getChallenge(state, challengeId));
  const membershipDetails = useAppSelector((state) =>
    selectors.getChallengeMembership(state, challengeId),
  );
  const invitingTeams = useAppSelector((state) =>
    selectors.getChallengeMembershipInvitingTeams(state, challengeId),
  );
  const participants = useAppSelector((state) =>
    selectors.getChallengeParticipants(state, challengeId),
  );
  const isLoadingMembership = useAppSelector((state) =>
    selectors.isLoadingMembership(state, challengeId),
  );
  const isJoining = useAppSelector((state) => selectors.isJoiningChallenge(state, challengeId));
  const userId = useAppSelector(core.getCurrentUserId);

  const isMember = rules.isMember(challenge);
  const isAfterDeadline = rules.isAfterDeadline(challenge);
  const isTeamChallenge = rules.isTeamChallenge(challenge);
  const isRegionsDepartmentsChallenge = rules.isRegionsOrDepartmentsChallenge(challenge);
  const inviters = getInviters(challenge);
  const entityId = challenge?.userEntity?.id;

  const go = (route: string, params: Record<string, unknown>) =>
    navigation && navigateFrom(navigation, route, params);
  const inviteToTeam = () =>
    go(ROUTES.inviteToTeam(), {
      challengeId,
      entityId,
      entity: 'team',
      isInviteByEmailShown: false,
    });
  const inviteToChallenge = () =>
    go(ROUTES.invitationsList(), { entityId: challengeId, entity: 'challenge' });
  const inviteToThisChallenge = {
    title: i18n.t('inviteToThisChallenge'),
    onPress: inviteToChallenge,
  };
  const getOptions = () =>
    isTeamChallenge
      ? [{ title: i18n.t('inviteToYourTeam'), onPress: inviteToTeam }, inviteToThisChallenge]
      : [inviteToThisChallenge];

  return {
    challenge,
    participants,
    isMember,
    isAfterDeadline,
    isUserCompanyPartner: rules.isUserCompanyPartner(challenge),
    // What is known stays while it is loaded anew.
    isLoadingMembership: !membershipDetails && (isLoadingMembership || !isMembershipKnown),
    /** Unknown teams may be there. */
    hasTeams: membershipDetails?.length !== 0,
    invitingTeams: isRegionsDepartmentsChallenge ? [] : invitingTeams,
    isLoading: isJoining,
    numMembersText: numMembersText(challenge, i18n),
    invitedBy: inviters.length ? getInvitedByText(inviters) : undefined,
    activateButtonLabel: i18n.t(
      challenge?.invitation?.isInvited ? 'acceptChallenge' : 'joinChallenge',
    ),
    showInviteButton: isMember && !isAfterDeadline && !showOnCard,
    inviteToChallengeText: i18n.t('invite'),
    challengeParticipants:
      (props.showParticipantsCompletedPeriod &&
        challenge?.participantsCompletedPeriod?.participants) ||
      participants,

    onJoinChallengeIndividual: () => {
      if (userId === null) return;
      void dispatch(
        joinAsMember(challengeId, 'join_challenge', { id: challengeId, stream: false }),
      );
    },
    onInvite: () => {
      if (isTeamChallenge) ActionSheet.open(getOptions(), undefined, undefined, navigation);
      else inviteToChallenge();
    },
    showMembers: () =>
      navigation?.push(ROUTES.challengeMembers(), {
        challengeId,
        isUnstartedChallenge: rules.isUnstarted(challenge),
      }),
    joinTeam: () => navigation?.push(ROUTES.joinTeam(), { challengeId, isModal: false }),
    createTeam: () => go(ROUTES.teamEdit(), { challengeId }),
  };
});
