import { useCallback } from 'react';
import { ActivityIndicator, FlatList, StyleSheet, View } from 'react-native';

import { baseColors, commonPadding, spacing, windowSize } from '@/theme';

import type { Entry } from '../InvitationItem';

import { AddedUserItem } from './AddedUserItem';
import { WithAddedUsersList } from './useAddedUsersList';

const keyExtractor = ({ id }: Entry) => String(id);
const NONE: Entry[] = [];

/** Those who are picked, in the order of picking. */
export const AddedUsersList = WithAddedUsersList(function AddedUsersList(props) {
  const { data = NONE, removeUserHandler, showLoader = false, isUserInvitation, i18n } = props;
  const renderItem = useCallback(
    ({ item }: { item: Entry }) => (
      <AddedUserItem
        item={item}
        removeUserHandler={removeUserHandler}
        isUserInvitation={isUserInvitation}
      />
    ),
    [isUserInvitation, removeUserHandler],
  );
  return (
    <View style={[{ backgroundColor: baseColors.white }, props.mainContainerStyles]}>
      {data.length > 0 && (
        <FlatList
          horizontal
          data={data}
          keyExtractor={keyExtractor}
          renderItem={renderItem}
          showsHorizontalScrollIndicator={false}
          keyboardShouldPersistTaps="handled"
          contentContainerStyle={styles.chips}
        />
      )}
      {showLoader && (
        <View
          accessibilityRole="progressbar"
          accessibilityLabel={i18n.t('search')}
          style={[styles.cover, { backgroundColor: baseColors.white }]}
        >
          <ActivityIndicator size="large" color={baseColors.black} />
        </View>
      )}
    </View>
  );
});

const styles = StyleSheet.create({
  chips: { gap: spacing.s1, paddingHorizontal: commonPadding, paddingVertical: spacing.s2 },
  cover: { position: 'absolute', top: 0, left: 0, ...windowSize, paddingTop: spacing.s3 },
});
