import { withLogic } from '@/core/logic';
import { useAppSelector } from '@/core/state';
import { useTranslator } from '@/core/hooks/useTranslator';
import { numberWithCommas } from '@/core/utils/numbers';
import { getUserName } from '@/core/utils/userName';
import { constants, selectors, services, type Challenge, type Id } from '@/challenges/model';
import { inSentence, type Translator } from '@/i18n';

import { useShownDay } from '../today';

const { helper: rules } = services;

/** The share of its target from which a challenge earns its bonus, in percent. */
const BONUS_SHARE = 85;

/** How an ended goal went. */
function summarize(challenge: Challenge, i18n: Translator) {
  const { frequency, totalPeriods = 0, userTotalCompletedPeriods = 0, progress } = challenge;
  const isTeamChallenge = rules.isTeamChallenge(challenge);
  // Those have a share of the whole in place of periods.
  const hideTotalPeriods = frequency === constants.FREQUENCY.total || isTeamChallenge;
  const overallUserValue = progress?.overallUserValue ?? 0;
  const unit = rules.getPeriodsUnit(frequency, totalPeriods);
  const isBonusEarned =
    Boolean(Number(challenge.isBonusChallenge)) &&
    Math.round(Number(progress?.overallUserTotalPercentage)) >= BONUS_SHARE;
  const achievedDoubleBonus = isBonusEarned && Boolean(challenge.achievedDoubleBonus);
  return {
    userTotalValue: hideTotalPeriods
      ? `${overallUserValue}%`
      : numberWithCommas(userTotalCompletedPeriods),
    hasSuccessPeriods: (hideTotalPeriods ? overallUserValue : userTotalCompletedPeriods) > 0,
    totalPeriodsString:
      hideTotalPeriods || !unit
        ? undefined
        : `${i18n.t('of')} ${numberWithCommas(totalPeriods)} ${inSentence(i18n.t(unit))}`,
    successLabel: i18n
      .t(isTeamChallenge ? 'teamSuccessAverage' : 'overallSuccess')
      .toLocaleUpperCase(),
    isBonusEarned,
    achievedDoubleBonus,
    bonusEarnedText: achievedDoubleBonus ? i18n.t('doubleBonusShort') : `${i18n.t('bonusEarned')}!`,
  };
}

type Panel = 'none' | 'invitation' | 'competition' | 'goal' | 'summary';

function choosePanel(challenge: Challenge): Panel {
  if (rules.isFeaturedChallenge(challenge)) return 'none';
  if (rules.isInvite(challenge)) return 'invitation';
  const isCompetition = rules.isCompetition(challenge);
  if (rules.isAfterDeadline(challenge)) return isCompetition ? 'competition' : 'summary';
  if (rules.isUnstarted(challenge)) return 'none';
  return isCompetition ? 'competition' : 'goal';
}

export const WithChallengeCardBodyBase = withLogic(function useChallengeCardBody({
  challengeId,
}: {
  challengeId: Id;
}) {
  useShownDay();
  const i18n = useTranslator();
  const challenge = useAppSelector((state) => selectors.getChallenge(state, challengeId));
  const isRestartGoal = useAppSelector((state) => selectors.isRestartGoal(state, challengeId));
  const [inviter] = challenge?.invitation?.invitedBy ?? [];
  const name = inviter && getUserName(inviter);
  return {
    panel: challenge ? choosePanel(challenge) : 'none',
    isRestartGoal,
    challengeName: challenge?.challengeName,
    weekFinishedText: i18n.t('weekFinished'),
    invitedBy: inviter && { name, url: inviter.imageURL, id: inviter.userId },
    invitedByText: name && `${i18n.t('invited_by')} ${name}`,
    summary: challenge && summarize(challenge, i18n),
  };
});
