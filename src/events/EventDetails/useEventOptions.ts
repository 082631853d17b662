/*
 * Builds the action sheet of an event from membership, ownership and whether the event has
 * started. Inviting and editing open a screen, while leaving and deleting first go through ask,
 * which runs them from a button in a modal. Deleting also raises a flag for the page and closes
 * the screen afterwards.
 */
import { useState } from 'react';

import { selectors as core } from '@/core';
import { closeScreen } from '@/core/closeScreen';
import { useTranslator } from '@/core/hooks/useTranslator';
import { navigateFrom, type ScreenProps } from '@/core/navigationRef';
import { ROUTES } from '@/core/routes';
import { useAppDispatch, useAppSelector } from '@/core/state';
import { isAfterDeadline } from '@/core/utils/entitiesHelper';
import { constants as invitations } from '@/people/invitations';
import { ActionSheet, type InfoModalParams } from '@/ui';

import * as actions from '../actions';
import type { Event } from '../types';

/** What somebody may do with an event, and how each of it is confirmed. */
export function useEventOptions(
  event: Event | undefined,
  { navigation, route }: Pick<ScreenProps, 'navigation' | 'route'>,
) {
  const i18n = useTranslator();
  const dispatch = useAppDispatch();
  const userId = useAppSelector(core.getCurrentUserId);
  const isExtendedRole = useAppSelector(core.isUserExtendedRole);
  const [isDeleting, setDeleting] = useState(false);

  const { eventId = '', eventName: name, owner, isCompany } = event ?? {};
  const isMember = Boolean(event?.isMember);
  // Ids are compared as text, so 7 and '7' match. Both sides must exist first, as two missing ones
  // would both read 'undefined' and match.
  const isUserOwner = Boolean(owner && userId) && String(owner?.userId) === String(userId);
  // An extended role may edit and delete like the owner, but leaving depends on isUserOwner, so
  // such a member can still leave.
  const isOwner = Boolean(event) && (isUserOwner || isExtendedRole);
  const hasStarted = isAfterDeadline(event?.eventDateTime);

  const open = (target: string, params: object) => navigateFrom(navigation, target, { ...params });
  // The question can replace the title but not the buttons, which come after it. With a checkbox
  // label the confirming button is handed over as disabled.
  const ask = (question: InfoModalParams, text: string, onPress: () => void) =>
    open(ROUTES.infoModal(), {
      title: i18n.t('areYouSure'),
      isButtonVisible: false,
      ...question,
      buttons: [
        { text, isDangerText: true, isDisabled: Boolean(question.checkboxLabel), onPress },
        { text: i18n.t('button_cancel') },
      ],
    });
  // Raised before the request, so that the page doesn't report missing content if the event leaves
  // the store first. It isn't lowered, as the screen closes next.
  const deleteEvent = async () => {
    setDeleting(true);
    await dispatch(actions.deleteEvent({ eventId, name }));
    // After a failure, too: the toast tells of it.
    closeScreen({ navigation, route });
  };

  // Conditions that fail leave false in the list, which the filter takes out. Deleting has to stay
  // last, because the sheet is told its position by the length.
  const options = [
    isMember &&
      !hasStarted && {
        title: i18n.t('inviteToEvent'),
        onPress: () =>
          open(ROUTES.invitationsList(), { entityId: eventId, entity: invitations.ENTITIES.EVENT }),
      },
    isMember &&
      !isUserOwner && {
        title: i18n.t('buttonLeaveEvent'),
        onPress: () =>
          ask(
            { text: i18n.t('leave_event ') },
            i18n.t('buttonLeaveEvent'),
            () => void dispatch(actions.leaveEvent(eventId, userId)),
          ),
      },
    isOwner &&
      !hasStarted && {
        title: i18n.t('edit_event'),
        onPress: () =>
          open(ROUTES.createEvent(), { id: eventId, isAdminCreated: Boolean(isCompany) }),
      },
    isOwner && {
      title: i18n.t('delete_event'),
      onPress: () =>
        ask(
          { text: i18n.t('deleveEventPopup'), checkboxLabel: i18n.t('deleteCommunityCheckbox') },
          i18n.t('delete_event'),
          () => void deleteEvent(),
        ),
    },
  ].filter((option) => option !== false);
  return {
    isDeleting,
    hasOptions: options.length > 0,
    // An owner has the delete option, so the last index is the one for it: with invite, edit and
    // delete that is 2. For others -1 points at no option.
    openActionSheet: () =>
      ActionSheet.open(options, isOwner ? options.length - 1 : -1, undefined, navigation),
  };
}
