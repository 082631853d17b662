import { useCallback, useEffect } from 'react';
import { StyleSheet, View } from 'react-native';

import { useEffectEvent } from '@/core/hooks/useEffectEvent';
import { baseColors, layoutStyle } from '@/theme';
import { ListEnd, LoadingFailed, renderBackButton, TitledList } from '@/ui';

import { EventListItem } from '../EventListItem';
import type { Event } from '../types';

import { WithEventsListBase } from './useEventsList';

const keyExtractor = ({ eventId }: Event) => String(eventId);
const Separator = () => <View style={[styles.line, { backgroundColor: baseColors.grey80 }]} />;

/** Every event of one list. */
export const EventsList = WithEventsListBase(function EventsList(props) {
  const { navigation, title, events, isLoading } = props;
  const back = useEffectEvent(props.back);
  useEffect(() => renderBackButton(navigation, () => back()), [navigation]);
  const renderItem = useCallback(
    ({ item }: { item: Event }) => <EventListItem event={item} navigation={navigation} />,
    [navigation],
  );
  if (!events.length) {
    if (props.hasFailed) return <LoadingFailed onRetry={props.retry} />;
    return <View style={layoutStyle.flex1} />;
  }
  return (
    <TitledList
      title={title}
      navigation={navigation}
      testID="events:id/list"
      data={events}
      keyExtractor={keyExtractor}
      renderItem={renderItem}
      ItemSeparatorComponent={Separator}
      refreshing={props.isRefreshing}
      onRefresh={props.reload}
      onEndReached={props.loadMore}
      onEndReachedThreshold={0.5}
      ListFooterComponent={<ListEnd {...props} isLoading={isLoading && props.hasMore} />}
    />
  );
});

const styles = StyleSheet.create({
  line: { height: 1 },
});
