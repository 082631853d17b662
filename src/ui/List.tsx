import type { Ref } from 'react';
import { FlatList, type FlatListProps } from 'react-native';

/** A vertical list that draws only the rows near the screen. */
export const List = <T,>(props: FlatListProps<T> & { ref?: Ref<FlatList<T>> }) => (
  <FlatList
    showsVerticalScrollIndicator={false}
    keyboardShouldPersistTaps="handled"
    initialNumToRender={12}
    // Keeps up with the fastest swipe over rows of the usual height.
    maxToRenderPerBatch={20}
    {...props}
  />
);
