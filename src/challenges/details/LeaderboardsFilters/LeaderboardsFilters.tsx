import { ScrollView, StyleSheet } from 'react-native';

import { commonPadding, spacing } from '@/theme';
import { SelectField } from '@/ui';

import { WithLeaderboardsFiltersBase } from './useLeaderboardsFilters';

// The choice opens by the bar's own press.
const doNothing = () => {};

/** What the leaderboards count: an activity in a period, or a challenge. */
export const LeaderboardsFilters = WithLeaderboardsFiltersBase(function LeaderboardsFilters(props) {
  const { kindText, timeText, navigation } = props;
  const field = { isFilter: true, navigation, onChange: doNothing } as const;
  return (
    <ScrollView
      horizontal
      showsHorizontalScrollIndicator={false}
      contentContainerStyle={styles.bar}
    >
      {kindText === undefined ? null : (
        <SelectField {...field} fieldName={kindText} onPress={props.openKinds} />
      )}
      {timeText === undefined ? null : (
        <SelectField {...field} fieldName={timeText} onPress={props.openTimes} />
      )}
    </ScrollView>
  );
});

const styles = StyleSheet.create({
  bar: { gap: spacing.s1, paddingHorizontal: commonPadding, paddingBottom: spacing.s3 },
});
