import { useEffect } from 'react';
import { StyleSheet } from 'react-native';

import { useEffectEvent } from '@/core/hooks/useEffectEvent';
import { useTranslator } from '@/core/hooks/useTranslator';
import { withLogic } from '@/core/logic';
import type { ScreenProps } from '@/core/navigationRef';
import { isFernwise } from '@/core/selectors';
import { useAppSelector } from '@/core/state';
import { commonPadding } from '@/theme';
import { FixedHeader, useFixedHeader } from '@/ui';

import { CATEGORIES, TYPES } from '../constants';
import { ContentSearch, useContentSearch } from '../ContentSearch';
import { getCategories, getContentTags } from '../selectors';
import { getRequestParams } from '../services';
import type { Id, ListType } from '../types';
import { useListLoads } from '../useListLoads';

import { ItemList } from './ItemList';

interface Props extends Pick<ScreenProps, 'navigation'> {
  category?: Id;
  type?: ListType;
}

const TYPE_TEXTS: Partial<Record<ListType, string>> = { recommended: 'recommendedForMe' };

const WithContentListBase = withLogic(function useContentList(props: Props) {
  const { category = CATEGORIES.ALL, type = TYPES.ALL } = props;
  const i18n = useTranslator();
  const isFern = useAppSelector(isFernwise);
  const categories = useAppSelector(getCategories);
  const tags = useAppSelector(getContentTags);
  const search = useContentSearch(category, type);
  const { load, getStage } = useListLoads();
  const loadFirst = () =>
    void load(category, getRequestParams(type, category, 0, undefined, '', !isFern), type);
  const open = useEffectEvent(loadFirst);
  // One list for the life of the screen.
  useEffect(() => void open(), []);

  const chip = [...categories, ...tags].find(({ id }) => id === category);
  const categoryLabel = category === CATEGORIES.ALL ? i18n.t('all') : chip?.label;
  return {
    category,
    type,
    search,
    stage: getStage(category, type),
    loadFirst,
    title:
      categoryLabel && `${i18n.t(TYPE_TEXTS[type] ?? type)} ${i18n.t('from')} ${categoryLabel}`,
  };
});

/** One list of the library as a screen of its own. */
export const ContentList = WithContentListBase(function ContentList(props) {
  const { navigation, search, title } = props;
  const header = useFixedHeader();
  return (
    <ItemList
      navigation={navigation}
      category={props.category}
      type={props.type}
      stage={props.stage}
      onRetry={props.loadFirst}
      search={search}
      onScroll={header.onScroll}
      header={
        <>
          <FixedHeader
            title={title}
            navigation={navigation}
            onRef={header.onRef}
            style={styles.title}
          />
          <ContentSearch {...search} />
        </>
      }
    />
  );
});

const styles = StyleSheet.create({ title: { paddingHorizontal: commonPadding } });
