import { StyleSheet, View } from 'react-native';

import { baseColors, commonPadding, spacing } from '@/theme';
import { List, ListLoading, LoadingFailed, Text } from '@/ui';

import { DeviceItem } from '../DeviceItem';
import type { AppsDevice } from '../types';

import { WithAppsDevicesListBase } from './useAppsDevicesList';

/** A device, or the title above some. */
type Row = AppsDevice | string;

const keyExtractor = (row: Row) => (typeof row === 'string' ? row : String(row.vendorId));

/** What the member has connected, and what they could connect. */
export const AppsDevicesList = WithAppsDevicesListBase(function AppsDevicesList(props) {
  const { navigation, sections, titleOf, onDeviceDetails } = props;
  const band = { backgroundColor: baseColors.grey85, borderColor: baseColors.grey80 };
  return (
    <List<Row>
      testID="devices:id/list"
      data={sections.flatMap(({ data }) => [titleOf(data), ...data])}
      keyExtractor={keyExtractor}
      renderItem={({ item }) =>
        typeof item === 'string' ? (
          <View style={[styles.band, band]}>
            <Text size="smMedium" color={baseColors.grey40}>
              {item}
            </Text>
          </View>
        ) : (
          <DeviceItem
            vendorId={item.vendorId}
            navigation={navigation}
            onDeviceDetails={onDeviceDetails}
          />
        )
      }
      ListHeaderComponent={props.header}
      ListEmptyComponent={
        props.isLoading ? (
          <ListLoading />
        ) : props.hasFailed ? (
          <LoadingFailed onRetry={props.load} />
        ) : null
      }
      onScroll={props.onScroll}
      contentContainerStyle={styles.content}
    />
  );
});

const styles = StyleSheet.create({
  content: { paddingBottom: spacing.s7 },
  band: {
    paddingHorizontal: commonPadding,
    paddingVertical: spacing.s1,
    borderTopWidth: 1,
    borderBottomWidth: 1,
  },
});
