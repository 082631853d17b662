import { StyleSheet, View } from 'react-native';

import type { AppNavigation } from '@/core/navigationRef';
import { useAppSelector } from '@/core/state';
import { commonPadding, spacing } from '@/theme';

import { filtersByTimeAddedOptions } from '../constants';
import { getStreamFiltersForSelect } from '../selectors';

import { StreamFilter } from './StreamFilter';

/** Whose posts the feeds show, and in which order. */
export function StreamFiltersWrapper({ navigation }: { navigation: AppNavigation }) {
  const audiences = useAppSelector(getStreamFiltersForSelect);
  return (
    <View style={styles.row}>
      <StreamFilter navigation={navigation} filterOptions={audiences} />
      <StreamFilter
        navigation={navigation}
        filterOptions={filtersByTimeAddedOptions}
        filtersByTimeAdded
        translateOptions
      />
    </View>
  );
}

const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: spacing.s5,
    paddingHorizontal: commonPadding,
  },
});
