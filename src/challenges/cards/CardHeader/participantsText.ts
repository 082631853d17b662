import { numberWithCommas } from '@/core/utils/numbers';
import { services, type Challenge } from '@/challenges/model';
import { t } from '@/i18n';

/** How many take part, or how many teams; nothing where the record doesn't tell. */
export function participantsText(challenge: Challenge, isFeatured = false): string | undefined {
  const { numChallengeParticipants } = challenge;
  if (numChallengeParticipants === undefined) return undefined;
  const count = Number(numChallengeParticipants) || 0;
  const num = isFeatured ? count : numberWithCommas(count);
  if (count > 0 && services.helper.isTeamChallenge(challenge)) {
    return count === 1 ? t('one_team') : t('number_teams', { num });
  }
  return count === 1 ? t('oneParticipant') : t('numberOfParticipants', { num });
}
