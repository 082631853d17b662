/*
 * Shows activities under category strips in one list, below an optional search field.
 * `WithActivityListSearchBase` supplies the sections, the search text and the handlers. The
 * component flattens the sections into rows, and the positions of the strips in those rows tell
 * the list which ones stay on top.
 */
import { useCallback, useMemo, useRef } from 'react';
import { StyleSheet, View } from 'react-native';

import type { ActivityUnit } from '@/challenges/model';
import { baseColors, commonPadding, spacing } from '@/theme';
import { List, SearchBar, Text, type SearchBarHandle } from '@/ui';

import { ACTIVITY_STATUSES, ActivityTrackItem } from '../ActivityTrackItem';

import { WithActivityListSearchBase } from './useActivityListSearch';

/** The strip above the activities of one category. */
interface Category {
  title: string;
  color?: string;
}
/**
 * Both kinds share one array, so each function that takes a row has to tell them apart first.
 */
type Row = ActivityUnit | Category;

/**
 * The presence of the key decides, not its value: a unit that gained a `title` field would be
 * drawn as a strip.
 */
const isCategory = (row: Row): row is Category => 'title' in row;
const typeOf = (row: Row) => (isCategory(row) ? 'category' : 'activity');
/**
 * Strips are keyed by title alone, so two sections must not share one. Activity 3 with unit 7
 * gives "3_7", which keeps several units of one activity apart.
 */
const keyExtractor = (row: Row) =>
  isCategory(row) ? row.title : `${row.activityId}_${row.activityUnitId}`;

/** An entry has what its unit has, and more. */
const isAdded = (unit: object, added: object[]) =>
  added.some((entry) =>
    Object.entries(unit).every(([field, value]) => entry[field as keyof typeof entry] === value),
  );

/**
 * The grey applies when the section's colour is undefined.
 */
const CategoryStrip = ({ title, color = baseColors.grey40 }: Category) => (
  <View style={[styles.header, { backgroundColor: color }]}>
    <Text role="heading" size="smMedium" color={baseColors.white}>
      {title}
    </Text>
  </View>
);

/** The activities by category, with a search over them. */
export const ActivityListSearch = WithActivityListSearchBase(function ActivityListSearch(props) {
  const { searchKey, addedActivities, isAnimated, isInModal, stopSearching } = props;
  const { sections, onItemClick, deleteActivityData } = props;
  const field = useRef<SearchBarHandle>(null);

  // `addedActivities` has to be among the dependencies: a new function is what lets the rows show
  // a changed choice. `Object.values` reads the added entries from an array or from an object
  // alike, and a missing value counts as none.
  const renderItem = useCallback(
    ({ item }: { item: Row }) =>
      isCategory(item) ? (
        <CategoryStrip {...item} />
      ) : (
        <View style={isInModal && styles.inset}>
          <ActivityTrackItem
            activity={item}
            status={ACTIVITY_STATUSES.untracked}
            isSelected={isAdded(item, Object.values(addedActivities ?? {}))}
            onClick={onItemClick}
            onDelete={deleteActivityData}
            isAnimated={isAnimated?.(item)}
          />
        </View>
      ),
    [addedActivities, deleteActivityData, isAnimated, isInModal, onItemClick],
  );

  const { rows, categories } = useMemo(() => {
    // Each strip goes directly before its own activities. A section without activities still
    // yields its strip, so the empty text needs `sections` itself to be empty.
    const rows = sections.flatMap(({ title, color, data }): Row[] => [{ title, color }, ...data]);
    // The indexes are taken from the very rows that are drawn, so the two cannot drift apart.
    // Sections of 2 and 3 activities give 7 rows with strips at 0 and 3.
    return { rows, categories: rows.flatMap((row, index) => (isCategory(row) ? [index] : [])) };
  }, [sections]);

  return (
    <View style={styles.screen}>
      {searchKey.length > 0 && (
        <View style={styles.search}>
          <SearchBar
            value={props.searchText}
            onChangeText={props.onChangeSearchText}
            onClear={props.onClearSearchText}
            placeholder={props.placeholder}
            autoFocus={props.isFocusedInput}
            onFocus={props.focusCallback}
            onCancel={
              stopSearching &&
              (() => {
                // The field gives up the focus before the caller ends the search, which may take
                // the field off the screen. Without `stopSearching` the field gets no cancel
                // handler at all.
                field.current?.blur();
                stopSearching();
              })
            }
            onRef={(handle) => {
              // Kept in a ref, so that receiving the handle does not cause another render.
              field.current = handle;
            }}
            testID="activitySearch:id/input"
          />
        </View>
      )}
      {props.children}
      <List
        data={rows}
        keyExtractor={keyExtractor}
        getItemType={typeOf}
        renderItem={renderItem}
        stickyHeaderIndices={categories}
        // The list draws the strip that stays on top a second time.
        stickyHeaderConfig={{ hideRelatedCell: true }}
        showsVerticalScrollIndicator
        automaticallyAdjustKeyboardInsets
        ListEmptyComponent={
          <Text color={baseColors.grey40} style={styles.empty}>
            {props.emptyText}
          </Text>
        }
        style={styles.screen}
      />
    </View>
  );
});

/**
 * `screen` serves both the outer view and the list, so the list takes the height that the search
 * field and the children leave.
 */
const styles = StyleSheet.create({
  screen: { flex: 1 },
  search: { paddingHorizontal: commonPadding, paddingVertical: spacing.s1 },
  inset: { paddingHorizontal: commonPadding },
  header: { paddingHorizontal: commonPadding, paddingVertical: spacing.s0 },
  empty: { textAlign: 'center', padding: spacing.s5 },
});
