import { useEffect, useRef, useState } from 'react';

import { useAppDispatch } from '@/core/state';
import { actions, type Id, type TeamEntry } from '@/challenges/model';

const NONE: TeamEntry[] = [];

/** Teams by name. Every change asks, and the answer to the newest text counts. */
export function useTeamSearch(challengeId: Id) {
  const dispatch = useAppDispatch();
  const [searchText, setSearchText] = useState('');
  // What an earlier search of another challenge has found is still in the store.
  const [found, setFound] = useState(NONE);
  const [isSearching, setSearching] = useState(false);
  const newest = useRef('');
  useEffect(
    () => () => {
      newest.current = '';
    },
    [],
  );

  const ask = async (text: string) => {
    setSearching(true);
    const teams = await dispatch(
      actions.searchTeamsForGroupChallenge({ challengeId, searchText: text }),
    );
    if (newest.current !== text) return;
    setSearching(false);
    if (teams) setFound(teams);
  };
  const onChangeSearchText = (text: string) => {
    newest.current = text;
    setSearchText(text);
    if (text) void ask(text);
  };
  return {
    searchText,
    found,
    isSearching,
    onChangeSearchText,
    clear: () => onChangeSearchText(''),
  };
}
