import { useCallback, useEffect, useRef } from 'react';

import { closeSearch } from '@/core/closeScreen';
import { PAGE_AGE, useReturn } from '@/core/hooks/useReturn';
import { useSubmit } from '@/core/hooks/useSubmit';
import { useTranslator } from '@/core/hooks/useTranslator';
import { withLogic } from '@/core/logic';
import { navigateFrom, type ScreenProps } from '@/core/navigationRef';
import { ROUTES } from '@/core/routes';
import { useAppDispatch, useAppSelector } from '@/core/state';
import { actions, selectors, services, type Id } from '@/challenges/model';

import { useMemberRows } from './useMemberRows';
import { useTeamMenu } from './useTeamMenu';

export interface TeamDetailsProps extends Partial<ScreenProps> {
  navigation: ScreenProps['navigation'];
  challengeId: Id;
  /** The team. */
  entityId: Id;
  /** Reached from the sheet on which members choose between finding a team and creating one. */
  isFeaturedChallenge?: boolean;
  /** Within the page of its challenge, which closes with the request by which the member leaves. */
  closeAfter?: (request: Promise<unknown>) => void;
}

const { helper } = services;

/** Loads the challenge, the team and who is in it, and gives the way to do so again. */
function useLoads({ challengeId, entityId, navigation, closeAfter }: TeamDetailsProps): () => void {
  const dispatch = useAppDispatch();
  const isHeld = useAppSelector((state) =>
    Boolean(selectors.getChallengeObject(state, challengeId)),
  );
  const isSilent = useRef(isHeld);
  const load = useCallback(() => {
    // What is there already is not covered while it is brought up to date.
    void dispatch(actions.getChallenge(challengeId, !isSilent.current));
    void dispatch(actions.getChallengeTeam(challengeId, entityId));
  }, [dispatch, challengeId, entityId]);
  useEffect(load, [load]);
  useReturn(navigation, PAGE_AGE, () => {
    // The page that shows the team as a part of it loads the challenge with its team.
    if (closeAfter) return;
    void dispatch(actions.getChallenge(challengeId, false));
    void dispatch(actions.getChallengeTeam(challengeId, entityId));
  });
  return load;
}

export const WithTeamDetailsBase = withLogic(function useTeamDetails(props: TeamDetailsProps) {
  const { challengeId, entityId, navigation, isFeaturedChallenge } = props;
  const i18n = useTranslator();
  const dispatch = useAppDispatch();
  const load = useLoads(props);
  const toRow = useMemberRows(challengeId, entityId);
  const openMenu = useTeamMenu(props);

  const challenge = useAppSelector((state) => selectors.getChallenge(state, challengeId));
  const team = useAppSelector((state) => selectors.getTeamData(state, challengeId, entityId));
  const teamInfo = useAppSelector((state) => selectors.getChallengeTeamById(state, entityId));
  const currentMembers = useAppSelector((state) =>
    selectors.getTeamCurrentMembers(state, entityId),
  );
  const formerMembers = useAppSelector((state) => selectors.getTeamFormerMembers(state, entityId));
  const isJoiningChallenge = useAppSelector((state) =>
    selectors.isJoiningChallenge(state, challengeId),
  );
  const isJoiningTeam = useAppSelector((state) =>
    selectors.isJoiningChallengeByTeamId(state, entityId),
  );

  const isUserAMember = helper.isMember(challenge);
  const isUserInTeam = isUserAMember && String(challenge?.userEntity?.id) === String(entityId);

  const openChallenge = () => navigateFrom(navigation, ROUTES.challengeDetails(), { challengeId });
  const { isSending, send } = useSubmit(
    () => {
      // Who looks at something else meanwhile is left there; the toast tells of the join.
      if (navigation.isFocused()) openChallenge();
    },
    // Whoever leaves the team again may join it once more.
    { canRepeat: true },
  );
  const joinTeam = () => {
    if (!team) return;
    const join = actions.joinChallengeByTeamId(team.entityId ?? entityId, team.name);
    if (isFeaturedChallenge) {
      // The challenge opens in place of the sheet that says how to join a team, and of all above it.
      closeSearch(navigation, ROUTES.teamChallengeActionSheet());
      void dispatch(join);
      openChallenge();
      return;
    }
    send(() => dispatch(join));
  };

  const countText = team
    ? helper.teamMembersCountText(team)
    : helper.teamMembersCountText({ userCount: String(currentMembers.length) });
  return {
    i18n,
    teamInfo,
    membersCount: countText,
    isTeamFull: Boolean(team) && helper.isTeamFull(team),
    // It stays until the challenge opens.
    isJoinVisible:
      isSending || (Boolean(team) && helper.isJoinTeamVisible(challenge, team) && !isUserAMember),
    invitedByDetails:
      helper.teamIsInvitedByVisible(team) && !isUserAMember
        ? helper.teamInvitedByDetails(team)
        : undefined,
    isJoining: isJoiningChallenge || isJoiningTeam,
    isMissing: useAppSelector((state) => selectors.isChallengeTeamFailed(state, entityId)),
    hasFailed: useAppSelector((state) => selectors.isChallengeTeamUnanswered(state, entityId)),
    load,
    joinTeam,
    currentMembers: currentMembers.map((member) => toRow(member)),
    formerMembers: formerMembers.map((member) => toRow(member, true)),
    openTeamActions: isUserInTeam ? openMenu : undefined,
  };
});
