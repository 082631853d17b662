import type { StyleProp, ViewStyle } from 'react-native';

import { withLogic } from '@/core/logic';
import type { AppNavigation } from '@/core/navigationRef';
import { useTranslator } from '@/core/hooks/useTranslator';
import { getUserName, type NamedUser } from '@/core/utils/userName';

import type { Id } from '../types';

export interface InvitationProps {
  invitedBy: NamedUser & {
    id?: Id;
    image_url?: string | null;
    profile_image_url?: string | null;
  };
  /** What the member is invited to, in words. */
  type: string;
  /** With it the inviter's profile opens. */
  navigation?: AppNavigation;
  mainContainerStyle?: StyleProp<ViewStyle>;
}

export const WithInvitationBase = withLogic(function useInvitation({
  invitedBy,
  type,
}: InvitationProps) {
  const name = getUserName(invitedBy);
  return {
    name,
    imageUrl: invitedBy.image_url || invitedBy.profile_image_url,
    message: `${name} ${useTranslator().t('invitationReceivedMessage')} ${type}`,
  };
});
