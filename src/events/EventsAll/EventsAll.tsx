import { isValidElement, useCallback, useEffect, type ReactElement } from 'react';
import { StyleSheet, View } from 'react-native';

import { useEffectEvent } from '@/core/hooks/useEffectEvent';
import { baseColors, spacing } from '@/theme';
import {
  ListLoadingControlled,
  LoadingFailed,
  NotAvailableContent,
  renderBackButton,
  renderCustomButton,
  ScrollableTabs,
  Text,
  TitledList,
} from '@/ui';

import { EventListItem } from '../EventListItem';
import { Events } from '../Events';
import type { Event } from '../types';

import { WithEventsAllBase } from './useEventsAll';

const PLUS_SIZE = 20;

/** An event, or a part of the screen that scrolls with the rows. */
type Row = Event | ReactElement;

const keyExtractor = (row: Row) => String(isValidElement(row) ? row.key : row.eventId);
/** The tabs, behind the list's header. */
const STICKY = [1];

const Separator = ({ leadingItem }: { leadingItem: Row }) =>
  isValidElement(leadingItem) ? null : (
    <View style={[styles.line, { backgroundColor: baseColors.grey80 }]} />
  );

/** Everybody's events, and the member's own. */
export const EventsAll = WithEventsAllBase(function EventsAll(props) {
  const { i18n, navigation, events, placeholder } = props;
  const create = useEffectEvent(props.create);
  useEffect(() => {
    renderBackButton(navigation);
    renderCustomButton(navigation, 'plus', true, PLUS_SIZE, () => create());
  }, [navigation]);
  const renderItem = useCallback(
    ({ item }: { item: Row }) =>
      isValidElement(item) ? item : <EventListItem event={item} navigation={navigation} />,
    [navigation],
  );
  const rows: Row[] = [
    <View key="tabs" style={{ backgroundColor: baseColors.white }}>
      <ScrollableTabs
        tabs={props.tabs}
        activeTab={props.selectedTab}
        onPress={props.selectActiveTab}
      />
    </View>,
    <View key={`section ${props.selectedTab}`}>
      {placeholder ? (
        <View style={styles.placeholder}>
          <Text size="lgMedium">{i18n.t('no_events')}</Text>
          <NotAvailableContent text={placeholder} />
        </View>
      ) : null}
      {props.hasFailed && <LoadingFailed onRetry={props.reload} />}
      {props.sections.map((section) => (
        <Events key={section.type} {...section} navigation={navigation} />
      ))}
      {events.length > 0 && (
        <Text role="heading" size="xlBold" style={styles.heading}>
          {i18n.t('allCommunities')}
        </Text>
      )}
    </View>,
    ...events,
  ];
  return (
    <TitledList
      title={i18n.t('events')}
      navigation={navigation}
      testID="events:id/all"
      data={rows}
      keyExtractor={keyExtractor}
      renderItem={renderItem}
      ItemSeparatorComponent={Separator}
      stickyHeaderIndices={STICKY}
      refreshing={props.isRefreshing}
      onRefresh={props.refresh}
      onEndReached={props.loadMore}
      onEndReachedThreshold={0.5}
      ListFooterComponent={<ListLoadingControlled isLoading={props.isLoading} />}
    />
  );
});

const styles = StyleSheet.create({
  placeholder: { alignItems: 'center', paddingTop: spacing.s10 },
  heading: { marginLeft: spacing.s3, marginTop: spacing.s3 },
  line: { height: 1 },
});
