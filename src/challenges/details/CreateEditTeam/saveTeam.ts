import type { AppThunk } from '@/core/state';
import { t } from '@/i18n';
import { actions, selectors, type Id } from '@/challenges/model';

import type { Person } from '../person';

interface Entries {
  /** Of the team that is changed; a new one has none. */
  teamId?: Id;
  name: string;
  /** Base64 of a new picture. */
  picture?: string;
  invited: Person[];
  removed: Person[];
}

const idsOf = (people: Person[]) => people.map(({ id }) => id);

/** Makes the team, or changes the one that is there. */
export const saveTeam =
  (challengeId: Id, { teamId, name, picture, ...people }: Entries): AppThunk<Promise<unknown>> =>
  async (dispatch, getState) => {
    // What an earlier try left is not this one's.
    dispatch(actions.clearCreateEditTeamError());
    const invited = idsOf(people.invited);
    if (!teamId) {
      const title = selectors.getChallenge(getState(), challengeId)?.challengeName;
      const message = t('has_been_created', { name });
      return dispatch(actions.createTeam(challengeId, name, invited, picture, title, message));
    }
    const removed = idsOf(people.removed);
    const message = t('team_edits_submitted');
    return dispatch(
      actions.editTeam(challengeId, teamId, name, invited, removed, picture, name, message),
    );
  };

/** The member's own team, as it is once the platform has it. */
export const reloadOwnTeam =
  (challengeId: Id): AppThunk =>
  (dispatch, getState) => {
    const teamId = selectors.getChallengeUserEntityId(getState(), challengeId);
    if (teamId) void dispatch(actions.getChallengeTeam(challengeId, teamId));
  };
