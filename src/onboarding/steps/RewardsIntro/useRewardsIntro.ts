import { useEffect } from 'react';

import { useTranslator } from '@/core/hooks/useTranslator';
import { withLogic } from '@/core/logic';
import { useAppDispatch, useAppSelector, type AppThunk } from '@/core/state';
import { actions, selectors as rewards } from '@/rewards';

import { SAMPLE_TASK_SCREENS } from '../../constants';
import type { StepProps } from '../../OnboardingFlow/types';
import { getSpecificSampleTaskFromScreens } from '../../selectors';
import { useRewardsPass } from '../useRewardsPass';

const ICON = 'gem';

const loadShop = (): AppThunk => (dispatch, getState) => {
  void dispatch(actions.getHeroProducts());
  if (!rewards.getRandomProducts(getState()).length) void dispatch(actions.getRewardsProducts());
  void dispatch(actions.getRewards());
  void dispatch(actions.getEarnPartners());
};

export const WithRewardsIntroBase = withLogic(function useRewardsIntro(props: StepProps) {
  const i18n = useTranslator();
  const dispatch = useAppDispatch();
  const task = useAppSelector((state) =>
    getSpecificSampleTaskFromScreens(state, SAMPLE_TASK_SCREENS.rewards),
  );
  const heros = useAppSelector(rewards.getHeroProducts);
  const randomProducts = useAppSelector(rewards.getRandomProducts);
  const isLoading = useAppSelector(rewards.isLoadingProducts);
  const isExternalCatalog = useAppSelector(rewards.isExternalCatalog);
  const externalRewardName = useAppSelector(rewards.getExternalRewardName) ?? '';
  const description = useAppSelector(rewards.getExternalRewardsDescription);
  const partners = useAppSelector(rewards.getEarnPartners);
  const isEarnPartnersEnabled = useAppSelector(rewards.isEarnPartnersEnabled);

  useEffect(() => dispatch(loadShop()), [dispatch]);
  const isPassing = useRewardsPass(props);

  const isPictured = !isExternalCatalog && (isLoading || randomProducts.length > 0);
  return {
    isPassing,
    title: task?.title,
    bodyText:
      description ||
      (task?.subtitle ?? '').replace('{reward_currency_name}', () => externalRewardName),
    icon: isPictured ? undefined : ICON,
    isLoading,
    isExternalCatalog,
    herosData: heros.length ? heros : randomProducts,
    partners: isEarnPartnersEnabled ? partners : [],
    externalRewardName,
    featuredTitle: i18n.t('onboarding.sample_task.rewards_featured_title'),
    partnersTitle: i18n.t('onboarding.sample_task.rewards_partners_title'),
    onClick: () => props.onNext(props.step),
  };
});
