import { useCallback, useRef } from 'react';
import { StyleSheet, View } from 'react-native';

import { SCROLL_DELAY } from '@/core/constants';
import { baseColors, BELL_ICON, commonPadding, spacing } from '@/theme';
import {
  BlockingLoading,
  EmptyListSimple,
  FixedHeader,
  Icon,
  List,
  ListLoading,
  type FixedHeaderHandle,
} from '@/ui';

import { NotificationItem } from '../NotificationItem';
import type { NotificationRecord } from '../types';

import { WithNotificationsBase } from './useNotifications';

const keyExtractor = ({ notificationId }: NotificationRecord) => String(notificationId);

/** The notification centre: all that the member has been told, newest first. */
export const Notifications = WithNotificationsBase(function Notifications(props) {
  const { navigation, notifications, isLoading, markAsClicked, performAction } = props;
  const header = useRef<FixedHeaderHandle>(null);
  const renderItem = useCallback(
    ({ item }: { item: NotificationRecord }) => (
      <NotificationItem info={item} markAsClicked={markAsClicked} action={performAction} />
    ),
    [markAsClicked, performAction],
  );
  return (
    <View style={[styles.screen, { backgroundColor: baseColors.white }]}>
      <List
        testID="notifications:id/list"
        data={isLoading ? [] : notifications}
        keyExtractor={keyExtractor}
        renderItem={renderItem}
        refreshing={false}
        onRefresh={props.loadData}
        onEndReached={props.loadMoreContent}
        onEndReachedThreshold={0.1}
        onScroll={(event) => header.current?.onScroll(event)}
        scrollEventThrottle={SCROLL_DELAY}
        ListHeaderComponent={
          <FixedHeader
            title={props.title}
            navigation={navigation}
            onRef={(handle) => {
              header.current = handle;
            }}
            style={styles.title}
          />
        }
        ListEmptyComponent={
          isLoading ? null : (
            <EmptyListSimple
              message={props.emptyMessage}
              icon={
                <Icon name={BELL_ICON} type="light" size={spacing.s9} color={baseColors.grey50} />
              }
            />
          )
        }
      />
      {isLoading && <ListLoading color={baseColors.grey40} style={styles.loading} />}
      <BlockingLoading isLoading={props.isMarkingAll} />
    </View>
  );
});

const styles = StyleSheet.create({
  screen: { flex: 1 },
  title: { paddingHorizontal: commonPadding },
  loading: { position: 'absolute', top: spacing.s11, left: 0, right: 0 },
});
