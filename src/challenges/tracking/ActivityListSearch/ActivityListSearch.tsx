import { useCallback, useRef } from 'react';
import { SectionList, StyleSheet, View } from 'react-native';

import type { ActivityUnit } from '@/challenges/model';
import { baseColors, commonPadding, spacing } from '@/theme';
import { SearchBar, Text, type SearchBarHandle } from '@/ui';

import { ACTIVITY_STATUSES, ActivityTrackItem } from '../ActivityTrackItem';

import { WithActivityListSearchBase } from './useActivityListSearch';

const keyExtractor = ({ activityId, activityUnitId }: ActivityUnit) =>
  `${activityId}_${activityUnitId}`;

/** An entry has what its unit has, and more. */
const isAdded = (unit: object, added: object[]) =>
  added.some((entry) =>
    Object.entries(unit).every(([field, value]) => entry[field as keyof typeof entry] === value),
  );

const renderSectionHeader = ({ section }: { section: { title: string; color?: string } }) => (
  <View style={[styles.header, { backgroundColor: section.color ?? baseColors.grey40 }]}>
    <Text role="heading" size="smMedium" color={baseColors.white}>
      {section.title}
    </Text>
  </View>
);

/** The activities by category, with a search over them. */
export const ActivityListSearch = WithActivityListSearchBase(function ActivityListSearch(props) {
  const { searchKey, addedActivities, isAnimated, isInModal, stopSearching } = props;
  const { onItemClick, deleteActivityData } = props;
  const field = useRef<SearchBarHandle>(null);

  const renderItem = useCallback(
    ({ item }: { item: ActivityUnit }) => (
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
                field.current?.blur();
                stopSearching();
              })
            }
            onRef={(handle) => {
              field.current = handle;
            }}
            testID="activitySearch:id/input"
          />
        </View>
      )}
      {props.children}
      <SectionList
        sections={props.sections}
        keyExtractor={keyExtractor}
        renderItem={renderItem}
        renderSectionHeader={renderSectionHeader}
        stickySectionHeadersEnabled
        keyboardShouldPersistTaps="handled"
        automaticallyAdjustKeyboardInsets
        initialNumToRender={12}
        windowSize={7}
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

const styles = StyleSheet.create({
  screen: { flex: 1 },
  search: { paddingHorizontal: commonPadding, paddingVertical: spacing.s1 },
  inset: { paddingHorizontal: commonPadding },
  header: { paddingHorizontal: commonPadding, paddingVertical: spacing.s0 },
  empty: { textAlign: 'center', padding: spacing.s5 },
});
