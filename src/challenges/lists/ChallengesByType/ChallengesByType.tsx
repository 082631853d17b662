import { useCallback } from 'react';
import { StyleSheet } from 'react-native';

import { useShortList } from '@/core/hooks/useShortList';
import type { Challenge } from '@/challenges/model';
import { baseColors, commonPadding, spacing } from '@/theme';
import { EmptyListSimple, FixedHeader, List, LoadingFailed, useFixedHeader } from '@/ui';

import { ChallengeListItem } from '../ChallengeListItem';

import { WithChallengesListBase } from './useChallengesByType';

const keyExtractor = ({ challengeId }: Challenge) => String(challengeId);

/** All challenges of one kind. */
export const ChallengesByType = WithChallengesListBase(function ChallengesByType(props) {
  const { navigation, title } = props;
  const header = useFixedHeader();
  const shortList = useShortList(props.loadMoreContent);
  const renderItem = useCallback(
    ({ item }: { item: Challenge }) => (
      <ChallengeListItem challenge={item} navigation={navigation} />
    ),
    [navigation],
  );
  return (
    <List
      data={props.challenges}
      renderItem={renderItem}
      keyExtractor={keyExtractor}
      onScroll={header.onScroll}
      scrollEventThrottle={100}
      {...shortList}
      onEndReached={props.loadMoreContent}
      onEndReachedThreshold={0.5}
      refreshing={props.isLoading}
      onRefresh={props.loadChallenges}
      ListEmptyComponent={
        props.isLoading ? null : props.hasFailed ? (
          <LoadingFailed onRetry={props.loadChallenges} />
        ) : (
          <EmptyListSimple message={props.emptyMessage} style={styles.empty} />
        )
      }
      ListHeaderComponent={
        title ? (
          <FixedHeader
            title={title}
            navigation={navigation}
            style={styles.title}
            onRef={header.onRef}
          />
        ) : null
      }
      style={[{ backgroundColor: baseColors.white }, props.mainContainerStyle]}
      contentContainerStyle={styles.content}
    />
  );
});

const styles = StyleSheet.create({
  title: { paddingHorizontal: commonPadding },
  empty: { marginVertical: spacing.s7 },
  content: { paddingBottom: spacing.s5 },
});
