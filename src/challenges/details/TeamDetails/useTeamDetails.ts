import { useEffect, useRef } from 'react';

import { closeScreen, closeSearch } from '@/core/closeScreen';
import { useTranslator } from '@/core/hooks/useTranslator';
import { selectors as core } from '@/core';
import { withLogic } from '@/core/logic';
import { navigateFrom, type ScreenProps } from '@/core/navigationRef';
import { ROUTES } from '@/core/routes';
import { useAppDispatch, useAppSelector } from '@/core/state';
import { numbers } from '@/core/utils';
import {
  actions,
  constants,
  selectors,
  services,
  type Id,
  type TeamChallenger,
} from '@/challenges/model';
import { constants as invitations } from '@/people/invitations';
import { ActionSheet } from '@/ui';
import type { ActionSheetOption } from '@/ui/ActionSheet';

import { getTeamLeaveText } from '../leaveText';
import { readPerson } from '../person';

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

export interface MemberRow {
  id: string;
  title: string;
  subtitle: string;
  picture?: string;
  name: string;
  score?: string;
  isViewer: boolean;
  isFormer: boolean;
}

/** Loads the challenge, the team and who is in it. */
function useLoads({ challengeId, entityId }: TeamDetailsProps): void {
  const dispatch = useAppDispatch();
  const isHeld = useAppSelector((state) =>
    Boolean(selectors.getChallengeObject(state, challengeId)),
  );
  const isSilent = useRef(isHeld);
  useEffect(() => {
    // What is there already is not covered while it is brought up to date.
    void dispatch(actions.getChallenge(challengeId, !isSilent.current));
    void dispatch(actions.getChallengeTeam(challengeId, entityId));
  }, [dispatch, challengeId, entityId]);
}

/** The rows of the team's members, in one form for those who are in it and those who left. */
function useMemberRows({ challengeId, entityId }: TeamDetailsProps) {
  const i18n = useTranslator();
  const challenge = useAppSelector((state) => selectors.getChallenge(state, challengeId));
  const creatorId = useAppSelector(
    (state) => selectors.getChallengeTeamById(state, entityId)?.creatorId,
  );
  const displayUnit = useAppSelector(
    (state) => selectors.getChallengeLeaderboard(state, challengeId)?.displayUnit,
  );
  const userId = useAppSelector(core.getCurrentUserId);
  const pointsUnit = useAppSelector(core.getCustomPointsUnit) ?? '';
  const isInPercent =
    displayUnit === constants.SCORE_DISPLAY_TYPES.percentage || helper.isGoalType(challenge);
  const hasStarted = helper.isStarted(challenge);

  return (member: TeamChallenger, isFormer = false): MemberRow => {
    const { id, name, picture, department, location } = readPerson(member);
    const isViewer = String(id) === String(userId);
    const captain = String(id) === String(creatorId) ? ` (${i18n.t('captain')})` : '';
    const shownName = isFormer ? i18n.t('formerMember.label') : isViewer ? i18n.t('you') : name;
    const unit = isInPercent ? '%' : pointsUnit;
    return {
      id: String(id),
      title: shownName + captain,
      subtitle: isFormer ? '' : [department, location].filter(Boolean).join(', '),
      picture: isFormer ? undefined : picture,
      name,
      score: hasStarted
        ? `${numbers.numberWithCommas(Number(member.score) || 0)} ${unit}`
        : undefined,
      isViewer: isViewer && !isFormer,
      isFormer,
    };
  };
}

