/*
 * Derives what the header shows from the stored event, and supplies the actions for joining and
 * for opening the list of attendees. An event that isn't in the store is read as an empty one, so
 * the texts still have values and joining isn't offered.
 */
import dayjs from 'dayjs';

import { selectors as core } from '@/core';
import { DATE_FORMATS } from '@/core/constants';
import { useTranslator } from '@/core/hooks/useTranslator';
import { withLogic } from '@/core/logic';
import { navigateFrom, type AppNavigation } from '@/core/navigationRef';
import { ROUTES } from '@/core/routes';
import { useAppDispatch, useAppSelector } from '@/core/state';
import { tracker } from '@/core/tracker';
import { getInvitedByText, isAfterDeadline } from '@/core/utils/entitiesHelper';
import { getUserName } from '@/core/utils/userName';
import type { FixedHeaderHandle } from '@/ui';

import * as actions from '../actions';
import * as selectors from '../selectors';
import { eventStartEndString } from '../services';
import type { Event, Id } from '../types';

interface Props {
  itemId: Id;
  navigation: AppNavigation;
  onRef: (header: FixedHeaderHandle | null) => void;
  changeNavigationStyle: (isPassed: boolean) => void;
}

const NO_EVENT: Partial<Event> = {};

export const WithEventHeaderBase = withLogic(function useEventHeader(props: Props) {
  const { itemId, navigation } = props;
  const i18n = useTranslator();
  const dispatch = useAppDispatch();
  const event = useAppSelector((state) => selectors.getEvent(state, itemId));
  const item = event ?? NO_EVENT;
  // The page's own id steps in if the item has none, so both actions have an id to work with.
  const { eventId = itemId, eventDateTime, owner, isMember, eventInviters } = item;
  const { numEventAttendees: num = 0 } = item;
  // Measured against eventDateTime, the time in the date box, and not against the end time.
  const isEnded = isAfterDeadline(eventDateTime);
  const isUserRole = useAppSelector(core.isUserRole);
  // As after leaving: only those whom somebody has invited come in.
  const isClosed = Boolean(item.isPrivate) && item.isInvitation === 0 && isUserRole;
  // Empty without a date, because dayjs would take undefined for today and show a wrong day.
  const eventTime = (format: 'month' | 'day') =>
    eventDateTime ? dayjs(eventDateTime).format(DATE_FORMATS[format]) : '';
  const ownerName = owner ? getUserName(owner) : '';
  // Joining needs a known event, no membership, a date not yet past and an event that isn't
  // closed. Only an isInvitation of exactly 0 closes a private event, and only for the user role.
  // A count of 1 has its own text, while 0 and 5 share the other.
  return {
    item,
    month: eventTime('month'),
    day: eventTime('day'),
    createdByText: ownerName && `${i18n.t('created_by')} ${ownerName}`,
    eventType: i18n.t(item.isPrivate ? 'private' : 'public'),
    canJoin: Boolean(event) && !isMember && !isEnded && !isClosed,
    joinLabel: i18n.t('joinEventDetail'),
    isJoiningEvent: useAppSelector((state) => selectors.isJoiningEvent(state, itemId)),
    attendees: useAppSelector((state) => selectors.getAttendees(state, itemId)),
    numMembersText:
      num === 1 ? i18n.t('oneEventAttendee') : i18n.t('multipleEventAttendees', { num }),
    invitedByText: isMember || !eventInviters?.length ? '' : getInvitedByText(eventInviters),
    eventStartEndString: eventStartEndString(event),
    openMembers: () => navigateFrom(navigation, ROUTES.eventMembers(), { eventId }),
    // Logged before the request goes out, so attempts that fail are counted too.
    joinEvent() {
      tracker.logEvent('join_event', { id: eventId, stream: false });
      void dispatch(actions.joinEvent(eventId));
    },
  };
});
