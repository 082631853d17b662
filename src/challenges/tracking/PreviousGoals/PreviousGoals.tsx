import { useCallback } from 'react';
import { StyleSheet, View } from 'react-native';

import { useLatest } from '@/core/hooks/useLatest';
import type { ViewProps } from '@/core/logic';
import type { Challenge, Id } from '@/challenges/model';
import { baseColors, commonPadding } from '@/theme';
import {
  EmptyListSimple,
  FixedHeader,
  List,
  ListLoading,
  LoadingFailed,
  useFixedHeader,
} from '@/ui';

import { PreviousGoalItem } from './PreviousGoalItem';
import { WithPreviousGoalsBase } from './usePreviousGoals';

type Props = ViewProps<typeof WithPreviousGoalsBase>;

const keyExtractor = ({ challengeId }: Challenge) => String(challengeId);

function Footer({ isBusy, isRefreshing, hasFailed, retry }: Props) {
  if (hasFailed) return <LoadingFailed onRetry={retry} />;
  return isBusy && !isRefreshing ? <ListLoading size="small" /> : null;
}

/** The member's goals that are over, the latest first. */
export const PreviousGoals = WithPreviousGoalsBase(function PreviousGoals(props) {
  const { navigation, goals, title } = props;
  const header = useFixedHeader();
  const latest = useLatest(props.openGoal);
  const renderItem = useCallback(
    ({ item }: { item: Challenge }) => (
      <PreviousGoalItem
        challengeId={item.challengeId}
        navigation={navigation}
        onPress={(id: Id) => latest.current(id)}
      />
    ),
    [latest, navigation],
  );
  return (
    <List
      testID="previousGoals:id/list"
      data={goals}
      keyExtractor={keyExtractor}
      renderItem={renderItem}
      onEndReached={props.loadMore}
      onEndReachedThreshold={0.5}
      // Whoever scrolls on wants the page that has failed.
      onScrollEndDrag={props.hasFailed ? props.retry : undefined}
      onScroll={header.onScroll}
      scrollEventThrottle={100}
      refreshing={props.isRefreshing}
      onRefresh={props.onRefresh}
      style={{ backgroundColor: baseColors.white }}
      ListHeaderComponent={
        <View style={styles.header}>
          <FixedHeader title={title} navigation={navigation} onRef={header.onRef} />
        </View>
      }
      ListEmptyComponent={
        props.isBusy || props.hasFailed ? null : <EmptyListSimple message={props.emptyMessage} />
      }
      ListFooterComponent={<Footer {...props} />}
    />
  );
});

const styles = StyleSheet.create({ header: { paddingHorizontal: commonPadding } });