export const WithTeamDetailsBase = withLogic(function useTeamDetails(props: TeamDetailsProps) {
  const { challengeId, entityId, navigation, route, isFeaturedChallenge, closeAfter } = props;
  const i18n = useTranslator();
  const dispatch = useAppDispatch();
  useLoads(props);
  const toRow = useMemberRows(props);

  const challenge = useAppSelector((state) => selectors.getChallenge(state, challengeId));
  const team = useAppSelector((state) => selectors.getTeamData(state, challengeId, entityId));
  const teamInfo = useAppSelector((state) => selectors.getChallengeTeamById(state, entityId));
  const currentMembers = useAppSelector((state) =>
    selectors.getTeamCurrentMembers(state, entityId),
  );
  const formerMembers = useAppSelector((state) => selectors.getTeamFormerMembers(state, entityId));
  const userId = useAppSelector(core.getCurrentUserId);
  const isJoiningChallenge = useAppSelector((state) =>
    selectors.isJoiningChallenge(state, challengeId),
  );
  const isJoiningTeam = useAppSelector((state) =>
    selectors.isJoiningChallengeByTeamId(state, entityId),
  );

  const isUserAMember = helper.isMember(challenge);
  const isChallengeCompleted = helper.isAfterDeadline(challenge);
  const isUserInTeam = isUserAMember && String(challenge?.userEntity?.id) === String(entityId);

  const openChallenge = () => navigateFrom(navigation, ROUTES.challengeDetails(), { challengeId });
  // Other screens may show the same team, or join it; only the one that asked goes on.
  const isAsked = useRef(false);
  useEffect(() => {
    if (!isUserAMember || !isAsked.current) return;
    isAsked.current = false;
    openChallenge();
    // eslint-disable-next-line react-hooks/exhaustive-deps -- the moment in which the member has joined
  }, [isUserAMember]);

  const joinTeam = () => {
    if (!team) return;
    const join = actions.joinChallengeByTeamId(team.entityId ?? entityId, team.name);
    if (isFeaturedChallenge) {
      // The challenge opens in place of the sheet that says how to join a team, and of all above it.
      closeSearch(navigation, ROUTES.teamChallengeActionSheet());
      void dispatch(join);
      navigateFrom(navigation, ROUTES.challengeDetails(), { challengeId });
      return;
    }
    isAsked.current = true;
    // Refused, the member may yet join elsewhere, while this page lies below.
    void dispatch(join).then(() => {
      isAsked.current = false;
    });
  };

  const leave = async () => {
    const request = dispatch(actions.leaveChallenge(challengeId));
    if (closeAfter) closeAfter(request);
    // With its last member the team itself is gone.
    else if ((await request) && route) closeScreen({ navigation, route });
  };
  const confirmLeaving = () =>
    navigateFrom(navigation, ROUTES.infoModal(), {
      title: i18n.t('areYouSure'),
      text: getTeamLeaveText(challenge, i18n.t('leaveTeamLeaveChallenge')),
      isButtonVisible: false,
      buttons: [
        {
          text: i18n.t('button_leave_challenge'),
          isDangerText: true,
          onPress: () => void leave(),
        },
        { text: i18n.t('button_cancel') },
      ],
    });
  const getActions = (): ActionSheetOption[] => {
    const isUserCreator = String(userId) === String(teamInfo?.creatorId);
    const edit = {
      title: i18n.t('edit_team'),
      onPress: () =>
        navigateFrom(navigation, ROUTES.teamEdit(), {
          challengeId,
          isEditing: true,
          teamId: entityId,
        }),
    };
    const invite = {
      title: i18n.t('inviteOthersToYourTeam'),
      onPress: () =>
        navigateFrom(navigation, ROUTES.inviteToTeam(), {
          entityId,
          entity: invitations.ENTITIES.TEAM,
          isInviteByEmailShown: false,
        }),
    };
    const leaving = { title: i18n.t('leaveTeamAction'), onPress: confirmLeaving };
    return [...(isUserCreator ? [edit] : []), ...(isChallengeCompleted ? [] : [invite, leaving])];
  };

  const countText = team
    ? helper.teamMembersCountText(team)
    : helper.teamMembersCountText({ userCount: String(currentMembers.length) });
  return {
    i18n,
    teamInfo,
    membersCount: countText,
    isTeamFull: Boolean(team) && helper.isTeamFull(team),
    isJoinVisible: Boolean(team) && helper.isJoinTeamVisible(challenge, team) && !isUserAMember,
    invitedByDetails:
      helper.teamIsInvitedByVisible(team) && !isUserAMember
        ? helper.teamInvitedByDetails(team)
        : undefined,
    isJoining: isJoiningChallenge || isJoiningTeam,
    joinTeam,
    currentMembers: currentMembers.map((member) => toRow(member)),
    formerMembers: formerMembers.map((member) => toRow(member, true)),
    openTeamActions: isUserInTeam
      ? () => {
          const options = getActions();
          ActionSheet.open(options, options.length - 1, null, navigation);
        }
      : undefined,
  };
});
