/*
 * Lists what a member has tracked, as weeks that open or as plain days, with more loaded as the
 * end comes near. The hook supplies the entries, the texts and the state of the request, and this
 * view only picks the row for each entry. What it keeps itself is which week is open.
 */
import { useState } from 'react';
import { StyleSheet } from 'react-native';

import type { ViewProps } from '@/core/logic';
import { baseColors, commonPadding, spacing } from '@/theme';
import { ListLoading, LoadingFailed, Text, TitledList } from '@/ui';

import type { Day, Week } from './amounts';
import { HistoryDay } from './HistoryDay';
import { HistoryWeek } from './HistoryWeek';
import { WithCompetitionActivityHistoryBase } from './useCompetitionActivityHistory';

type Props = ViewProps<typeof WithCompetitionActivityHistoryBase>;

/**
 * Only a week has a period, so this one check picks both the row and the key.
 */
const isWeek = (item: Day | Week): item is Week => 'period' in item;
/** Weeks of two years read alike. */
const keyExtractor = (item: Day | Week) =>
  isWeek(item) ? `week ${item.logs[0]?.date}` : item.date;

/**
 * Loading is tested before failure, so a retry shows progress even if the earlier failure is still
 * set. The text about no activities is left for a request that neither runs nor has failed.
 */
function Empty(props: Props) {
  if (props.isLoading) return <ListLoading />;
  if (props.hasFailed) return <LoadingFailed onRetry={props.retry} />;
  return (
    <Text color={baseColors.grey40} style={styles.empty}>
      {props.noActivitiesText}
    </Text>
  );
}

/** What the member has tracked for a challenge or a goal, by weeks or by days. */
export const CompetitionActivityHistory = WithCompetitionActivityHistoryBase(
  function CompetitionActivityHistory(props) {
    const { amounts, noTrackedText, earnedText, today } = props;
    // One index serves the whole list, so opening a week closes the one that was open. False means
    // that all are closed.
    const [activeIndex, setActiveIndex] = useState<number | false | undefined>(false);
    // An empty array of weeks still counts as weeks; only null or undefined falls back to the
    // days. Row positions are looked up in this same array by identity, so the list must be given
    // these very objects.
    const items: (Day | Week)[] = props.weeks ?? props.days;
    return (
      <TitledList
        title={props.progressDetailsText}
        navigation={props.navigation}
        testID="history:id/list"
        data={items}
        keyExtractor={keyExtractor}
        renderItem={({ item }) =>
          isWeek(item) ? (
            <HistoryWeek
              week={item}
              index={items.indexOf(item)}
              isExpanded={items.indexOf(item) === activeIndex}
              onExpand={setActiveIndex}
              isSmartModeKnown={props.isSmartModeKnown}
              dailyTargetText={props.dailyTargetText}
              {...{ amounts, noTrackedText, earnedText, today }}
            />
          ) : (
            <HistoryDay day={item} {...{ amounts, noTrackedText, earnedText }} />
          )
        }
        onEndReached={props.loadMore}
        onEndReachedThreshold={0.5}
        ListEmptyComponent={<Empty {...props} />}
        ListFooterComponent={props.hasMore ? <ListLoading size="small" /> : null}
      />
    );
  },
);

const styles = StyleSheet.create({
  empty: { paddingHorizontal: commonPadding, paddingVertical: spacing.s3 },
});
