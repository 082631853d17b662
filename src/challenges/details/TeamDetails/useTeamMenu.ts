import { selectors as core } from '@/core';
import { closeScreen } from '@/core/closeScreen';
import { useTranslator } from '@/core/hooks/useTranslator';
import { navigateFrom } from '@/core/navigationRef';
import { ROUTES } from '@/core/routes';
import { useAppDispatch, useAppSelector } from '@/core/state';
import { actions, selectors, services } from '@/challenges/model';
import { constants as invitations } from '@/people/invitations';
import { ActionSheet } from '@/ui';

import { getTeamLeaveText } from '../leaveText';

import type { TeamDetailsProps } from './useTeamDetails';

/** What a member can do with their own team: gives the way to open it, where there is something. */
export function useTeamMenu(props: TeamDetailsProps): (() => void) | undefined {
  const { challengeId, entityId, navigation, route, closeAfter } = props;
  const i18n = useTranslator();
  const dispatch = useAppDispatch();
  const challenge = useAppSelector((state) => selectors.getChallenge(state, challengeId));
  const creatorId = useAppSelector(
    (state) => selectors.getChallengeTeamById(state, entityId)?.creatorId,
  );
  const userId = useAppSelector(core.getCurrentUserId);
  const isUserCreator = String(userId) === String(creatorId);
  const isOver = services.helper.isAfterDeadline(challenge);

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
  if (isOver && !isUserCreator) return undefined;
  return () => {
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
    const options = [...(isUserCreator ? [edit] : []), ...(isOver ? [] : [invite, leaving])];
    ActionSheet.open(options, options.indexOf(leaving), null, navigation);
  };
}
