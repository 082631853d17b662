/*
 * Lays out the content library as a single scrolling list whose header carries the title, search,
 * promoted slides, tabs and topic chips. `WithContentBase` supplies the data and the press
 * handlers, `useFixedHeader` follows the scroll for the title bar, and `useScrolling` moves the
 * list. Choosing a tab or chip changes the category, type and stage passed to `ItemList`, not the
 * list component itself.
 */
import { StyleSheet, View } from 'react-native';

import { baseColors, commonPadding, spacing } from '@/theme';
import { FixedHeader, ScrollableTabs, Text, useFixedHeader } from '@/ui';
import type { Tab } from '@/ui/ScrollableTabs';

import { ItemList } from '../ContentList';
import { ContentSearch } from '../ContentSearch';
import { TagChips } from '../TagChips';
import { isOnItsWay } from '../useListLoads';

import { Featured } from './Featured';
import { WithContentBase } from './useContent';
import { useScrolling } from './useScrolling';

/** The whole content library, as one list under its search, its tabs and its topics. */
export const Content = WithContentBase(function Content(props) {
  const { navigation, search, tabs, categoriesOrTags, activeCategory, stage } = props;
  const bar = useFixedHeader();
  // Gets both the wish to open at the topics and whether the list is still loading.
  const scrolling = useScrolling(Boolean(props.scrollToContent), isOnItsWay(stage));
  // The list is sent to its top before the tab changes, so the new tab does not begin at the old
  // one's scroll position.
  const onTabPress = (tab: Tab) => {
    scrolling.toTop();
    props.onTabPress(tab);
  };

  // An element, not a component defined in here: a component type made anew on each render would
  // be remounted and lose the search field's state. The view with `onLayout` ends right above the
  // chips, so its height tells where the topics begin. A search text hides the promoted slides and
  // the tabs, but not the chips.
  const header = (
    <>
      <View onLayout={scrolling.onTopLayout}>
        <FixedHeader
          title={props.title}
          navigation={navigation}
          onRef={bar.onRef}
          style={styles.padded}
        />
        {props.libraryHeaderDescriptionText ? (
          <Text color={baseColors.grey40} style={[styles.padded, styles.description]}>
            {props.libraryHeaderDescriptionText}
          </Text>
        ) : null}
        <ContentSearch {...search} />
        {!search.search && (
          <>
            <Featured
              navigation={navigation}
              promoted={props.promotedContent}
              isLoading={props.isLoadingPromoted}
            />
            <ScrollableTabs
              tabs={tabs}
              activeTab={props.selectedTab}
              onPress={onTabPress}
              style={[styles.tabs, { borderBottomColor: baseColors.grey80 }]}
            />
          </>
        )}
      </View>
      {categoriesOrTags.length > 0 && (
        <View style={styles.chips}>
          <TagChips
            tags={categoriesOrTags}
            activeId={activeCategory}
            onPress={props.onCategoryPress}
          />
        </View>
      )}
    </>
  );
  // Scroll events are split: offsets go to the title bar, while the start of a drag and changes in
  // content size go to `scrolling`.
  return (
    <ItemList
      navigation={navigation}
      category={activeCategory}
      type={props.type}
      stage={stage}
      onRetry={props.onRetry}
      search={search}
      isMoreTab={props.isMoreTab}
      listRef={scrolling.list}
      onScroll={bar.onScroll}
      onScrollBeginDrag={scrolling.leave}
      onContentSizeChange={scrolling.follow}
      header={header}
    />
  );
});

const styles = StyleSheet.create({
  padded: { paddingHorizontal: commonPadding },
  description: { marginBottom: spacing.s3 },
  tabs: { borderBottomWidth: 1 },
  chips: { paddingTop: spacing.s3 },
});
