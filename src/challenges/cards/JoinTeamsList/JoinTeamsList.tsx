/*
 * Draws the list of teams with the privacy note and search bar above it. The logic hook decides
 * whether the rows are pages or search results, so this view treats both alike and only passes
 * typing, clearing, retrying and loading more back to it. An empty list shows one of three states:
 * loading, failed or nothing found. Rows lead on to a team's page; the joining itself is not
 * started here.
 */
import { useCallback } from 'react';
import { StyleSheet, View } from 'react-native';

import type { ViewProps } from '@/core/logic';
import type { TeamEntry } from '@/challenges/model';
import { baseColors, commonPadding, spacing, windowSize } from '@/theme';
import { EmptyListSimple, List, ListEnd, ListLoading, LoadingFailed, SearchBar } from '@/ui';

import { JoinTeamsItem } from './JoinTeamsItem';
import { TeamsPrivacy } from './TeamsPrivacy';
import { WithJoinTeamsListBase } from './useJoinTeamsList';

type Props = ViewProps<typeof WithJoinTeamsListBase>;

/**
 * The id stands in only when entityId is null or undefined, and String makes a valid list key of
 * either.
 */
const keyOf = ({ entityId, id }: TeamEntry) => String(entityId ?? id);

/**
 * Loading is asked first, so a retry shows the spinner even if the failure is still set, and the
 * text for an empty list appears only when neither holds.
 */
const Empty = ({ isLoading, hasFailed, retry, emptyText, emptyIcon }: Props) => (
  <View style={styles.empty}>
    {isLoading ? (
      <ListLoading size="large" color={baseColors.secondary} />
    ) : hasFailed ? (
      <LoadingFailed onRetry={retry} />
    ) : (
      <EmptyListSimple message={emptyText} iconName={emptyIcon} />
    )}
  </View>
);

/** The teams of a challenge, to look at and to join. */
export const JoinTeamsList = WithJoinTeamsListBase(function JoinTeamsList(props) {
  const { challengeId, navigation, isFeaturedChallenge, teamsMembershipInfo } = props;
  // Undefined for an empty list, which also leaves out the footer, so that ListEnd does not stand
  // under the empty state.
  const last = teamsMembershipInfo.at(-1);
  // The last row is found by object identity. When a page is added, last changes and renderItem
  // with it, so the row that used to be last gets its border back.
  const renderItem = useCallback(
    ({ item }: { item: TeamEntry }) => (
      <JoinTeamsItem
        challengeId={challengeId}
        team={item}
        navigation={navigation}
        isFeaturedChallenge={isFeaturedChallenge}
        hasLargeAvatar
        isLastItem={item === last}
      />
    ),
    [challengeId, isFeaturedChallenge, last, navigation],
  );
  // The search bar belongs to the header and not to the rows, so it stays in place when a search
  // finds nothing and the text can still be changed or cleared.
  return (
    <List
      testID="joinTeams:id/list"
      data={teamsMembershipInfo}
      keyExtractor={keyOf}
      renderItem={renderItem}
      onEndReached={props.loadMore}
      onEndReachedThreshold={0.5}
      style={{ backgroundColor: baseColors.white }}
      ListHeaderComponent={
        <>
          <TeamsPrivacy navigation={navigation} />
          <View style={styles.search}>
            <SearchBar
              testID="joinTeams:id/search"
              value={props.searchText}
              placeholder={props.searchPlaceHolder}
              onChangeText={props.onChangeSearchText}
              onClear={props.clear}
            />
          </View>
        </>
      }
      ListEmptyComponent={<Empty {...props} />}
      ListFooterComponent={last ? <ListEnd {...props} /> : null}
    />
  );
});

/**
 * Taken from the window once, when the module loads: a height of 800 gives the empty state at
 * least 240. It does not follow a later rotation.
 */
const styles = StyleSheet.create({
  search: { paddingHorizontal: commonPadding, paddingVertical: spacing.s2 },
  empty: { minHeight: windowSize.height * 0.3 },
});
