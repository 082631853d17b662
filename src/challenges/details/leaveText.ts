import { t } from '@/i18n';
import { constants, type Challenge } from '@/challenges/model';

/** Asks whether the member wants to leave the team as which they take part; nothing without a team. */
export function getTeamLeaveText(challenge: Challenge | undefined, others: string): string {
  const { entityType, name = '', numberOfUsers } = challenge?.userEntity ?? {};
  if (!entityType || entityType === constants.CHALLENGE_ENTITY_TYPES.user) {
    return t('leave_goal_confirmation');
  }
  // The team goes with its last member.
  const isLast = String(numberOfUsers) === '1';
  return isLast ? `${t('leaveTeam')} ${name} ${t('leaveTeamLastMember')}` : others;
}
