import { useToday } from '@/core/hooks/useToday';
import { useTranslator } from '@/core/hooks/useTranslator';
import { selectors as core } from '@/core';
import { withLogic } from '@/core/logic';
import { navigateFrom, type AppNavigation } from '@/core/navigationRef';
import { ROUTES } from '@/core/routes';
import { useAppSelector } from '@/core/state';
import { tracker } from '@/core/tracker';
import { inSentence } from '@/i18n';
import { constants, selectors, services, type Id } from '@/challenges/model';

import { getParticipantsSuccess, getPeriodFigures, getTodayFigures } from './figures';
import { useWeekChart } from './useWeekChart';

const { helper } = services;
const ALARM_CLOCK = 'alarm-clock';
const LOCK = 'lock-alt';

export const WithProgressBase = withLogic(function useProgress({
  challengeId,
  navigation,
}: {
  challengeId: Id;
  navigation: AppNavigation;
}) {
  const i18n = useTranslator();
  useToday();
  const challenge = useAppSelector((state) => selectors.getChallenge(state, challengeId));
  const challengeType = useAppSelector((state) => selectors.getChallengeType(state, challengeId));
  const pointsUnit = useAppSelector(core.getCustomPointsUnit) ?? '';
  const { dailyProgress } = useAppSelector((state) =>
    selectors.getChallengeProgressByUserActivityLogs(state, challengeId, false),
  );
  const chart = useWeekChart({ challenge, dailyProgress, pointsUnit });

  const isTeamChallenge = helper.isTeamChallenge(challenge);
  const isRestartGoal = helper.isRestartGoal(challenge);
  const isInGracePeriod = helper.isInGracePeriod(challenge);
  const goalEndedTitle = i18n.t('goalEndedModalTitle', { challengeType });

  const getNotice = () => {
    const weekEnded = i18n.t('restartGoal.weekEnded');
    if (isInGracePeriod) {
      const daysNum = helper.getDaysLeftToTrack(challenge);
      const daysOrDay = inSentence(i18n.t(daysNum > 1 ? 'days' : 'day'));
      return {
        icon: ALARM_CLOCK,
        title: isRestartGoal ? weekEnded : i18n.t('challengeEnded', { challengeType }),
        text: i18n.t('potentialBonusPoints.msgEnded.subtitle', { daysNum, daysOrDay }),
      };
    }
    if (!helper.isGoal(challenge)) return { icon: LOCK, title: goalEndedTitle };
    return {
      icon: LOCK,
      title: isRestartGoal
        ? `${i18n.t('restartGoal.timesUp')} ${weekEnded}`
        : i18n.t('potentialBonusPoints.msgEnded.title'),
    };
  };

  const isAfterDeadline = helper.isAfterDeadline(challenge);
  const isRunning = challenge && !isAfterDeadline;
  const isSharedGoal = helper.isGoalType(challenge) && challenge?.isSolo !== 1 && !isTeamChallenge;
  const { potentialBonusPoints, potentialBonusCurrency, recommendedTrackingApps } = challenge ?? {};
  const hasCurrency = Boolean(Number(potentialBonusCurrency));
  return {
    i18n,
    challenge,
    challengeType,
    chart,
    isDaily: challenge?.frequency === constants.FREQUENCY.daily,
    isTrackingImpossible:
      helper.isCompletedNotInGracePeriod(challenge) || helper.isTeamSizeIncorrect(challenge),
    progressTitle: i18n.t('dailyProgress'),
    today: isRunning ? getTodayFigures(challenge, pointsUnit, isTeamChallenge) : undefined,
    period: isRunning ? getPeriodFigures(challenge, pointsUnit) : undefined,
    participantsSuccess: isRunning && isSharedGoal ? getParticipantsSuccess(challenge) : undefined,
    statusNotification: isAfterDeadline ? getNotice() : undefined,
    /** How the days of grace work; nothing to explain once they are over. */
    explainGrace: isInGracePeriod
      ? () =>
          navigateFrom(navigation, ROUTES.infoModal(), {
            iconName: ALARM_CLOCK,
            title: goalEndedTitle,
            text: i18n.t('goalEndedModal.message'),
            buttonTitle: i18n.t('close'),
          })
      : undefined,
    isBonusChallenge: Boolean(Number(challenge?.isBonusChallenge)),
    isBonusWithPoints: Number(potentialBonusCurrency) || Number(potentialBonusPoints) || undefined,
    isConnectedDevice:
      Boolean(Number(potentialBonusPoints)) &&
      !hasCurrency &&
      Boolean(recommendedTrackingApps?.length),
    openHistory() {
      tracker.logEvent('challenge', { event: 'view_history', id: challengeId });
      navigation.push(ROUTES.competitionActivityHistory(), { challengeId });
    },
  };
});
