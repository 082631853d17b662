/*
 * Lists the names of the activities a device supports under a title, both supplied by the hook.
 */
import { StyleSheet } from 'react-native';

import { appFonts, spacing } from '@/theme';
import { ListItem, TitledList } from '@/ui';

import { WithDeviceSupportedActivitiesListBase } from './useDeviceSupportedActivitiesList';

/**
 * Kept outside the component so that the list gets the same function on each render.
 */
const renderItem = ({ item }: { item: string }) => (
  <ListItem title={item} titleStyle={appFonts.smRegular} bottomDivider hideChevron />
);

/** What an app or device records by itself. */
export const DeviceSupportedActivitiesList = WithDeviceSupportedActivitiesListBase(
  function DeviceSupportedActivitiesList({ title, activities, navigation }) {
    // Each name is its own key, so the names in one list must differ.
    return (
      <TitledList
        title={title}
        navigation={navigation}
        data={activities}
        keyExtractor={String}
        renderItem={renderItem}
        contentContainerStyle={styles.content}
      />
    );
  },
);

const styles = StyleSheet.create({
  content: { paddingBottom: spacing.s7 },
});
