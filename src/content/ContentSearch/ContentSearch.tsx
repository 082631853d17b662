import { StyleSheet, View } from 'react-native';

import { useTranslator } from '@/core/hooks/useTranslator';
import { withLogic } from '@/core/logic';
import { commonPadding, spacing } from '@/theme';
import { SearchBar } from '@/ui';

import type { Search } from './useContentSearch';

const WithContentSearchBase = withLogic(
  (_props: Pick<Search, 'search' | 'onSearch' | 'clearSearch'>) => ({
    placeholder: useTranslator().t('search_placeholder'),
  }),
);

/** The field by which the library is searched. */
export const ContentSearch = WithContentSearchBase(function ContentSearch(props) {
  return (
    <View style={styles.field}>
      <SearchBar
        value={props.search}
        onChangeText={props.onSearch}
        onClear={props.clearSearch}
        placeholder={props.placeholder}
        testID="library:id/search"
      />
    </View>
  );
});

const styles = StyleSheet.create({
  field: { paddingHorizontal: commonPadding, paddingBottom: spacing.s3 },
});
