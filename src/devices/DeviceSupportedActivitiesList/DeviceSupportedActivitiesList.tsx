import { StyleSheet } from 'react-native';

import { SCROLL_DELAY } from '@/core/constants';
import { baseColors, commonPadding, layoutStyle, spacing } from '@/theme';
import { FixedHeader, List, ListItem, Text, useFixedHeader } from '@/ui';

import { WithDeviceSupportedActivitiesListBase } from './useDeviceSupportedActivitiesList';

const renderItem = ({ item }: { item: string }) => (
  <ListItem wrapperStyle={layoutStyle.listItemBig} hideChevron>
    <Text size="smRegular">{item}</Text>
  </ListItem>
);

/** What an app or device records by itself. */
export const DeviceSupportedActivitiesList = WithDeviceSupportedActivitiesListBase(
  function DeviceSupportedActivitiesList({ title, activities, navigation }) {
    const header = useFixedHeader();
    return (
      <List
        data={activities}
        keyExtractor={String}
        renderItem={renderItem}
        onScroll={header.onScroll}
        scrollEventThrottle={SCROLL_DELAY}
        ListHeaderComponent={
          <FixedHeader title={title} navigation={navigation} onRef={header.onRef} />
        }
        style={{ backgroundColor: baseColors.white }}
        contentContainerStyle={styles.content}
      />
    );
  },
);

const styles = StyleSheet.create({
  content: { paddingHorizontal: commonPadding, paddingBottom: spacing.s7 },
});
