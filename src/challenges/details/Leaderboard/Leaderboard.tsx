/*
 * Draws the rows that useLeaderboard prepares, or a short message if there are none. The member's
 * own row gets a wrapper, through which the screen can find its place on the page.
 */
import { StyleSheet, View } from 'react-native';

import { spacing } from '@/theme';
import { EmptyListSimple } from '@/ui';

import { LeaderboardItem } from '../LeaderboardItem';

import { WithLeaderboardBase } from './useLeaderboard';

/** Who leads in a challenge, and where the member stands. */
export const Leaderboard = WithLeaderboardBase(function Leaderboard(props) {
  const { rows, navigation, challengeId } = props;
  if (!rows.length) return <EmptyListSimple message={props.nothingToShowText} isIconHidden />;
  return (
    <View style={styles.rows}>
      {rows.map((row, index) => {
        const isCurrentUser = props.isCurrentUser(row);
        const item = (
          <LeaderboardItem
            key={row.itemEntityId}
            leaderboard={row}
            itemIndex={index}
            navigation={navigation}
            isChallenge
            isCurrentUser={isCurrentUser}
            challengeId={challengeId}
            leaderboardItemsCount={props.leaderboardItemsCount}
          />
        );
        // Other rows need no measuring and go without the wrapper.
        if (!isCurrentUser) return item;
        // The outermost element of the list needs the key, hence it is repeated here. Android may
        // drop a view that only serves layout; collapsable={false} keeps this one, so that the ref
        // has something to measure.
        return (
          <View
            key={row.itemEntityId}
            ref={props.saveLeaderboardCurrentUserItemRef}
            onLayout={props.leaderboardCurrentUserItemOnLayout}
            collapsable={false}
          >
            {item}
          </View>
        );
      })}
    </View>
  );
});

const styles = StyleSheet.create({
  // Leaves room for the leader's crown.
  rows: { paddingTop: spacing.s3, paddingBottom: spacing.s7 },
});
