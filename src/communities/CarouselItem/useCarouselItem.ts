import type { StyleProp, ViewStyle } from 'react-native';

import { withLogic } from '@/core/logic';
import type { AppNavigation } from '@/core/navigationRef';
import { useAppSelector } from '@/core/state';
import { useTranslator } from '@/core/hooks/useTranslator';

import { inviterOf, pictureOf } from '../picture';
import * as selectors from '../selectors';
import type { Community, Id } from '../types';

export interface CarouselItemProps {
  id: Id;
  join?: (community: Community, isInvitation: boolean) => void;
  onPressSingle?: (id: Id) => void;
  /** Tells who has invited the member, and lets them accept. */
  isInvitationCarousel?: boolean;
  navigation: AppNavigation;
  mainContainerStyle?: StyleProp<ViewStyle>;
}

export const WithCarouselItemBase = withLogic(function useCarouselItem({
  id,
  join,
  onPressSingle,
  isInvitationCarousel = false,
}: CarouselItemProps) {
  const i18n = useTranslator();
  const community = useAppSelector((state) => selectors.getSingleCommunity(state, id));
  const isJoining = useAppSelector((state) => selectors.isJoiningCommunity(state, id));
  const inviter = inviterOf(community);
  return {
    community,
    picture: pictureOf(community),
    inviter: isInvitationCarousel && community?.isInvitation ? inviter : undefined,
    isInvitation: isInvitationCarousel && Boolean(community?.isInvitation),
    invitationType: i18n.t('invitationCommunity'),
    joinLabel: i18n.t('join'),
    isJoining,
    open: () => community && onPressSingle?.(community.id),
    accept: () => community && !isJoining && join?.(community, true),
  };
});
