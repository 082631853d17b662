import type { StyleProp, ViewStyle } from 'react-native';

import { useTranslator } from '@/core/hooks/useTranslator';
import { withLogic } from '@/core/logic';
import type { AppNavigation } from '@/core/navigationRef';
import { ROUTES } from '@/core/routes';
import { useAppSelector } from '@/core/state';
import { selectors as session } from '@/session';
import { constants, selectors, services } from '@/settings';

export interface WellbeingOverallProgressProps {
  navigation: AppNavigation;
  className?: StyleProp<ViewStyle>;
}

const { overall, move } = constants.HEALTH_SCORE_SLUGS;

export const WithWellbeingOverallProgressBase = withLogic(function useWellbeingOverallProgress({
  navigation,
}: WellbeingOverallProgressProps) {
  const i18n = useTranslator();
  const date = useAppSelector(selectors.getUpdatedFromNowTime);
  const overallState = useAppSelector((state) =>
    selectors.getHealthSurveyStatebySlug(state, overall),
  );
  const moveState = useAppSelector((state) => selectors.getHealthSurveyStatebySlug(state, move));
  const programName = useAppSelector(session.getProgramName);
  return {
    score: useAppSelector(selectors.getScore),
    scoreDescription: useAppSelector(selectors.getScoreDescription),
    isFrenchLang: i18n.currentLocale().split('-')[0] === 'fr',
    surveyResults: services.getSurveyResults(overallState) ?? [],
    lastUpdatedText: date && i18n.t('wellbeing.lastUpdated', { date }),
    explanations: [
      {
        id: 'howScoreCalculatedTitle',
        title: i18n.t('how_score_calculated'),
        description: i18n.t('wellbeing.calculateScore.description', { programName }),
      },
      {
        id: 'improveScoreTitle',
        title: i18n.t('wellbeing.improveYourScore'),
        description: services.getImproveScoreDescription(moveState, overallState),
      },
    ],
    openInfo: () => navigation.push(ROUTES.wellbeingInfo()),
  };
});
