import { useTranslator } from '@/core/hooks/useTranslator';
import { withLogic } from '@/core/logic';
import { getCustomPointsUnit } from '@/core/selectors';
import { useAppSelector } from '@/core/state';
import { formatPoints, getPointsUnits } from '@/core/utils/pointsHelper';
import { baseColors } from '@/theme';

import { SAMPLE_TASK } from '../../constants';
import type { UserTaskGroup } from '../../types';

interface Props {
  screen: UserTaskGroup;
}

export const WithTaskGroupListingItem = withLogic(function useTaskGroupListingItem({
  screen,
}: Props) {
  const i18n = useTranslator();
  const { points, unit } = getPointsUnits(screen, useAppSelector(getCustomPointsUnit) ?? '');
  // The walk begins with it.
  const isFirst = screen.group_slug === SAMPLE_TASK;
  return {
    isFirst,
    color: isFirst ? baseColors.primary : baseColors.black,
    points: formatPoints(points, unit),
    minutes: `${screen.mins_to_complete || 1}  ${i18n.t('smallMin')}`,
  };
});
