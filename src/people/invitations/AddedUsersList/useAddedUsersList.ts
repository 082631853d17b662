import type { StyleProp, ViewStyle } from 'react-native';

import { withLogic } from '@/core/logic';
import { useTranslator } from '@/core/hooks/useTranslator';

import { nameOf, type Entry, type ToggleMember } from '../InvitationItem';
import type { InvitableUser } from '../types';

export interface AddedUsersListProps {
  data?: Entry[];
  removeUserHandler: ToggleMember;
  /** While a search is typed or runs. */
  showLoader?: boolean;
  isUserInvitation?: boolean;
  mainContainerStyles?: StyleProp<ViewStyle>;
}

export interface AddedUserItemProps {
  item: Entry;
  removeUserHandler: ToggleMember;
  isUserInvitation?: boolean;
  mainContainerStyle?: StyleProp<ViewStyle>;
}

export const WithAddedUsersList = withLogic((_: AddedUsersListProps) => ({
  i18n: useTranslator(),
}));

export const WithAddedUserItem = withLogic(function useAddedUserItem({
  item,
  removeUserHandler,
  isUserInvitation = true,
}: AddedUserItemProps) {
  const i18n = useTranslator();
  return {
    name: nameOf(item, isUserInvitation),
    avatarUrl: (item as InvitableUser).avatarUrl,
    removeLabel: i18n.t('remove'),
    remove: () => removeUserHandler(item, true),
  };
});
