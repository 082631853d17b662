import { useMemo } from 'react';

import { withLogic } from '@/core/logic';
import { useAppSelector } from '@/core/state';
import { useTranslator } from '@/core/hooks/useTranslator';
import { selectors, services, type Id } from '@/challenges/model';

import { leaderboardItems, leaderboardPosition, type ShownRow } from './ranking';

const { helper: rules } = services;

export const WithCompetitionProgressCardBase = withLogic(function useCompetitionProgressCard({
  challengeId,
}: {
  challengeId: Id;
}) {
  const i18n = useTranslator();
  const challenge = useAppSelector((state) => selectors.getChallenge(state, challengeId));
  const leaderboard = useAppSelector((state) =>
    selectors.getChallengeLeaderboard(state, challengeId),
  );
  const overallProgress = useMemo(
    () => rules.getGoalProgress(challenge, true)?.[0] ?? {},
    // eslint-disable-next-line react-hooks/exhaustive-deps -- its texts follow the language
    [challenge, i18n],
  );
  const isTeamChallenge = rules.isTeamChallenge(challenge);
  return {
    overallProgress,
    isEnded: rules.isAfterDeadline(challenge),
    isUpdating: rules.isChallengeUpdating(challenge),
    isTeamChallenge,
    leaderboardItems: leaderboardItems(challenge, leaderboard),
    leaderboardPosition: leaderboardPosition(challenge, leaderboard),
    leaderboardTitle: i18n.t('position'),
    getLeaderboardItemName: (row: ShownRow) =>
      row.isViewer && !isTeamChallenge ? i18n.t('you') : row.name,
    noParticipationText: i18n.t('noParticipation'),
    /** Only a leaderboard tells that nobody took part. */
    isLoading: !leaderboard,
  };
});
