/*
 * Prepares one row of the list: its title, perhaps in two lines, its points, whether it is the
 * last, and the press handler that logs the click before opening the group's step.
 */
import { useTranslator } from '@/core/hooks/useTranslator';
import { withLogic } from '@/core/logic';
import { getCustomPointsUnit } from '@/core/selectors';
import { useAppSelector } from '@/core/state';
import { tracker } from '@/core/tracker';
import { formatPoints, getPointsUnits } from '@/core/utils/pointsHelper';

import { EAP } from '../../constants';
import { openStep } from '../../OnboardingFlow/screens';
import { getSlug, getStep, splitString } from '../../services';
import type { UserTaskGroup } from '../../types';

interface Props {
  task: UserTaskGroup;
  index: number;
  length: number;
}

/** The name of the assistance is long: after so many words it goes on in a second line. */
const WORDS = 3;

export const WithTaskListItemBase = withLogic(function useTaskListItem({
  task,
  index,
  length,
}: Props) {
  const i18n = useTranslator();
  const { points: plain, unit } = getPointsUnits(task, useAppSelector(getCustomPointsUnit) ?? '');
  // A non-zero bonus replaces the plain points. If neither gives a usable number, the result is 0
  // or NaN; both are falsy, so the row shows no points.
  const points = Number(task.bonusPoints) || Number(plain);
  const title = task.title || i18n.t('SOT.sample_task');
  const slug = getSlug(task);
  const step = getStep(task);
  const { firstRow, secondRow } = splitString(title, slug === EAP ? WORDS : Infinity);
  return {
    title: secondRow ? `${firstRow}\n${secondRow}` : firstRow,
    subtitle: task.subtitle || i18n.t('build_your_profile'),
    points: points ? `+ ${formatPoints(points, unit)}` : undefined,
    isLast: index === length - 1,
    slug,
    loadTaskFlow() {
      // A group without a step has nowhere to lead, so the press is neither logged nor followed.
      if (!step) return;
      tracker.logEvent('CompleteProfile_ClickTask', { task: slug });
      openStep({ slug, step });
    },
  };
});
