import { useEffect, useState } from 'react';

import { Alert } from '@/core/alert';
import { closeScreen, openInPlaceOfTop } from '@/core/closeScreen';
import { useSubmit } from '@/core/hooks/useSubmit';
import { useTranslator } from '@/core/hooks/useTranslator';
import { selectors as core } from '@/core';
import { withLogic } from '@/core/logic';
import { navigateFrom, type ScreenProps } from '@/core/navigationRef';
import { ROUTES } from '@/core/routes';
import { useAppDispatch, useAppSelector, type AppThunk } from '@/core/state';
import { actions, selectors, type Id } from '@/challenges/model';
import { constants as invitations } from '@/people/invitations';

import { readPerson, type Person } from '../person';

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

/** Somebody who gets a mail, since the programme doesn't know them. */
export interface EmailInvitation {
  inviteeEmail: string;
}

const { TEAM } = invitations.ENTITIES;

const withNew = <T>(old: T[], more: T[], keyOf: (one: T) => unknown): T[] => {
  const known = new Set(old.map((one) => String(keyOf(one))));
  return [...old, ...more.filter((one) => !known.has(String(keyOf(one))))];
};

/** The member's own team, as it is once the platform has it. */
const reloadOwnTeam =
  (challengeId: Id): AppThunk =>
  (dispatch, getState) => {
    const teamId = selectors.getChallengeUserEntityId(getState(), challengeId);
    if (teamId) void dispatch(actions.getChallengeTeam(challengeId, teamId));
  };

export const WithCreateEditTeamBase = withLogic(function useCreateEditTeam(
  props: CreateEditTeamProps,
) {
  const { challengeId, teamId, navigation, route, createdCallback, redirectAfterUpdate } = props;
  const isEditing = Boolean(props.isEditing || teamId);
  const i18n = useTranslator();
  const dispatch = useAppDispatch();
  const challenge = useAppSelector((state) => selectors.getChallenge(state, challengeId));
  const user = useAppSelector(core.getCurrentUser);
  const teamDetails = useAppSelector((state) =>
    teamId
      ? (selectors.getTeamData(state, challengeId, teamId) ??
        selectors.getTeamDetails(state, challengeId, teamId))
      : undefined,
  );
  const others = useAppSelector((state) =>
    selectors.getTeamCurrentMembersWithoutCurrentUser(state, teamId ?? ''),
  );
  const hasRecord = Boolean(challenge);
  useEffect(() => {
    if (!hasRecord) void dispatch(actions.getChallenge(challengeId));
    // The form is filled once, as it opens.
    // eslint-disable-next-line react-hooks/exhaustive-deps
  }, []);

  const [teamName, setTeamName] = useState(teamDetails?.name ?? '');
  const [members, setMembers] = useState<Person[]>(() => others.map(readPerson));
  const [invited, setInvited] = useState<Person[]>([]);
  const [emails, setEmails] = useState<EmailInvitation[]>([]);
  const [removed, setRemoved] = useState<Person[]>([]);
  const [errorMessage, setErrorMessage] = useState('');
  const [picture, setPicture] = useState<{ data: string; address?: string }>();

  const close = () => {
    if (props.onClose) props.onClose();
    else closeScreen({ navigation, route });
  };
  const { isSending, isSent, send } = useSubmit(() => {
    dispatch(reloadOwnTeam(challengeId));
    createdCallback?.();
    closeScreen({ navigation, route });
    if (redirectAfterUpdate && !isEditing) {
      openInPlaceOfTop(ROUTES.challengeDetails(), { challengeId });
    }
  });

  const save = () => {
    setErrorMessage(teamName ? '' : i18n.t('specify_team_name'));
    if (!teamName) return;
    const inviteUserIds = invited.map(({ id }) => id);
    send(async () => {
      // What an earlier try left is not this one's.
      dispatch(actions.clearCreateEditTeamError());
      if (!isEditing || !teamId) {
        const message = i18n.t('has_been_created', { name: teamName });
        const title = challenge?.challengeName;
        return dispatch(
          actions.createTeam(challengeId, teamName, inviteUserIds, picture?.data, title, message),
        );
      }
      const removeUserIds = removed.map(({ id }) => id);
      return dispatch(
        actions.editTeam(
          challengeId,
          teamId,
          teamName,
          inviteUserIds,
          removeUserIds,
          picture?.data,
          teamName,
          i18n.t('team_edits_submitted'),
        ),
      );
    });
  };

  const hasChanges =
    teamName !== (teamDetails?.name ?? '') ||
    invited.length + emails.length + removed.length > 0 ||
    Boolean(picture?.data);
  const isAskingAboutLiving = hasChanges && !isSent;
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

  const addInvitations = (people: object[], byEmail: EmailInvitation[] = []) => {
    setInvited((old) => withNew(old, people.map(readPerson), ({ id }) => id));
    setEmails((old) => withNew(old, byEmail, ({ inviteeEmail }) => inviteeEmail));
  };
  return {
    i18n,
    title: i18n.t(isEditing ? 'edit_your_team' : 'create_team'),
    buttonLabel: i18n.t(isEditing ? 'save' : 'create'),
    teamName,
    setTeamName,
    errorMessage,
    picture: picture ? picture.address : teamDetails?.imageURL,
    fileChanged: (data = '', address?: string) => setPicture({ data, address }),
    viewer: {
      id: user.userId ?? '',
      name: [user.firstNameDisplay, user.lastNameDisplay].filter(Boolean).join(' '),
      picture: user.avatarURL,
    } as Person,
    members,
    invited,
    emails,
    removed,
    removeMember(person: Person) {
      setMembers(members.filter((one) => one !== person));
      setRemoved([...removed, person]);
    },
    removeInvited: (person: Person) => setInvited(invited.filter((one) => one !== person)),
    removeEmail: (email: EmailInvitation) => setEmails(emails.filter((one) => one !== email)),
    inviteOthers: () =>
      navigateFrom(navigation, ROUTES.inviteToTeam(), {
        callback: {
          entityId: challengeId,
          callback: addInvitations,
          isInviteByEmailShown: false,
          entity: TEAM,
        },
        entity: TEAM,
      }),
    isAskingAboutLiving,
    askToClose,
    isSending,
    save,
  };
});
