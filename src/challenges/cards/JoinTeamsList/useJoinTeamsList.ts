/*
 * Prepares the list of teams for its view and looks after the screen around it: the header, and
 * the closing after a join. Two hooks supply teams, one page by page and one by name, and both
 * stay mounted. The search text alone decides whose teams, loading flag and empty text go out, so
 * the pages are still held when a search ends.
 */
import { useEffect } from 'react';

import { TOAST_TYPES } from '@/core/constants';
import { closeScreen } from '@/core/closeScreen';
import { withLogic } from '@/core/logic';
import type { ScreenProps } from '@/core/navigationRef';
import { addToast } from '@/core/requests';
import { useAppDispatch, useAppSelector } from '@/core/state';
import { useRequestEnd } from '@/core/hooks/useRequestEnd';
import { useTranslator } from '@/core/hooks/useTranslator';
import { actions, selectors, type Id } from '@/challenges/model';
import { renderBackButton, renderCloseModalImage } from '@/ui';

import { useTeamPages } from './useTeamPages';
import { useTeamSearch } from './useTeamSearch';

interface Props extends ScreenProps {
  challengeId: Id;
  isFeaturedChallenge?: boolean;
  /** Opened over everything: closed by a cross. */
  isModal?: boolean;
}

/** Once a join has ended well, on whichever screen it began, there is nothing left to choose here. */
function useClosingAfterJoin({ challengeId, navigation, route }: Props): void {
  const i18n = useTranslator();
  const dispatch = useAppDispatch();
  const challenge = useAppSelector((state) => selectors.getChallenge(state, challengeId));
  const isJoining = useAppSelector((state) => selectors.isJoiningChallenge(state, challengeId));
  const error = useAppSelector((state) => selectors.getJoiningError(state, challengeId));
  useRequestEnd(isJoining, () => {
    // A failed join only has its error cleared and leaves the screen open; closing and the toast
    // are for a join without an error.
    if (error) {
      dispatch(actions.clearJoinChallengeError(challengeId));
      return;
    }
    closeScreen({ navigation, route });
    // The challenge, its userEntity or the name may be absent; the toast then still goes out, with
    // an empty team name.
    const values = { team_name: challenge?.userEntity?.name ?? '' };
    const message = i18n.t('joined_challenge_on_team', values);
    dispatch(addToast(TOAST_TYPES.SUCCESS, undefined, message, challenge?.challengeName));
  });
}

export const WithJoinTeamsListBase = withLogic(function useJoinTeamsList(props: Props) {
  // A caller that shows this as an ordinary screen has to pass false, or it gets the cross instead
  // of the back button.
  const { challengeId, navigation, isModal = true } = props;
  const i18n = useTranslator();
  const title = i18n.t('teams.findTeam');
  // Header options change the navigator's state, so they are set in an effect and not while
  // rendering. The title is a dependency, so a changed translation reaches the header.
  useEffect(() => {
    navigation.setOptions({ title });
    if (isModal) renderCloseModalImage(navigation);
    else renderBackButton(navigation);
  }, [isModal, navigation, title]);
  useClosingAfterJoin(props);

  const pages = useTeamPages(challengeId);
  const search = useTeamSearch(challengeId);
  // Not trimmed, just as in useTeamSearch: a single space already counts as a search. Clearing the
  // text brings the paged teams back at once.
  const isSearch = search.searchText !== '';
  // Here retry belongs to the pages alone, which is why hasFailed is held false during a search:
  // loading a page again would not repeat the search.
  return {
    teamsMembershipInfo: isSearch ? search.found : pages.teams,
    searchText: search.searchText,
    onChangeSearchText: search.onChangeSearchText,
    clear: search.clear,
    searchPlaceHolder: i18n.t('searchPlaceHolder'),
    emptyText: i18n.t(isSearch ? 'noTeamsFound' : 'no_teams_create'),
    emptyIcon: isSearch ? 'users' : undefined,
    isLoading: isSearch ? search.isSearching : pages.isLoading,
    hasFailed: !isSearch && pages.hasFailed,
    retry: pages.retry,
    // All that a search finds comes at once.
    loadMore: isSearch ? undefined : pages.loadMore,
  };
});
