import type { ReactNode } from 'react';

import { useTranslator } from '@/core/hooks/useTranslator';
import { withLogic } from '@/core/logic';
import { getCustomPointsUnit, isFernwise as isFernwiseEdition } from '@/core/selectors';
import { useAppSelector } from '@/core/state';
import { formatPoints, getPointsUnits } from '@/core/utils/pointsHelper';
import { selectors as rewards } from '@/rewards';
import type { InfoScreenProps } from '@/wellbeing';

import { APPS_AND_DEVICES } from '../constants';
import type { SkipGoProps } from '../SkipGoButtons/useSkipGoButtons';
import type { UserTaskGroup } from '../types';

export interface OnboardingInfoProps
  extends
    Omit<SkipGoProps, 'screen' | 'style'>,
    Omit<InfoScreenProps, 'question' | 'hasNextButton' | 'customButtons'> {
  /** The group that the page presents; texts and an icon of the caller's own go before its. */
  screen?: Partial<UserTaskGroup>;
  /** The step's own content. */
  customBody?: ReactNode;
  /** Tells under the content what the group earns and how long it takes. */
  hasEarnPart?: boolean;
  /** In the new layout the page then shows the content alone. */
  isWelcomeUserScreen?: boolean;
}

export const WithOnboardingInfoScreenBase = withLogic(function useOnboardingInfoScreen(
  props: OnboardingInfoProps,
) {
  const { screen = {} } = props;
  const i18n = useTranslator();
  const isFernwise = useAppSelector(isFernwiseEdition);
  const customPointsUnit = useAppSelector(getCustomPointsUnit) ?? '';
  const isLoadingAchievements = useAppSelector(rewards.isLoadingAchievements);
  const hasAchievements = useAppSelector(rewards.getAllRewardsAchievements).length > 0;
  const isAboutDevices = screen.group_slug === APPS_AND_DEVICES;
  const { points, unit } = getPointsUnits(screen, customPointsUnit);
  return {
    title: props.title || screen.group_name,
    bodyText: props.bodyText || screen.main_description,
    icon: isAboutDevices && !isFernwise ? undefined : props.icon || screen.icon_name,
    points: formatPoints(points, unit),
    isLoading: Boolean(isLoadingAchievements) && !hasAchievements,
    isAboutDevices,
    earnText: i18n.t('earn'),
    timeText: `${screen.mins_to_complete || 1} ${i18n.t('smallMin')}`,
  };
});
