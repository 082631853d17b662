/*
 * Turns an id into what a row of friends and family shows and does. The id is looked up among the
 * suggestions or among the sent invitations, and the two kinds of record are brought into one
 * shape, from which name, description and icon follow. A press sends an invitation for a suggested
 * person, or opens a sheet that offers to delete an existing one. The reducer then changes the
 * record, and the row follows through its selectors.
 */
import { selectors as core } from '@/core';
import { withLogic } from '@/core/logic';
import type { AppNavigation } from '@/core/navigationRef';
import { useAppDispatch, useAppSelector } from '@/core/state';
import { useSubmit } from '@/core/hooks/useSubmit';
import { useTranslator } from '@/core/hooks/useTranslator';
import { htmlDecode } from '@/core/utils/parsers';
import { getUserName } from '@/core/utils/userName';
import type { Translator } from '@/i18n';
import { baseColors } from '@/theme';
import { ActionSheet } from '@/ui';

import * as actions from '../actions';
import { USER_CHECK_ICON, USER_PLUS_ICON } from '../constants';
import * as selectors from '../selectors';
import type { Id, Invitee, PlatformInvitation, PlatformUser } from '../types';

export interface PlatformUserItemProps {
  /** Of a suggested person; of the invitation, where somebody has accepted one. */
  userId: Id;
  /**
   * Says what userId stands for: the id of a suggested person if true, the id of an invitation if
   * false or left out.
   */
  isSuggestedUser?: boolean;
  navigation?: AppNavigation;
  hasBorder?: boolean;
  /** The tour of friends and family points at this row's icon. */
  hasIconRef?: boolean;
}

/** What a row needs of either record. */
interface Row {
  person: PlatformUser | Invitee;
  companyId?: Id | null;
  profileId?: Id | null;
  shared: Pick<PlatformUser, 'challenges' | 'groups' | 'events'>;
}

/**
 * A suggestion carries the shared lists itself, so the same object serves as person and as shared.
 */
const ofSuggestion = (user: PlatformUser): Row => ({
  person: user,
  companyId: user.company_id,
  profileId: user.id,
  shared: user,
});

/**
 * An invitation without an invitee gives an empty person. Its type doesn't declare the shared
 * lists, hence the cast; where they are absent, sharedText returns an empty string.
 */
const ofInvitation = (invitation: PlatformInvitation): Row => ({
  person: invitation.invitee ?? {},
  companyId: invitation.invitee?.companyId,
  profileId: invitation.inviteeUserId,
  shared: invitation as Row['shared'],
});

/**
 * The location decides: "Sales" and "Oslo" give "Sales, Oslo", a location alone gives "Oslo", and
 * a department alone gives an empty string.
 */
const placeOf = ({ department, location }: Row['person']): string =>
  location ? [department, location].filter(Boolean).join(', ') : '';

/**
 * Names the first shared thing, with challenges before groups before events, and counts the
 * others: one challenge and two groups give the challenge's name and n = 2.
 */
function sharedText(i18n: Translator, { challenges, groups, events }: Row['shared']): string {
  const all = [...(challenges ?? []), ...(groups ?? []), ...(events ?? [])];
  const entityName = all[0]?.name;
  if (!entityName) return '';
  if (all.length === 1) return i18n.t('invitation.youAreBoth', { entityName });
  return i18n.t('invitation.youAreBothMore', { entityName, n: all.length - 1 });
}

const stay = () => {};

export const WithPlatformUserItemBase = withLogic(function usePlatformUserItem({
  userId,
  isSuggestedUser = false,
  navigation,
}: PlatformUserItemProps) {
  const i18n = useTranslator();
  const dispatch = useAppDispatch();
  // Hooks can't be called conditionally, so both lookups run on each render and the one that
  // doesn't apply yields undefined.
  const suggested = useAppSelector((state) =>
    isSuggestedUser ? selectors.getPlatformUser(state, userId) : undefined,
  );
  const accepted = useAppSelector((state) =>
    isSuggestedUser ? undefined : selectors.getAcceptedPlatformUser(state, userId),
  );
  // The flags are kept by id, and userId is the very id that the matching request is sent with:
  // the person's for sending, the invitation's for deleting.
  const isLoading = useAppSelector((state) =>
    isSuggestedUser
      ? selectors.isSendingPlatformInvitation(state, userId)
      : selectors.isDeletingPlatformInvitation(state, userId),
  );
  const ownCompanyId = useAppSelector(core.getCurrentUserCompanyId);
  const { send } = useSubmit(stay, { canRepeat: true });

  const row = suggested ? ofSuggestion(suggested) : accepted && ofInvitation(accepted);
  const { person = {}, companyId, profileId, shared = {} } = row ?? {};
  // Ids are compared as text, so 7 and "7" match. A member without a company shares it with
  // nobody.
  const isSameCompany = Boolean(ownCompanyId) && String(ownCompanyId) === String(companyId ?? '');
  const place = placeOf(person);
  // A row that comes from an invitation counts as added; a suggestion does once is_invited is true
  // or 1.
  const isAdded = !isSuggestedUser || Boolean(suggested?.is_invited);

  const remove = () => {
    // The assertion holds because remove is handed out only inside the check for accepted in
    // onPressIcon.
    const { id, invitee } = accepted!;
    send(() => dispatch(actions.deletePlatformInvitation(id, invitee?.firstname)));
  };
  const onPressIcon = () => {
    // For a suggestion that is already invited neither branch applies, so a press does nothing.
    if (suggested && !isAdded) {
      send(() => dispatch(actions.sendPlatformInvitations(suggested.email, suggested.id)));
    }
    if (accepted) {
      const option = { title: i18n.t('friendsAndFamily.removeOption'), onPress: remove };
      ActionSheet.open([option], 0, undefined, navigation);
    }
  };
  // Somebody from the member's own company is described by place alone, even if that is empty;
  // others by what they share with the member and, failing that, by place.
  return {
    isHeld: Boolean(row),
    name: getUserName(person),
    imageUrl: person.imageUrl,
    profileId,
    isSameCompany,
    description: htmlDecode(isSameCompany ? place : sharedText(i18n, shared) || place),
    iconProps: isAdded
      ? { name: USER_CHECK_ICON, color: baseColors.black }
      : { name: USER_PLUS_ICON, color: baseColors.secondary },
    iconLabel: i18n.t(
      isAdded ? 'invitation.addedFriendsAndFamily' : 'invitation.tapToAddFriendsAndFamily',
    ),
    isLoading,
    onPressIcon,
  };
});
