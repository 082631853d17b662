import { SectionList, StyleSheet, View } from 'react-native';

import { SCROLL_DELAY } from '@/core/constants';
import { baseColors, commonPadding, spacing } from '@/theme';
import { ListLoading, LoadingFailed, Text } from '@/ui';

import { DeviceItem } from '../DeviceItem';
import type { AppsDevice } from '../types';

import { WithAppsDevicesListBase } from './useAppsDevicesList';

const keyExtractor = ({ vendorId }: AppsDevice) => String(vendorId);

/** What the member has connected, and what they could connect. */
export const AppsDevicesList = WithAppsDevicesListBase(function AppsDevicesList(props) {
  const { navigation, sections, titleOf, onDeviceDetails } = props;
  const band = { backgroundColor: baseColors.grey85, borderColor: baseColors.grey80 };
  return (
    <SectionList
      testID="devices:id/list"
      sections={sections}
      keyExtractor={keyExtractor}
      renderItem={({ item }) => (
        <DeviceItem
          vendorId={item.vendorId}
          navigation={navigation}
          onDeviceDetails={onDeviceDetails}
        />
      )}
      renderSectionHeader={({ section }) => (
        <View style={[styles.band, band]}>
          <Text size="smMedium" color={baseColors.grey40}>
            {titleOf(section.data)}
          </Text>
        </View>
      )}
      stickySectionHeadersEnabled={false}
      showsVerticalScrollIndicator={false}
      initialNumToRender={12}
      ListHeaderComponent={props.header}
      ListEmptyComponent={
        props.isLoading ? (
          <ListLoading />
        ) : props.hasFailed ? (
          <LoadingFailed onRetry={props.load} />
        ) : null
      }
      onScroll={props.onScroll}
      scrollEventThrottle={SCROLL_DELAY}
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
