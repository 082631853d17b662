import { withLogic } from '@/core/logic';
import { DATE_FORMATS, PLATFORMS } from '@/core/constants';
import { selectors as core } from '@/core';
import { useAppSelector } from '@/core/state';
import { useTranslator } from '@/core/hooks/useTranslator';
import { formatPoints, formatPointsByName, roundedPoints } from '@/core/utils/pointsHelper';
import { formatQuantity } from '@/core/utils/quantity';
import { selectors, services } from '@/challenges/model';
import { baseColors } from '@/theme';

import { ACTIVITY_STATUSES, withoutHighlights, type ActivityTrackItemProps } from './types';

export const WithActivityTrackItemBase = withLogic(function useActivityTrackItem(
  props: ActivityTrackItemProps,
) {
  const { activity, status, isSelected, isAnimated } = props;
  const i18n = useTranslator();
  const pointsUnit = useAppSelector(core.getCustomPointsUnit) ?? '';
  const pointsName = useAppSelector(core.getCustomPointsName) ?? '';
  const knownSingular = useAppSelector((state) =>
    selectors.getUnitSingularById(state, activity.activityUnitId),
  );

  const unitSingular = activity.unitSingular || knownSingular || '';

  const isPending = status === ACTIVITY_STATUSES.pending;
  const { quantity = '', date, inputDevice } = activity;
  const unitPoints = Number(activity.unitPoints) || 0;
  const unitName = services.activitiesHelper.getActivityUnitName(
    { unitName: activity.unitName, unitSingular },
    Number(quantity),
  );
  const points = formatPoints(roundedPoints(unitPoints), pointsUnit);
  const quantityPoints = formatPointsByName(
    roundedPoints(unitPoints * (Number(quantity) || 0)),
    pointsName,
  );
  const day = date ? services.helper.formatDay(date, DATE_FORMATS.dayFullMonthFullDay) : '';
  return {
    isEntry: isPending || status === ACTIVITY_STATUSES.tracked,
    isPending,
    subtitle: `${i18n.t('earn')} ${points}/${unitSingular}`,
    titleTracked: `${activity.activityName} (${formatQuantity(quantity)} ${unitName})`,
    subtitleTracked: `${i18n.t(isPending ? 'earn' : 'earned')} ${quantityPoints} - ${day}`,
    colorTracked: isPending ? baseColors.secondary : baseColors.black,
    iconName: isSelected ? 'check' : 'plus',
    iconColor: isSelected ? baseColors.primary : baseColors.secondary,
    iconLabel: i18n.t('accessibility.track_activity'),
    deleteLabel: i18n.t('remove'),
    /** It came from a connected device. */
    isAuto: Boolean(inputDevice) && inputDevice !== PLATFORMS.web,
    hasAnimation: Boolean(isAnimated) && isPending,
    openTracker: () => props.onClick(withoutHighlights(activity)),
  };
});
