import { StyleSheet } from 'react-native';

import { SCROLL_DELAY } from '@/core/constants';
import { appFonts, baseColors, commonPadding, spacing } from '@/theme';
import { FixedHeader, List, ListItem, useFixedHeader } from '@/ui';

import { WithDeviceSupportedActivitiesListBase } from './useDeviceSupportedActivitiesList';

const renderItem = ({ item }: { item: string }) => (
  <ListItem title={item} titleStyle={appFonts.smRegular} bottomDivider hideChevron />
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
          <FixedHeader
            title={title}
            navigation={navigation}
            onRef={header.onRef}
            style={styles.title}
          />
        }
        style={{ backgroundColor: baseColors.white }}
        contentContainerStyle={styles.content}
      />
    );
  },
);

const styles = StyleSheet.create({
  content: { paddingBottom: spacing.s7 },
  title: { paddingHorizontal: commonPadding },
});
