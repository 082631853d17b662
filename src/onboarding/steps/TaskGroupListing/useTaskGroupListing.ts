import { useTranslator } from '@/core/hooks/useTranslator';
import { withLogic } from '@/core/logic';
import { isFernwise as isFernwiseEdition } from '@/core/selectors';
import { useAppSelector } from '@/core/state';
import { selectors as rewards } from '@/rewards';

import { getScreensArrayForOnboardingWelcome } from '../../selectors';

import { pictures } from './pictures';

export const WithTaskGroupListing = withLogic(function useTaskGroupListing() {
  const i18n = useTranslator();
  const isRewardsEnabled = useAppSelector(rewards.isRewardsEnabled);
  const rewardName = useAppSelector(rewards.getExternalRewardName);
  const promise = (name: string, params?: object) =>
    i18n.t(`onboarding.initialScreen.${name}`, { ...params });
  return {
    isFernwise: useAppSelector(isFernwiseEdition),
    groups: useAppSelector(getScreensArrayForOnboardingWelcome),
    promises: [
      { picture: pictures.apple, text: promise('earnPoints') },
      { picture: pictures.medals, text: promise('levelUp') },
      isRewardsEnabled
        ? { picture: pictures.coins, text: promise('getRewarded', { rewardName }) }
        : { picture: pictures.trophy, text: promise('completeAgainst') },
    ],
  };
});
