/*
 * Holds the state of the team form and takes it from opening to saving. Name and picture are kept
 * here, the lists of people in useInvitees. On saving, the entries go through saveTeam inside send
 * of useSubmit, and the callback given to useSubmit reloads the team, tells the caller and leaves
 * the screen. Closing goes through askToClose, which asks first if something would be lost.
 */
import { useEffect, useState } from 'react';

import { Alert } from '@/core/alert';
import { closeScreen, openInPlaceOfTop } from '@/core/closeScreen';
import { useEffectEvent } from '@/core/hooks/useEffectEvent';
import { useSubmit } from '@/core/hooks/useSubmit';
import { useTranslator } from '@/core/hooks/useTranslator';
import { selectors as core } from '@/core';
import { withLogic } from '@/core/logic';
import type { ScreenProps } from '@/core/navigationRef';
import { ROUTES } from '@/core/routes';
import { useAppDispatch, useAppSelector } from '@/core/state';
import { actions, selectors, type Id } from '@/challenges/model';

import type { Person } from '../person';

import { reloadOwnTeam, saveTeam } from './saveTeam';
import { useInvitees } from './useInvitees';

export const TEAM_NAME_MAX_LENGTH = 100;

export interface CreateEditTeamProps extends ScreenProps {
  challengeId: Id;
  /** Of the team to be edited. */
  teamId?: Id;
  isEditing?: boolean;
  createdCallback?: () => void;
  /** In place of the step back. */
  onClose?: () => void;
  /** Opens the challenge afterwards, in place of the screen on which a team was asked for. */
  redirectAfterUpdate?: boolean;
}

export const WithCreateEditTeamBase = withLogic(function useCreateEditTeam(
  props: CreateEditTeamProps,
) {
  const { challengeId, teamId, navigation, route, createdCallback, redirectAfterUpdate } = props;
  // A teamId is enough to count as editing, even where the caller doesn't set the flag.
  const isEditing = Boolean(props.isEditing || teamId);
  const i18n = useTranslator();
  const dispatch = useAppDispatch();
  const challenge = useAppSelector((state) => selectors.getChallenge(state, challengeId));
  const user = useAppSelector(core.getCurrentUser);
  // The second selector is asked only where the first gives null or undefined. Without a teamId
  // there is nothing to look up.
  const teamDetails = useAppSelector((state) =>
    teamId
      ? (selectors.getTeamData(state, challengeId, teamId) ??
        selectors.getTeamDetails(state, challengeId, teamId))
      : undefined,
  );
  // Fetches the challenge only if the store lacks it. The effect has no dependencies, so this is
  // tried once, on mounting.
  const open = useEffectEvent(() => {
    if (!challenge) void dispatch(actions.getChallenge(challengeId));
  });
  useEffect(() => void open(), []);

  const [teamName, setTeamName] = useState(teamDetails?.name ?? '');
  const invitees = useInvitees(navigation, challengeId, teamId);
  const { invited, emails, removed } = invitees;
  const [errorMessage, setErrorMessage] = useState('');
  // Undefined as long as the picture is untouched; the stored image of the team is shown until
  // then.
  const [picture, setPicture] = useState<{ data: string; address?: string }>();

  const close = () => {
    if (props.onClose) props.onClose();
    else closeScreen({ navigation, route });
  };
  // The step back here is always closeScreen, not onClose, which serves only the way out without
  // saving.
  const { isSending, isSent, send } = useSubmit(
    () => {
      dispatch(reloadOwnTeam(challengeId));
      createdCallback?.();
      closeScreen({ navigation, route });
      // Has to follow closeScreen: what is replaced is the screen on top, and before the closing
      // that would be the form itself. After an edit no screen is opened.
      if (redirectAfterUpdate && !isEditing) {
        openInPlaceOfTop(ROUTES.challengeDetails(), { challengeId });
      }
    },
    { navigation },
  );

  // The message is set on each try, so a valid name clears the one left by an earlier try. Without
  // a name nothing is sent.
  const save = () => {
    setErrorMessage(teamName ? '' : i18n.t('specify_team_name'));
    if (!teamName) return;
    const entries = { teamId, name: teamName, picture: picture?.data, invited, removed };
    send(() => dispatch(saveTeam(challengeId, entries)));
  };

  // Compared with the stored name rather than noted on typing, so changing a name and typing the
  // old one again counts as no change.
  const hasChanges =
    teamName !== (teamDetails?.name ?? '') ||
    invited.length + emails.length + removed.length > 0 ||
    Boolean(picture?.data);
  // What is being sent can't be discarded any more.
  const isAskingAboutLiving = hasChanges && !isSending && !isSent;
  // Leaves at once if there is nothing to lose. Otherwise only the OK button closes; the one for
  // cancelling has no handler, so the form stays as it is.
  const askToClose = () => {
    if (!isAskingAboutLiving) return close();
    Alert.alert?.(
      i18n.t(isEditing ? 'edit_team' : 'create_team_toast_title'),
      i18n.t('discardAlert.createTeam'),
      [
        { text: i18n.t('ok'), isPrimary: true, onPress: close },
        { text: i18n.t('button_cancel'), style: 'cancel' },
      ],
    );
  };

  return {
    i18n,
    title: i18n.t(isEditing ? 'edit_your_team' : 'create_team'),
    buttonLabel: i18n.t(isEditing ? 'save' : 'create'),
    teamName,
    setTeamName,
    errorMessage,
    picture: picture ? picture.address : teamDetails?.imageURL,
    // Stores an object even when called without arguments. The picture then counts as touched, and
    // its missing address hides the stored image of the team.
    fileChanged: (data = '', address?: string) => setPicture({ data, address }),
    viewer: {
      id: user.userId ?? '',
      name: [user.firstNameDisplay, user.lastNameDisplay].filter(Boolean).join(' '),
      picture: user.avatarURL,
    } as Person,
    ...invitees,
    isAskingAboutLiving,
    askToClose,
    isSending,
    save,
  };
});
