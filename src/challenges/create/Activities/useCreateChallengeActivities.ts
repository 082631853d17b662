import { useMemo, useRef, useState } from 'react';

import { withLogic } from '@/core/logic';
import { ROUTES } from '@/core/routes';
import { useAppSelector } from '@/core/state';
import { useTimers } from '@/core/utils';
import { today } from '@/core/utils/days';
import { useTranslator } from '@/core/hooks/useTranslator';
import { constants, selectors, type Id } from '@/challenges/model';

import type { StepProps } from '../nextScreens';
import { openNotice } from '../openNotice';
import { useBuilt } from '../useBuilt';
import { useHandOver } from '../useHandOver';

import { getMinimumQuantity, isTooMuch, isWorthPoints, readChosen, toData } from './chosen';
import { openDifficultyNotice, openMaximumNotice } from './notices';

const { CHALLENGE_TYPES, CREATE_CHALLENGE_ITEM_IDS } = constants;

const ACTIVITIES_NUMBER = 5;
/** Lets the dialog before it go first. */
const NOTICE_DELAY = 1000;

type Unit = { activityUnitId: Id };
const isSame = (one: Unit, other: Unit) =>
  String(one.activityUnitId) === String(other.activityUnitId);

export const WithCreateChallengeActivitiesBase = withLogic(function useCreateChallengeActivities({
  navigation,
  onPress,
}: StepProps) {
  const i18n = useTranslator();
  const built = useBuilt();
  const { type, frequency } = built;
  const isCompetition = type === CHALLENGE_TYPES.competition;
  const activities = useAppSelector(selectors.getActivityUnitsForChallengeCreation);
  /** In the order in which they were chosen. */
  const [held, setHeld] = useState(() => readChosen(built, activities, isCompetition));
  // A competition has no quantities: those of the goal that it was before wait for the member to step back.
  const chosen = useMemo(
    () => (isCompetition ? held.map((one) => ({ ...one, quantity: undefined })) : held),
    [held, isCompetition],
  );
  const data = useMemo(() => toData(chosen, isCompetition), [chosen, isCompetition]);
  useHandOver(navigation, { activityQuantity: toData(held, isCompetition).activityQuantity });

  const timers = useTimers();
  const waiting = useRef<number>(0);
  const openLater = (open: () => void, delay: number) => {
    timers.clearTimeout(waiting.current);
    waiting.current = timers.setTimeout(() => {
      // Whoever has gone on meanwhile is not called back.
      if (navigation.isFocused()) open();
    }, delay);
  };

  const handOver = () => onPress({ id: CREATE_CHALLENGE_ITEM_IDS.activitiesSelected, data });
  const next = () => {
    if (isTooMuch(data.comboPoints ?? 0, frequency)) {
      openLater(() => openDifficultyNotice(navigation, handOver), NOTICE_DELAY);
    } else if (chosen.length) handOver();
    else {
      openNotice(
        navigation,
        i18n.t('createChallenge.activities.noActivitiesModalTitle'),
        i18n.t('createChallenge.activities.noActivitiesModalDescription'),
      );
    }
  };

  const add = (activity: Unit, quantity?: string) => {
    const unit = activities.find((one) => isSame(one, activity));
    if (!unit) return;
    if (chosen.length === ACTIVITIES_NUMBER) {
      openLater(() => openMaximumNotice(navigation, chosen, next), NOTICE_DELAY);
    } else if (isCompetition || isWorthPoints(unit, quantity)) {
      const entry = isCompetition ? unit : { ...unit, quantity };
      setHeld([...held.filter((one) => !isSame(one, unit)), entry]);
    } else {
      const values = { quantity: getMinimumQuantity(unit) };
      const title = i18n.t('createChallenge.quantityMinimum.title');
      const text = i18n.t('createChallenge.quantityMinimum.message', values);
      openLater(() => openNotice(navigation, title, text), 0);
    }
  };

  return {
    i18n,
    activities,
    chosen: useMemo(
      () => [...chosen].sort((one, other) => one.activityUnitId - other.activityUnitId),
      [chosen],
    ),
    comboPoints: data.comboPoints,
    next,
    choose(activity: Unit & { activityName: string; unitName?: string }) {
      if (isCompetition) {
        add(activity);
        return;
      }
      const unit = activities.find((one) => isSame(one, activity));
      navigation.push(ROUTES.activityTrackingModal(), {
        activity: { ...unit, date: today() },
        title: `${activity.activityName} - ${activity.unitName}`,
        trackButtonLabel: i18n.t('add'),
        isCheckingSkipped: true,
        callback: (entry: Unit & { quantity: string }) => add(entry, entry.quantity),
      });
    },
    remove(activity: Unit) {
      // A notice that is about to open speaks of the choice as it was, and would hand that over.
      timers.clearTimeout(waiting.current);
      setHeld(held.filter((one) => !isSame(one, activity)));
    },
  };
});
