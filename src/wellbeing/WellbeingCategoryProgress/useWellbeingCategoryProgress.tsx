import { selectors as challenges, services } from '@/challenges/model';
import { useTranslator } from '@/core/hooks/useTranslator';
import { withLogic } from '@/core/logic';
import { navigateFrom, type AppNavigation } from '@/core/navigationRef';
import { ROUTES } from '@/core/routes';
import { getCurrentUserLanguage } from '@/core/selectors';
import { useAppSelector } from '@/core/state';
import { convertToLocal } from '@/core/utils/parsers';
import { selectors as onboarding } from '@/onboarding';
import { constants } from '@/settings';
import { spacing } from '@/theme';
import type { InfoModalParams } from '@/ui';

import { WellbeingIcon } from '../WellbeingIcon';

export interface WellbeingCategoryProgressProps {
  slug: (typeof constants.SLUGS)[number];
  /** Gets the slug when the header is pressed. */
  onToggle: (slug: string) => void;
  isExpanded: () => boolean;
  navigation: AppNavigation;
}

const CATEGORY_MODAL_ICON_SIZE = spacing.s15;

export const WithWellbeingCategoryProgressBase = withLogic(function useWellbeingCategoryProgress({
  slug,
  isExpanded,
  navigation,
}: WellbeingCategoryProgressProps) {
  const i18n = useTranslator();
  const category = useAppSelector((state) =>
    onboarding.getCurrentHealthSurveyResultBySlug(state, slug),
  );
  const categoryGoals = useAppSelector((state) =>
    challenges.getUncompletedPersonalGoalsByCategory(state, slug),
  );
  const language = useAppSelector(getCurrentUserLanguage);
  const categoryName = i18n.t(slug);
  const score = Number(category?.score ?? 0);
  const average = Number(category?.age_gender_avg ?? 0);
  // Two decimals, which a difference of such numbers doesn't keep by itself.
  const difference = Number((score - average).toFixed(2));
  const comparison = i18n.t(difference > 0 ? 'wellbeing.scoreHigher' : 'wellbeing.scoreLower');
  return {
    i18n,
    category,
    categoryName,
    mainColor: constants.CATEGORIES[slug]?.mainColor,
    score: convertToLocal(score, language),
    averageAgeGenderScore: convertToLocal(average, language),
    positiveDeltaAgeGenderScore: convertToLocal(Math.abs(difference), language),
    scoreDetails: ` ${comparison} `,
    goalsDescription: services.helper.getSetGoalsString(categoryGoals.length),
    itemIconName: isExpanded() ? 'angle-up' : 'angle-down',
    openExplanation() {
      const params: InfoModalParams = {
        title: categoryName,
        text: category?.description,
        isButtonVisible: false,
        buttonTitle: i18n.t('got_it'),
        buttons: [{ text: i18n.t('got_it') }],
        renderIcon: () => <WellbeingIcon slug={slug} size={CATEGORY_MODAL_ICON_SIZE} />,
      };
      navigateFrom(navigation, ROUTES.infoModal(), { ...params });
    },
  };
});
