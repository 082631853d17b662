import { isValidElement, useCallback, type ReactElement } from 'react';
import { StyleSheet, View } from 'react-native';

import type { Challenge } from '@/challenges/model';
import { baseColors, commonPadding, spacing } from '@/theme';
import {
  EmptyListSimple,
  FixedHeader,
  List,
  ListLoading,
  ScrollableTabs,
  Text,
  useFixedHeader,
} from '@/ui';

import { ChallengeListItem } from '../ChallengeListItem';

import { OnAndUpcoming } from './OnAndUpcoming';
import { PlaceholderRows } from './PlaceholderRows';
import { useBarButtons } from './useBarButtons';
import { WithChallengesBase } from './useChallenges';

/** A challenge, or a part of the screen that scrolls with the rows. */
type Row = Challenge | ReactElement;

const keyExtractor = (row: Row) => String(isValidElement(row) ? row.key : row.challengeId);
/** The tabs, behind the list's header. */
const STICKY = [1];

/** The programme's challenges: those to join, and the member's own. */
export const Challenges = WithChallengesBase(function Challenges(props) {
  const { navigation, isOwnTab, isLoading, emptyMessage } = props;
  const header = useFixedHeader();
  useBarButtons(props);

  const renderItem = useCallback(
    ({ item }: { item: Row }) =>
      isValidElement(item) ? item : <ChallengeListItem challenge={item} navigation={navigation} />,
    [navigation],
  );
  const rows: Row[] = [
    <View key="tabs" style={[styles.tabs, { backgroundColor: baseColors.white }]}>
      <ScrollableTabs tabs={props.tabs} activeTab={props.activeId} onPress={props.handleChange} />
    </View>,
    <View key="section">
      {isOwnTab ? isLoading && <PlaceholderRows /> : <OnAndUpcoming {...props} />}
      {emptyMessage ? <EmptyListSimple message={emptyMessage} style={styles.empty} /> : null}
    </View>,
    ...props.challengeItemsToRender,
  ];
  return (
    <List
      testID="challenges:id/list"
      data={rows}
      renderItem={renderItem}
      keyExtractor={keyExtractor}
      stickyHeaderIndices={STICKY}
      onScroll={header.onScroll}
      scrollEventThrottle={100}
      onEndReached={props.loadMore}
      onEndReachedThreshold={0.5}
      ListHeaderComponent={
        <View style={styles.header}>
          <FixedHeader title={props.title} navigation={navigation} onRef={header.onRef} />
          <Text color={baseColors.grey40}>{props.subtitle}</Text>
        </View>
      }
      ListFooterComponent={isLoading ? <ListLoading /> : null}
      style={{ backgroundColor: baseColors.white }}
      contentContainerStyle={styles.content}
    />
  );
});

const styles = StyleSheet.create({
  header: { paddingHorizontal: commonPadding, paddingBottom: spacing.s1 },
  tabs: { paddingBottom: spacing.s1 },
  empty: { marginVertical: spacing.s7 },
  content: { paddingBottom: spacing.s5 },
});
