import { useEffect, useState } from 'react';

import { DATE_FORMATS } from '@/core/constants';
import { selectors as core } from '@/core';
import { withLogic } from '@/core/logic';
import type { ScreenProps } from '@/core/navigationRef';
import { useAppDispatch, useAppSelector } from '@/core/state';
import { useTranslator } from '@/core/hooks/useTranslator';
import { convertLangString } from '@/core/utils/parsers';
import { formatPoints, getRestartGoalTotal } from '@/core/utils/pointsHelper';
import {
  actions,
  constants,
  selectors,
  services,
  type AnyPeriod,
  type DateText,
  type Id,
} from '@/challenges/model';

interface Props extends ScreenProps {
  challengeId: Id;
  periodIndex?: Id;
  /** A round of a goal that starts again, in place of an index. */
  restartGoalPeriod?: AnyPeriod;
}

const { helper: rules } = services;

/** The records of the goal and of an earlier round, and the logs of the period's days. */
function usePeriodLoads({ challengeId, restartGoalPeriod }: Props, dates: DateText[]) {
  const dispatch = useAppDispatch();
  const [status, setStatus] = useState<'loading' | 'ready' | 'failed'>('loading');
  const roundId = restartGoalPeriod?.challengeId;
  const [attempt, setAttempt] = useState(0);
  const [triedAttempt, setTriedAttempt] = useState(-1);
  useEffect(() => {
    let isShown = true;
    const ids = new Set([challengeId, roundId ?? challengeId].map(String));
    const records = [...ids].map((id) => dispatch(actions.getChallenge(id)));
    void Promise.all(records).then(() => isShown && setTriedAttempt(attempt));
    return () => {
      isShown = false;
    };
  }, [attempt, challengeId, dispatch, roundId]);

  const [first, last] = [dates[0], dates.at(-1)];
  useEffect(() => {
    if (!first) return;
    let isShown = true;
    void dispatch(actions.getActivityLogsExtended(first, last)).then((logs) => {
      if (isShown) setStatus(logs ? 'ready' : 'failed');
    });
    return () => {
      isShown = false;
    };
  }, [attempt, dispatch, first, last]);
  return {
    // Without a record there are no days whose logs could come.
    status: !first && triedAttempt === attempt ? 'failed' : status,
    retry: () => {
      setStatus('loading');
      setAttempt((count) => count + 1);
    },
  };
}

export const WithGoalActivityHistoryDetailsBase = withLogic(function useGoalActivityHistoryDetails(
  props: Props,
) {
  const { challengeId, periodIndex = '', restartGoalPeriod } = props;
  const i18n = useTranslator();
  const customPointsUnit = useAppSelector(core.getCustomPointsUnit) ?? '';
  const language = useAppSelector(core.getCurrentUserLanguage);
  const challenge = useAppSelector((state) => selectors.getChallenge(state, challengeId));
  const restartGoal = useAppSelector((state) =>
    restartGoalPeriod?.challengeId
      ? selectors.getChallenge(state, restartGoalPeriod.challengeId)
      : undefined,
  );
  const ownPeriod = useAppSelector((state) =>
    selectors.getProgressPeriodByIndex(state, challengeId, periodIndex),
  );
  const period = restartGoalPeriod ?? ownPeriod;
  const arrayOfDatesInPeriod = useAppSelector((state) =>
    selectors.getArrayOfDatesInPeriod(state, challengeId, periodIndex, period),
  );
  const pointsForPeriod = useAppSelector((state) =>
    selectors.getPointsForPeriod(state, challengeId, periodIndex, period),
  );
  const relevantActivitiesGrouped = useAppSelector((state) =>
    restartGoalPeriod
      ? selectors.getActivitiesForRestartGoal(state, challengeId, restartGoalPeriod, restartGoal)
      : selectors.getRelevantActivitiesGrouped(state, challengeId, periodIndex),
  );
  const loads = usePeriodLoads(props, arrayOfDatesInPeriod);

  const own = (restartGoal ?? challenge)?.userActivityLogs ?? [];
  const userActivityLogsIds = own.map(({ activityLogId }) => activityLogId);
  const isWeeklyRestartGoal = restartGoal?.frequency === constants.FREQUENCY.weekly;
  const total =
    (restartGoal && getRestartGoalTotal(restartGoal, isWeeklyRestartGoal)) ?? period.goal;
  return {
    ...loads,
    title: rules.dateLabelForPeriod(period, challenge, Boolean(restartGoalPeriod)),
    arrayOfDatesInPeriod,
    pointsForPeriod,
    language: convertLangString(language),
    progressCircleValue: restartGoalPeriod?.totalPercentage ?? period.value ?? 0,
    hasNoActivities: !Object.keys(relevantActivitiesGrouped).length,
    getActivitiesForDate: (date: DateText) =>
      rules.trackedChallengeActivities(relevantActivitiesGrouped[date], userActivityLogsIds)?.[0]
        ?.logs,
    getFormattedDate: (date: DateText) => rules.formatDay(date, DATE_FORMATS.monthFullDay),
    earnedText: i18n.t('you_earned'),
    ofTotalText: total ? `${i18n.t('of')} ${formatPoints(total, customPointsUnit)}` : undefined,
    emptyListText: i18n.t(
      rules.isPersonal(challenge) ? 'havent_tracked_goal' : 'havent_tracked_challenge',
    ),
    nothingTrackedText: i18n.t('noActivitiesTracked'),
  };
});
