import { useCallback } from 'react';

import { useLatest } from '@/core/hooks/useLatest';
import type { ViewProps } from '@/core/logic';
import type { Challenge, Id } from '@/challenges/model';
import { EmptyListSimple, ListLoading, LoadingFailed, TitledList } from '@/ui';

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
    <TitledList
      title={title}
      navigation={navigation}
      testID="previousGoals:id/list"
      data={goals}
      keyExtractor={keyExtractor}
      renderItem={renderItem}
      onEndReached={props.loadMore}
      onEndReachedThreshold={0.5}
      refreshing={props.isRefreshing}
      onRefresh={props.onRefresh}
      ListEmptyComponent={
        props.isBusy || props.hasFailed ? null : <EmptyListSimple message={props.emptyMessage} />
      }
      ListFooterComponent={<Footer {...props} />}
    />
  );
});
