/*
 * Turns a task group into the texts, icon and press handler of its card, filling gaps in the
 * platform's data with translated or fixed defaults.
 */
import { useTranslator } from '@/core/hooks/useTranslator';
import { withLogic } from '@/core/logic';
import { getCustomPointsName, getCustomPointsUnit } from '@/core/selectors';
import { useAppSelector } from '@/core/state';
import { formatPoints } from '@/core/utils/pointsHelper';
import { baseColors, baseIconColors } from '@/theme';

import { openStep } from '../../OnboardingFlow/screens';
import { getSlug, getStep } from '../../services';
import type { UserTaskGroup } from '../../types';

interface Props {
  task: UserTaskGroup;
}

export const WithTaskCardBase = withLogic(function useTaskCard({ task }: Props) {
  const i18n = useTranslator();
  const pointsName = useAppSelector(getCustomPointsName) ?? '';
  const unit = useAppSelector(getCustomPointsUnit) ?? '';
  // A non-zero bonus wins: a bonus of 50 beside 20 points shows 50, while a bonus that is 0,
  // missing or not a number falls through to 20.
  const points = Number(task.bonusPoints) || Number(task.points) || 0;
  // The points name goes into the description through a function, so that a $ in it is taken
  // literally.
  return {
    title: task.title || 'Sample Task',
    subtitle: task.subtitle || i18n.t('build_your_profile'),
    description: (task.description ?? '').replace('%{point_name}', () => pointsName),
    points: points ? formatPoints(points, unit) : undefined,
    earnText: i18n.t('earn'),
    label: task.action_text || i18n.t('letsGo'),
    // Read as it is drawn: a company brings its own colour.
    icon: { ...baseIconColors.clipboard, icon: baseColors.primary },
    loadTaskFlow: () => openStep({ slug: getSlug(task), step: getStep(task) }),
  };
});
