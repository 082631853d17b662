import { memo } from 'react';
import { StyleSheet, View } from 'react-native';

import { useTranslator } from '@/core/hooks/useTranslator';
import { withLogic } from '@/core/logic';
import type { AppNavigation } from '@/core/navigationRef';
import { ROUTES } from '@/core/routes';
import { listItemImageSize, spacing } from '@/theme';
import { ExploreItemMembers, ExploreItemMeta, ExploreItemTitle, TouchableItem } from '@/ui';

import { EventBonus } from '../EventBonus';
import { dayAndTime } from '../services';
import type { Event } from '../types';

interface Props {
  event: Event;
  navigation: AppNavigation;
}

const WithEventListItemBase = withLogic(function useEventListItem({ event, navigation }: Props) {
  useTranslator();
  const { eventId, eventDateTime } = event;
  return {
    fullEventDate: eventDateTime ? dayAndTime(eventDateTime) : '',
    open: () => navigation.push(ROUTES.eventDetails(), { itemId: eventId }),
  };
});

/** An event as a row of a list. */
export const EventListItem = memo(
  WithEventListItemBase(function EventListItem({ event, navigation, fullEventDate, open }) {
    return (
      <TouchableItem
        navigation={navigation}
        accessibilityTag={`eventRow/${event.eventId}`}
        onPressSingle={open}
        image={event.eventImageURL ? { uri: event.eventImageURL } : undefined}
        imageWidth={listItemImageSize}
        imageHeight={listItemImageSize}
        hasShadow={Boolean(event.eventImageURL)}
        mainContainerStyle={styles.item}
        innerContainerStyle={styles.row}
      >
        <View style={styles.texts}>
          <ExploreItemMeta iconName="calendar-alt" text={fullEventDate} />
          <ExploreItemTitle text={event.eventName} />
          <ExploreItemMembers
            members={event.eventAttendees}
            numParticipants={event.numEventAttendees}
            isEvent
          />
          <EventBonus eventId={event.eventId} navigation={navigation} />
        </View>
      </TouchableItem>
    );
  }),
);

const styles = StyleSheet.create({
  item: { margin: spacing.s3 },
  row: { flexDirection: 'row' },
  texts: { flex: 1 },
});
