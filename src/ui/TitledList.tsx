import { StyleSheet } from 'react-native';

import type { AppNavigation } from '@/core/navigationRef';
import { baseColors, commonPadding } from '@/theme';

import { FixedHeader } from './FixedHeader';
import { List, type ListProps } from './List';
import { useFixedHeader } from './useFixedHeader';

type Props<T> = Omit<ListProps<T>, 'ListHeaderComponent' | 'onScroll'> & {
  /** Without one the list begins with its rows. */
  title?: string;
  navigation?: AppNavigation;
};

/** A screen's list, with the screen's large title above its rows. */
export function TitledList<T>({ title, navigation, style, ...props }: Props<T>) {
  const header = useFixedHeader();
  return (
    <List
      {...props}
      onScroll={header.onScroll}
      ListHeaderComponent={
        title ? (
          <FixedHeader
            title={title}
            navigation={navigation}
            onRef={header.onRef}
            style={styles.title}
          />
        ) : null
      }
      style={[{ backgroundColor: baseColors.white }, style]}
    />
  );
}

const styles = StyleSheet.create({ title: { paddingHorizontal: commonPadding } });
