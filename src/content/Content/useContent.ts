/*
 * Holds the state of the content library: which tab is selected, which list is active, and what
 * the search and the loads are doing. The selected tab decides the content type and whether chips
 * are offered, while the active category decides which list is shown; a chip changes the second
 * and leaves the first. Presses and retries go through `show`, which sets the category, clears the
 * search and asks `useLibrary` for the content. Loading stages are read back from the same library
 * object.
 */
import { useState } from 'react';

import { useTranslator } from '@/core/hooks/useTranslator';
import { withLogic } from '@/core/logic';
import type { ScreenProps } from '@/core/navigationRef';
import { isFernwise } from '@/core/selectors';
import { useAppSelector } from '@/core/state';
import { constants as settings } from '@/settings';
import type { Tab } from '@/ui/ScrollableTabs';

import { CATEGORIES, TYPES } from '../constants';
import { useContentSearch } from '../ContentSearch';
import * as selectors from '../selectors';
import type { Id } from '../types';
import { isOnItsWay } from '../useListLoads';

import { useLibrary } from './useLibrary';

interface Props extends Pick<ScreenProps, 'navigation'> {
  /** A tag or a category whose items are shown first. */
  activeTab?: Tab;
  selectedTab?: Tab;
  selectedCategory?: Tab;
  category?: Id;
  /** Opens the library at its topics. */
  scrollToContent?: boolean;
}

const { RECOMMENDED, VIDEO, MORE, BOOKMARKS } = CATEGORIES;
const SLUGS: readonly string[] = settings.SLUGS;

/** The tabs that there is something for. */
function useTabs(isFern: boolean): Tab[] {
  const i18n = useTranslator();
  // The hook stands before `&&` so that it runs on every render; behind `!isFern` it could be
  // skipped, which breaks React's order of hooks.
  const hasVideoContent = useAppSelector(selectors.hasVideoContent) && !isFern;
  const hasExternalContent = useAppSelector(selectors.hasExternalContent);
  return [
    { id: RECOMMENDED, label: i18n.t('forYou') },
    ...(hasVideoContent ? [{ id: VIDEO, label: i18n.t('video') }] : []),
    ...(hasExternalContent ? [{ id: MORE, label: i18n.t('moreTab') }] : []),
    { id: BOOKMARKS, label: i18n.t('saved') },
  ];
}

export const WithContentBase = withLogic(function useContent(props: Props) {
  const i18n = useTranslator();
  const isFern = useAppSelector(isFernwise);
  const categories = useAppSelector(selectors.getCategories);
  const tags: readonly Tab[] = useAppSelector(selectors.getContentTags);
  // The prop gives only the starting tab; a later change to it does not move the selection.
  const [selectedTab, setSelectedTab] = useState<Id>(props.selectedTab?.id ?? RECOMMENDED);
  // The tab's own list, or that of a chip.
  const [activeTab, setActiveTab] = useState<Id>(props.activeTab?.id ?? selectedTab);
  // A category given in the props comes before the one held in state.
  const activeCategory = props.category ?? activeTab;
  const isVideoTab = selectedTab === VIDEO;
  const isMoreTab = selectedTab === MORE;
  // Depends on the tab and not on the chip, so a topic chosen under the video tab still lists
  // videos.
  const type = isMoreTab ? TYPES.MORE : isVideoTab ? TYPES.VIDEO : TYPES.ALL;

  const library = useLibrary(activeCategory, isFern);
  const search = useContentSearch(activeCategory);
  const show = (category: Id) => {
    setActiveTab(category);
    search.clearSearch();
    // Saved items are loaded from here only after a failed load; other categories are requested on
    // each call.
    if (category !== BOOKMARKS) library.getCategoryContent(category);
    else if (library.getStage(BOOKMARKS) === 'failed') library.loadSaved();
  };

  // Two entries below call hooks inside this object, so no early return may be put before it.
  // Chips are offered for the first tab and the video tab; the others get an empty array, which
  // hides the row.
  return {
    title: i18n.t('contentTitle'),
    libraryHeaderDescriptionText: isFern ? '' : i18n.t('library_header_description'),
    search,
    tabs: useTabs(isFern),
    selectedTab,
    activeCategory,
    type,
    isMoreTab,
    categoriesOrTags:
      selectedTab === RECOMMENDED || isVideoTab
        ? isFern
          ? categories.filter(({ id }) => SLUGS.includes(id))
          : tags
        : [],
    promotedContent: useAppSelector(selectors.getPromotedOfAll),
    isLoadingPromoted: isOnItsWay(library.getStage(CATEGORIES.ALL, TYPES.PROMOTED)),
    stage: library.getStage(activeCategory, type),
    // Takes the same path as a press, so a failed saved list goes to `loadSaved` and another
    // category to `getCategoryContent`.
    onRetry: () => show(activeCategory),
    // Selecting a tab also makes its own list active, which drops a chip chosen before.
    onTabPress(tab: Tab) {
      setSelectedTab(tab.id);
      show(tab.id);
    },
    /** A second press on the active chip leads back to the tab's own list. */
    onCategoryPress: (chip: Tab) =>
      show(chip.id !== activeTab ? chip.id : isVideoTab ? VIDEO : RECOMMENDED),
  };
});
