import { useEffect, useRef, useState } from 'react';

import { MEMBERS_MAX_COUNT } from '@/core/constants';
import { useAppDispatch, useAppSelector, type AppState, type AppThunk } from '@/core/state';
import { actions, selectors, type Id, type TeamEntry } from '@/challenges/model';

/** Regions and departments take part as teams do. */
const isOfTeams = (state: AppState, challengeId: Id): boolean =>
  selectors.isTeamChallenge(state, challengeId) ||
  selectors.isRegionsOrDepartmentsChallenge(state, challengeId);

/** Only the record tells whether there are teams, so that a page waits for it; nothing after a failure. */
const loadPage =
  (challengeId: Id, start?: number): AppThunk<Promise<TeamEntry[] | undefined>> =>
  async (dispatch, getState) => {
    const hasRecord = () => Boolean(selectors.getChallengeObject(getState(), challengeId));
    if (!hasRecord()) await dispatch(actions.getChallengeOnly(challengeId)).catch(() => {});
    if (!hasRecord()) return undefined;
    const params = start ? { start } : undefined;
    const hasTeams = isOfTeams(getState(), challengeId);
    return dispatch(actions.getChallengeMembers(challengeId, hasTeams, params));
  };

/**
 * The teams of a challenge, page by page. Other screens load and shorten the same list meanwhile, so the next
 * page begins behind the teams that are held, and a page of this list alone ends the asking.
 */
export function useTeamPages(challengeId: Id) {
  const dispatch = useAppDispatch();
  const hasTeams = useAppSelector((state) => isOfTeams(state, challengeId));
  const teams = useAppSelector((state) => selectors.getChallengeMembers(state, challengeId));
  const [status, setStatus] = useState<'loading' | 'ready' | 'failed'>('loading');
  const isBusy = useRef(false);
  const isLoadMore = useRef(true);
  const isOpen = useRef(true);
  useEffect(() => {
    isOpen.current = true;
    return () => {
      isOpen.current = false;
    };
  }, []);

  const load = async (start?: number) => {
    if (isBusy.current) return;
    isBusy.current = true;
    setStatus('loading');
    const page = await dispatch(loadPage(challengeId, start));
    isBusy.current = false;
    if (!isOpen.current) return;
    if (start && !(page && page.length >= MEMBERS_MAX_COUNT)) isLoadMore.current = false;
    setStatus(page || start ? 'ready' : 'failed');
  };
  useEffect(() => {
    isLoadMore.current = true;
    void load();
    // eslint-disable-next-line react-hooks/exhaustive-deps -- what the list is of
  }, [challengeId, hasTeams]);

  return {
    teams,
    isLoading: status === 'loading',
    hasFailed: status === 'failed',
    retry: () => void load(),
    loadMore: () => {
      if (isLoadMore.current && teams.length) void load(teams.length);
    },
  };
}
