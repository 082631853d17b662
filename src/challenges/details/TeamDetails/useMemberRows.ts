import { selectors as core } from '@/core';
import { useTranslator } from '@/core/hooks/useTranslator';
import { useAppSelector } from '@/core/state';
import { numbers } from '@/core/utils';
import { constants, selectors, services, type Id, type TeamChallenger } from '@/challenges/model';

import { readPerson } from '../person';

const { helper } = services;

export interface MemberRow {
  id: string;
  title: string;
  subtitle: string;
  picture?: string;
  name: string;
  score?: string;
  isViewer: boolean;
  isFormer: boolean;
}

/** The rows of the team's members, in one form for those who are in it and those who left. */
export function useMemberRows(challengeId: Id, teamId: Id) {
  const i18n = useTranslator();
  const challenge = useAppSelector((state) => selectors.getChallenge(state, challengeId));
  const creatorId = useAppSelector(
    (state) => selectors.getChallengeTeamById(state, teamId)?.creatorId,
  );
  const displayUnit = useAppSelector(
    (state) => selectors.getChallengeLeaderboard(state, challengeId)?.displayUnit,
  );
  const userId = useAppSelector(core.getCurrentUserId);
  const pointsUnit = useAppSelector(core.getCustomPointsUnit) ?? '';
  const isInPercent =
    displayUnit === constants.SCORE_DISPLAY_TYPES.percentage || helper.isGoalType(challenge);
  const hasStarted = helper.isStarted(challenge);

  return (member: TeamChallenger, isFormer = false): MemberRow => {
    const { id, name, picture, department, location } = readPerson(member);
    const isViewer = String(id) === String(userId);
    const captain = String(id) === String(creatorId) ? ` (${i18n.t('captain')})` : '';
    const shownName = isFormer ? i18n.t('formerMember.label') : isViewer ? i18n.t('you') : name;
    const unit = isInPercent ? '%' : pointsUnit;
    return {
      id: String(id),
      title: shownName + captain,
      subtitle: isFormer ? '' : [department, location].filter(Boolean).join(', '),
      picture: isFormer ? undefined : picture,
      name,
      score: hasStarted
        ? `${numbers.numberWithCommas(Number(member.score) || 0)} ${unit}`
        : undefined,
      isViewer: isViewer && !isFormer,
      isFormer,
    };
  };
}
