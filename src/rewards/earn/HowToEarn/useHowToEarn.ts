import { useEffect, useMemo } from 'react';

import {
  actions as challengeActions,
  constants,
  selectors as challenges,
} from '@/challenges/model';
import { selectors as core } from '@/core';
import { MAX_COUNT } from '@/core/constants';
import { useTranslator } from '@/core/hooks/useTranslator';
import { withLogic } from '@/core/logic';
import type { AppNavigation } from '@/core/navigationRef';
import { ROUTES } from '@/core/routes';
import { useAppDispatch, useAppSelector } from '@/core/state';

import * as actions from '../../actions';
import * as selectors from '../../selectors';
import type { Achievement } from '../../types';

interface Props {
  navigation: AppNavigation;
}

const { BONUS } = constants.DISPLAY_TYPES;
const MOST_CHALLENGES = 3;

export const withHowToEarnBase = withLogic(function useHowToEarn({ navigation }: Props) {
  const i18n = useTranslator();
  const dispatch = useAppDispatch();
  useEffect(() => {
    void dispatch(actions.getAchievements({ getColourfulBadge: 1 }));
    void dispatch(actions.getEarnPartners());
    const query = { filter: BONUS, maxCount: MAX_COUNT, start: 0 };
    void dispatch(challengeActions.getChallengesList(query, true));
  }, [dispatch]);

  const currency = useAppSelector(selectors.externalRewardName);
  const bonusChallenges = useAppSelector(challenges.getBonusChallenges);
  const bonusChallengeItems = useMemo(
    () =>
      bonusChallenges
        .filter(({ potentialBonusCurrency }) => Boolean(Number(potentialBonusCurrency)))
        .slice(0, MOST_CHALLENGES),
    [bonusChallenges],
  );
  const isLoadingAchievements = useAppSelector(selectors.isLoadingAchievements);
  const isLoadingEarnPartners = useAppSelector(selectors.isLoadingEarnPartners);
  const isLoadingChallenges = useAppSelector(challenges.isLoadingChallengesList);
  const rewardDetailsText = i18n.t('rewardsDetails');
  /** A programme without a currency has nothing to name. */
  const naming = (text: string) => (currency ? text : '');
  return {
    levels: useAppSelector(selectors.getCompanyLevels),
    items: useAppSelector(selectors.getAllNotLevelAchievementsSorted),
    partnerItems: useAppSelector(selectors.getEarnPartnersByCount),
    isEarnPartnersEnabled: useAppSelector(selectors.isEarnPartnersEnabled),
    // Comes as 0 or 1.
    isBonusChallengesEnabled: Boolean(
      Number(useAppSelector(challenges.getIsBonusChallengesEnabled)),
    ),
    isFernwise: useAppSelector(core.isFernwise),
    bonusChallengeItems,
    isLoading: Boolean(isLoadingAchievements || isLoadingEarnPartners || isLoadingChallenges),
    title: currency
      ? i18n.t('rewardsHowDoIEarn', { currencyName: currency })
      : i18n.t('dashboard.howToEarn'),
    texts: {
      levels: [i18n.t('levelUpTitle'), naming(i18n.t('levelUpDescription', { currency }))],
      achievements: [
        i18n.t('achievements'),
        naming(i18n.t('achievementsDescription', { currency })),
      ],
      challenges: [
        i18n.t('bonusChallenges'),
        naming(i18n.t('bonusChallengesDescription', { currency })),
      ],
      partners: [i18n.t('earnWithPartners.title'), i18n.t('earnWithPartners.description')],
      allPartners: i18n.t('browseAllPartners'),
    } as const,
    viewAchievements: () => navigation.push(ROUTES.myAchievements()),
    viewChallenges: () => navigation.push(ROUTES.challengesByType(), { type: BONUS }),
    viewPartners: () => navigation.push(ROUTES.earnPartnersList()),
    openAchievement: ({ id }: Achievement) =>
      navigation.push(ROUTES.achievementDetails(), { achievementId: id, title: rewardDetailsText }),
  };
});
