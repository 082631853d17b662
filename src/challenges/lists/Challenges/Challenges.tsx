/*
 * Draws the challenges screen as a single list whose rows, notices and footer all follow the
 * active tab. The hook decides what each tab holds and whether it is loading, empty or failed;
 * this component only lays that out. The title scrolls with the list, the tabs are handed over as
 * its pinned part, and the sections of the first tab stand between the tabs and the rows. The
 * buttons of the navigation bar are set from here as well.
 */
import { useCallback } from 'react';
import { StyleSheet, View } from 'react-native';

import type { Challenge } from '@/challenges/model';
import { baseColors, commonPadding, spacing } from '@/theme';
import {
  EmptyListSimple,
  FixedHeader,
  List,
  ListEnd,
  LoadingFailed,
  ScrollableTabs,
  Text,
  useFixedHeader,
  useTabTop,
} from '@/ui';

import { ChallengeListItem } from '../ChallengeListItem';

import { OnAndUpcoming } from './OnAndUpcoming';
import { PlaceholderRows } from './PlaceholderRows';
import { useBarButtons } from './useBarButtons';
import { WithChallengesBase } from './useChallenges';

/**
 * Ids are turned into strings, as list keys have to be.
 */
const keyExtractor = ({ challengeId }: Challenge) => String(challengeId);

/** The programme's challenges: those to join, and the member's own. */
export const Challenges = WithChallengesBase(function Challenges(props) {
  const { navigation, isOwnTab, isLoading, emptyMessage } = props;
  const header = useFixedHeader();
  // The list takes one scroll handler, so the header's is handed to tabTop, and tabTop's goes to
  // the list.
  const tabTop = useTabTop<Challenge>(header.onScroll);
  useBarButtons(props);

  // Stays the same function until navigation changes, so the memoized rows can skip a redraw when
  // a page is added.
  const renderItem = useCallback(
    ({ item }: { item: Challenge }) => (
      <ChallengeListItem challenge={item} navigation={navigation} />
    ),
    [navigation],
  );
  // The hook never gives an empty message together with a failure. On the member's own tab, with
  // no running challenges and the completed ones still awaited, placeholders show; once both lists
  // have come back empty, the message does; if one failed with nothing held, the retry notice
  // takes its place.
  return (
    <List
      testID="challenges:id/list"
      data={props.challengeItemsToRender}
      renderItem={renderItem}
      keyExtractor={keyExtractor}
      ref={tabTop.list}
      onScroll={tabTop.onScroll}
      onEndReached={props.loadMore}
      onEndReachedThreshold={0.5}
      ListHeaderComponent={
        <View style={styles.header} onLayout={tabTop.onHeaderLayout}>
          <FixedHeader title={props.title} navigation={navigation} onRef={header.onRef} />
          <Text color={baseColors.grey40}>{props.subtitle}</Text>
        </View>
      }
      pinned={
        <View style={[styles.tabs, { backgroundColor: baseColors.white }]}>
          <ScrollableTabs
            tabs={props.tabs}
            activeTab={props.activeId}
            onPress={(tab) => {
              // Both tabs share this list, and so its scroll position. The change of tab only
              // schedules the new rows, and the scroll is asked for in the same press.
              props.handleChange(tab);
              tabTop.scrollThere();
            }}
          />
        </View>
      }
      belowPinned={
        <>
          {isOwnTab ? isLoading && <PlaceholderRows /> : <OnAndUpcoming {...props} />}
          {/* Apart from the section: it takes as much room as it gets, and would press the banner together. */}
          <View>
            {emptyMessage ? <EmptyListSimple message={emptyMessage} style={styles.empty} /> : null}
            {props.hasFailed && <LoadingFailed onRetry={props.reload} />}
          </View>
          {!isOwnTab && props.hasRecent && (
            <Text role="heading" size="xlBold" style={styles.title}>
              {props.i18n.t('createdByMembersChallenges')}
            </Text>
          )}
        </>
      }
      ListFooterComponent={
        <ListEnd
          isLoading={isLoading || props.isLoadingMore}
          hasFailed={props.hasPageFailed}
          retry={props.retryPage}
        />
      }
      style={{ backgroundColor: baseColors.white }}
      contentContainerStyle={styles.content}
    />
  );
});

const styles = StyleSheet.create({
  header: { paddingHorizontal: commonPadding, paddingBottom: spacing.s1 },
  tabs: { paddingBottom: spacing.s1 },
  empty: { marginVertical: spacing.s7 },
  title: { paddingHorizontal: commonPadding, paddingTop: spacing.s4 },
  content: { paddingBottom: spacing.s5 },
});
