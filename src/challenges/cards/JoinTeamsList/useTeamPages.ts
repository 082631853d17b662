import { useState } from 'react';

import { MEMBERS_MAX_COUNT } from '@/core/constants';
import { usePages } from '@/core/hooks/usePages';
import { useAppDispatch, useAppSelector, type AppState, type AppThunk } from '@/core/state';
import { actions, selectors, type Id, type TeamEntry } from '@/challenges/model';

/** Regions and departments take part as teams do. */
const isOfTeams = (state: AppState, challengeId: Id): boolean =>
  selectors.isTeamChallenge(state, challengeId) ||
  selectors.isRegionsOrDepartmentsChallenge(state, challengeId);

/** Only the record tells whether there are teams, so that a page waits for it; nothing after a failure. */
const loadPage =
  (challengeId: Id, start: number): AppThunk<Promise<TeamEntry[] | undefined>> =>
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
 * page begins behind the teams that are held.
 */
export function useTeamPages(challengeId: Id) {
  const dispatch = useAppDispatch();
  const hasTeams = useAppSelector((state) => isOfTeams(state, challengeId));
  const teams = useAppSelector((state) => selectors.getChallengeMembers(state, challengeId));
  const [total, setTotal] = useState<number>();
  const { isLoading, isLoadingMore, ...pages } = usePages(
    async (start) => {
      const page = await dispatch(loadPage(challengeId, start));
      const isLast = start > 0 && page && page.length < MEMBERS_MAX_COUNT;
      setTotal(isLast ? start + page.length : undefined);
      return page;
    },
    { shown: teams.length, question: [challengeId, hasTeams], held: teams.length, total },
  );
  return { teams, isLoading: isLoading || isLoadingMore, ...pages };
}
