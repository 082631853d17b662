/*
 * Chooses a kind of challenge, reads its records and count from the store, and loads them page by
 * page. The pages go into the store through the dispatched action, and the selectors bring them
 * back as rows. The paging flags are passed on to the view unchanged.
 */
import { useEffect } from 'react';
import type { StyleProp, ViewStyle } from 'react-native';

import { MAX_COUNT } from '@/core/constants';
import { usePages } from '@/core/hooks/usePages';
import { useTranslator } from '@/core/hooks/useTranslator';
import { withLogic } from '@/core/logic';
import type { ScreenProps } from '@/core/navigationRef';
import { useAppDispatch, useAppSelector } from '@/core/state';
import { actions, selectors } from '@/challenges/model';

type ListedType = keyof typeof selectors.getChallengesByType;

export interface ChallengesByTypeProps extends ScreenProps<{ type?: ListedType }> {
  type?: ListedType;
  mainContainerStyle?: StyleProp<ViewStyle>;
}

/**
 * Kinds without an entry, such as "all", get no title.
 */
const TITLES: Partial<Record<ListedType, string>> = {
  bonus: 'bonusChallenges',
  invites: 'invitations',
  company: 'companyChallenges',
  recommended: 'recommended',
};

/**
 * The type given as a prop goes before the route's parameter, and "all" is the last resort.
 */
export const WithChallengesListBase = withLogic(function useChallengesByType({
  navigation,
  route,
  type = route.params?.type ?? 'all',
}: ChallengesByTypeProps) {
  const i18n = useTranslator();
  const dispatch = useAppDispatch();
  // Route parameters are checked by the compiler alone, so a kind without selectors reads those of
  // "all" instead of failing on undefined.
  const list = selectors.getChallengesByType[type] ?? selectors.getChallengesByType.all;
  const challenges = useAppSelector(list.items);
  const total = useAppSelector(list.count);

  const { loadMore, reload, ...pages } = usePages(
    async (start) => {
      const query = { filter: type, maxCount: MAX_COUNT, start };
      // The second argument is true for the first page alone, as in the screen's other lists.
      // Without an answer the result is undefined rather than an empty page.
      return (await dispatch(actions.getChallengesList(query, start === 0)))?.challenges;
    },
    { shown: challenges.length, question: type, total },
  );

  // The title stands above the list.
  useEffect(() => navigation.setOptions({ title: '' }), [navigation]);
  const title = TITLES[type];
  return {
    title: title && i18n.t(title),
    emptyMessage: i18n.t('nothing_to_show'),
    ...pages,
    challenges,
    // Drops the promise, so the refresh handler returns nothing.
    loadChallenges: () => void reload(),
    loadMoreContent: loadMore,
  };
});
