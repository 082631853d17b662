import type { StyleProp, ViewStyle } from 'react-native';

import { withLogic } from '@/core/logic';
import { useTranslator } from '@/core/hooks/useTranslator';
import { getUserName } from '@/core/utils/userName';
import { baseColors } from '@/theme';

import type { InvitableUser } from '../types';

/** A department or a region. */
export interface Unit {
  id?: number | string;
  label?: string;
}

/** What the invitation list offers and picks. */
export type Entry = InvitableUser | Unit;

export type ToggleMember = (entry: Entry, wasSelected: boolean) => void;

export const nameOf = (entry: Entry, isUserInvitation: boolean): string =>
  isUserInvitation ? getUserName(entry as InvitableUser) : ((entry as Unit).label ?? '');

export interface InvitationItemProps {
  item: Entry;
  onToggle: ToggleMember;
  isSelected: boolean;
  isUserInvitation?: boolean;
  containerStyles?: StyleProp<ViewStyle>;
}

export const WithInvitationItemBase = withLogic(function useInvitationItem({
  item,
  onToggle,
  isSelected,
  isUserInvitation = true,
}: InvitationItemProps) {
  const i18n = useTranslator();
  const { avatarUrl, department, location } = item as InvitableUser;
  return {
    name: nameOf(item, isUserInvitation),
    avatarUrl,
    description: isUserInvitation
      ? `${department || i18n.t('no_department')} | ${location || i18n.t('no_location')}`
      : undefined,
    markColor: isSelected ? baseColors.primary : baseColors.secondary,
    toggle: () => onToggle(item, isSelected),
  };
});
