import { useCallback } from 'react';
import { StyleSheet } from 'react-native';

import { CAROUSEL_ITEM_TYPES, MAX_SLIDES_COUNT } from '@/core/constants';
import { spacing, windowSize } from '@/theme';
import { Carousel, CreateEntity, ListLoading } from '@/ui';

import { EVENT_ENTITY_TYPES } from '../constants';
import { EventCarouselItem } from '../EventListItem';
import type { Event } from '../types';

import { WithEventsBase } from './useEvents';

const SPINNER_HEIGHT = 300;
const CALENDAR = require('../../../assets/pictures/calendar.png') as number;

/** The first events of one list as cards. */
export const Events = WithEventsBase(function Events(props) {
  const { type, navigation, eventsList, isLoading = {}, isLoadingItems, isExploreLoading } = props;
  const { open, isInvitation, noEvents, viewAll } = props;
  const renderItem = useCallback(
    ({ item }: { item: Event }) => (
      <EventCarouselItem
        item={item}
        isInvitation={isInvitation}
        onPressSingle={open}
        navigation={navigation}
      />
    ),
    [isInvitation, navigation, open],
  );
  if (type === EVENT_ENTITY_TYPES.USER && isLoadingItems) return null;
  if (isLoading.loading && isLoading.showSpinner) return <ListLoading style={styles.loading} />;
  if (eventsList.length || isExploreLoading) {
    return (
      <Carousel
        type={CAROUSEL_ITEM_TYPES.EVENTS}
        title={props.title}
        viewAllPress={viewAll}
        items={eventsList.slice(0, MAX_SLIDES_COUNT)}
        renderItem={renderItem}
        isLoading={isLoading.loading || isLoadingItems}
        hasLoadingSkeleton
        firstItem={props.firstItem}
        onSnapToItem={props.onSnapToItem}
        separator
      />
    );
  }
  if (!props.isAllType || props.hasFailed) return null;
  return (
    <CreateEntity
      entityName={props.title}
      image={CALENDAR}
      title={noEvents.title}
      subtitle={noEvents.subtitle}
      buttonLabel={noEvents.button}
      buttonHandler={props.create}
      viewAllPress={viewAll}
    />
  );
});

const styles = StyleSheet.create({
  loading: { height: SPINNER_HEIGHT, width: windowSize.width, marginVertical: spacing.s3 },
});
