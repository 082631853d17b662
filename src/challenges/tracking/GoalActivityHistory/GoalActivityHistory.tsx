/*
 * Draws the periods of a goal as a list of rows that can be pressed, each with its label and
 * points on the left and its percentage on the right. The wording comes from functions of the hook
 * that take the period, and a press hands the same period back to open its details. An empty list
 * shows a loader or a note, depending on isLoading.
 */
import { StyleSheet, View } from 'react-native';

import type { AnyPeriod } from '@/challenges/model';
import { baseColors, commonPadding, spacing } from '@/theme';
import { ListItem, ListLoading, ListRightIcon, Text, TitledList } from '@/ui';

import { WithGoalActivityHistoryBase } from './useGoalActivityHistory';

/**
 * The fallback applies only to a missing index, so a period with index 0 keeps the key 0. The
 * result is part of the row's testID as well.
 */
const keyExtractor = ({ index, restartGoalPeriodIndex }: AnyPeriod) =>
  String(index ?? restartGoalPeriodIndex);

/** The periods of a goal, the latest first. */
export const GoalActivityHistory = WithGoalActivityHistoryBase(function GoalActivityHistory(props) {
  // Nothing is sorted here: the rows follow the order in which the hook delivers the periods.
  return (
    <TitledList
      title={props.subheaderTitle}
      navigation={props.navigation}
      data={props.periods}
      keyExtractor={keyExtractor}
      renderItem={({ item }) => (
        <ListItem
          testID={`goalHistory:id/${keyExtractor(item)}`}
          onPress={() => props.openPeriod(item)}
          containerStyle={[styles.row, { borderBottomColor: baseColors.grey80 }]}
          title={
            <View style={styles.start}>
              <Text size="mdBold" numberOfLines={1}>
                {props.getPeriodLabel(item)}
              </Text>
              <Text size="xsRegular" color={baseColors.grey40}>
                {props.getPeriodPointsEarned(item)}
              </Text>
            </View>
          }
          rightTitle={
            <Text size="mdBold" numberOfLines={1}>
              {props.getPeriodPercentage(item)}
            </Text>
          }
          rightIcon={<ListRightIcon />}
        />
      )}
      ListEmptyComponent={
        props.isLoading ? (
          <ListLoading />
        ) : (
          <Text size="mdMedium" style={styles.empty}>
            {props.getNoActivitiesLabel}
          </Text>
        )
      }
    />
  );
});

const styles = StyleSheet.create({
  row: { borderBottomWidth: 1, paddingHorizontal: commonPadding, paddingVertical: spacing.s2 },
  start: { flex: 1 },
  empty: { padding: commonPadding },
});
