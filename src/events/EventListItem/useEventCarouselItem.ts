import type { ImageSource } from 'expo-image';

import { useTranslator } from '@/core/hooks/useTranslator';
import { withLogic } from '@/core/logic';
import type { AppNavigation } from '@/core/navigationRef';
import { isAfterDeadline } from '@/core/utils/entitiesHelper';
import { getImageProp } from '@/core/utils/images';

import { startText } from '../services';
import type { Event, Id } from '../types';

export interface EventCarouselItemProps {
  item: Event;
  /** Tells who has invited the member. */
  isInvitation?: boolean;
  onPressSingle: (id: Id) => void;
  navigation: AppNavigation;
}

export const WithEventListItemBase = withLogic(function useEventCarouselItem({
  item,
  onPressSingle,
}: EventCarouselItemProps) {
  useTranslator();
  const { eventDateTime, eventInviters, isMember } = item;
  const inviter = eventInviters?.[0];
  return {
    fullEventDate: eventDateTime ? startText(eventDateTime) : '',
    picture: getImageProp(item.eventImageURL) as ImageSource,
    invitedBy: inviter && {
      id: inviter.userId,
      image_url: inviter.imageURL ?? undefined,
      preferredName: inviter.preferredName,
      firstname: inviter.firstName,
      lastname: inviter.lastName,
    },
    isAttendedEvent: Boolean(isMember) && !isAfterDeadline(eventDateTime),
    open: () => onPressSingle(item.eventId),
  };
});
