import type { CurrentUser } from '@/core/types';
import { inSentence, t } from '@/i18n';

import { SCORE_DISPLAY_TYPES } from '../constants';
import { toWhole } from '../numbers';
import type { ChallengeUserEntity, LeaderboardEntry, TeamEntry, TeamGroupInfo } from '../types';

import type { Given } from './kinds';
import { isTeamFull } from './states';

/** The number that a score's text begins with: "1,234 pts" gives 1234. */
export function trimScore(displayType: string | undefined, score?: string): number | undefined {
  if (!score) return score as undefined;
  const types: (string | undefined)[] = Object.values(SCORE_DISPLAY_TYPES);
  return types.includes(displayType) ? toWhole(score.replaceAll(',', '')) : undefined;
}

const RANKS = ['first', 'second', 'third'];

export const formatRank = (rank: number | string): string => {
  const name = typeof rank === 'number' ? RANKS[rank - 1] : undefined;
  return name ? t(`rank.${name}`) : t('rank.n', { rank });
};

const viewerRow = (
  rank: number,
  score: string,
  { name = '', avatarURL, id }: { name?: string; avatarURL?: string; id?: number | string },
  text: string,
): LeaderboardEntry => ({
  rank,
  name,
  score,
  avatarURL,
  isViewer: 1,
  itemEntityId: String(id),
  detailsDisplay: { template: '{text}', values: { text } },
});

/** The member's own row, for a rank below those that the platform lists. */
export function getCurrentUserLeaderboardInfo(
  user: CurrentUser,
  rank: number,
  score: number | string,
  unit: string,
): LeaderboardEntry {
  const { firstNameDisplay, lastNameDisplay, avatarURL, userId, department, location } = user;
  const name = [firstNameDisplay, lastNameDisplay].filter(Boolean).join(' ');
  const details = [department, location].filter(Boolean).join(', ');
  return viewerRow(rank, `${score} ${unit}`, { name, avatarURL, id: userId }, details);
}

export const getCurrentUserLeaderBoardTeamInfo = (
  team: ChallengeUserEntity,
  rank: number,
  score: number | string,
  unit: string,
): LeaderboardEntry =>
  viewerRow(rank, `${score} ${unit}`, { ...team, avatarURL: team.imageURL }, '');

export const teamMembersCountText = ({ userCount }: TeamEntry): string =>
  userCount === '1' ? t('oneMember') : t('numberOfMembers', { num: userCount });

export const teamIsInvitedByVisible = (team: Given<TeamEntry>): boolean =>
  Boolean(team?.groupInfo?.invitedBy) && !isTeamFull(team);

export function inivitedByDetails(inviter: TeamGroupInfo['invitedBy']) {
  if (!inviter) return undefined;
  const { fullname, profile_image_url } = inviter;
  return {
    string: `${fullname} ${inSentence(t('invited_you'))}`,
    name: fullname,
    image: profile_image_url,
  };
}

export const teamInvitedByDetails = (team: Given<TeamEntry>) =>
  inivitedByDetails(team?.groupInfo?.invitedBy);
