/*
 * Lists the challenges of one kind under a title, with pull to refresh and further pages on
 * scrolling. The hook chooses the records and runs the paging; the rows are the same ones that the
 * challenges screen uses.
 */
import { useCallback } from 'react';
import { StyleSheet } from 'react-native';

import type { Challenge } from '@/challenges/model';
import { spacing } from '@/theme';
import { EmptyListSimple, ListEnd, TitledList } from '@/ui';

import { ChallengeListItem } from '../ChallengeListItem';

import { WithChallengesListBase } from './useChallengesByType';

const keyExtractor = ({ challengeId }: Challenge) => String(challengeId);

/** All challenges of one kind. */
export const ChallengesByType = WithChallengesListBase(function ChallengesByType(props) {
  const { navigation, title } = props;
  // Kept stable for the sake of the memoized rows.
  const renderItem = useCallback(
    ({ item }: { item: Challenge }) => (
      <ChallengeListItem challenge={item} navigation={navigation} />
    ),
    [navigation],
  );
  // The empty message waits until loading is over and has not failed, as before that nobody knows
  // the list is empty. In the footer isLoading must come after the spread: it replaces the flag of
  // the first load, which the refresh indicator already shows, with that of the next page.
  return (
    <TitledList
      title={title}
      navigation={navigation}
      data={props.challenges}
      renderItem={renderItem}
      keyExtractor={keyExtractor}
      onEndReached={props.loadMoreContent}
      onEndReachedThreshold={0.5}
      refreshing={props.isLoading}
      onRefresh={props.loadChallenges}
      ListEmptyComponent={
        props.isLoading || props.hasFailed ? null : (
          <EmptyListSimple message={props.emptyMessage} style={styles.empty} />
        )
      }
      ListFooterComponent={<ListEnd {...props} isLoading={props.isLoadingMore} />}
      style={props.mainContainerStyle}
      contentContainerStyle={styles.content}
    />
  );
});

const styles = StyleSheet.create({
  empty: { marginVertical: spacing.s7 },
  content: { paddingBottom: spacing.s5 },
});
