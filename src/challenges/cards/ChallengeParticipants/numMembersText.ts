import { numberWithCommas } from '@/core/utils/numbers';
import { services, type Challenge } from '@/challenges/model';
import type { Translator } from '@/i18n';

const { helper: rules } = services;

/** How many take part: people, teams, or the people of regions and departments. */
export function numMembersText(challenge: Challenge | undefined, i18n: Translator): string {
  const count = Number(challenge?.numChallengeParticipants) || 0;
  if (rules.isRegionsOrDepartmentsChallenge(challenge)) {
    return i18n.t('challengerCount', { num: count });
  }
  const num = numberWithCommas(count);
  if (rules.isTeamChallenge(challenge)) {
    return count === 1 ? i18n.t('one_team') : i18n.t('number_teams', { num });
  }
  return count === 1 ? i18n.t('oneParticipant') : i18n.t('numberOfParticipants', { num });
}
