import { Fragment, useCallback, useEffect } from 'react';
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

const keyExtractor = ({ eventId }: Event) => String(eventId);
const Separator = () => <View style={[styles.line, { backgroundColor: baseColors.grey80 }]} />;

/** Everybody's events, and the member's own. */
export const EventsAll = WithEventsAllBase(function EventsAll(props) {
  const { i18n, navigation, events, placeholder } = props;
  const create = useEffectEvent(props.create);
  useEffect(() => {
    renderBackButton(navigation);
    renderCustomButton(navigation, 'plus', true, PLUS_SIZE, () => create());
  }, [navigation]);
  const renderItem = useCallback(
    ({ item }: { item: Event }) => <EventListItem event={item} navigation={navigation} />,
    [navigation],
  );
  return (
    <TitledList
      title={i18n.t('events')}
      navigation={navigation}
      testID="events:id/all"
      data={events}
      keyExtractor={keyExtractor}
      renderItem={renderItem}
      ItemSeparatorComponent={Separator}
      refreshing={props.isRefreshing}
      onRefresh={props.refresh}
      onEndReached={props.loadMore}
      onEndReachedThreshold={0.5}
      pinned={
        <View style={{ backgroundColor: baseColors.white }}>
          <ScrollableTabs
            tabs={props.tabs}
            activeTab={props.selectedTab}
            onPress={props.selectActiveTab}
          />
        </View>
      }
      belowPinned={
        <Fragment key={props.selectedTab}>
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
        </Fragment>
      }
      ListFooterComponent={<ListLoadingControlled isLoading={props.isLoading} />}
    />
  );
});

const styles = StyleSheet.create({
  placeholder: { alignItems: 'center', paddingTop: spacing.s10 },
  heading: { marginLeft: spacing.s3, marginTop: spacing.s3 },
  line: { height: 1 },
});
