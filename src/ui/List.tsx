import { FlatList, type FlatListProps } from 'react-native';

/** A vertical list that draws only the rows near the screen. */
export const List = <T,>(props: FlatListProps<T>) => (
  <FlatList
    showsVerticalScrollIndicator={false}
    keyboardShouldPersistTaps="handled"
    initialNumToRender={12}
    {...props}
  />
);
