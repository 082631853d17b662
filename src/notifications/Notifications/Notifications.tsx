import { useCallback } from 'react';
import { StyleSheet, View } from 'react-native';

import { baseColors, BELL_ICON, spacing } from '@/theme';
import {
  BlockingLoading,
  EmptyListSimple,
  Icon,
  ListLoading,
  LoadingFailed,
  TitledList,
} from '@/ui';

import { NotificationItem } from '../NotificationItem';
import type { NotificationRecord } from '../types';

import { WithNotificationsBase } from './useNotifications';

const keyExtractor = ({ notificationId }: NotificationRecord) => String(notificationId);

/** The notification centre: all that the member has been told, newest first. */
export const Notifications = WithNotificationsBase(function Notifications(props) {
  const { navigation, notifications, isLoading, markAsClicked, performAction } = props;
  const renderItem = useCallback(
    ({ item }: { item: NotificationRecord }) => (
      <NotificationItem info={item} markAsClicked={markAsClicked} action={performAction} />
    ),
    [markAsClicked, performAction],
  );
  return (
    <View style={[styles.screen, { backgroundColor: baseColors.white }]}>
      <TitledList
        title={props.title}
        navigation={navigation}
        testID="notifications:id/list"
        data={isLoading ? [] : notifications}
        keyExtractor={keyExtractor}
        renderItem={renderItem}
        refreshing={false}
        onRefresh={props.loadData}
        onEndReached={props.loadMoreContent}
        onEndReachedThreshold={0.1}
        ListEmptyComponent={
          isLoading || props.hasFailed ? null : (
            <EmptyListSimple
              message={props.emptyMessage}
              icon={
                <Icon name={BELL_ICON} type="light" size={spacing.s9} color={baseColors.grey50} />
              }
            />
          )
        }
        ListFooterComponent={props.hasFailed ? <LoadingFailed onRetry={props.retry} /> : null}
      />
      {isLoading && <ListLoading color={baseColors.grey40} style={styles.loading} />}
      <BlockingLoading isLoading={props.isMarkingAll} />
    </View>
  );
});

const styles = StyleSheet.create({
  screen: { flex: 1 },
  loading: { position: 'absolute', top: spacing.s11, left: 0, right: 0 },
});
