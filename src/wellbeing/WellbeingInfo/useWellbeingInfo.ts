import { useTranslator } from '@/core/hooks/useTranslator';
import { withLogic } from '@/core/logic';
import type { AppNavigation } from '@/core/navigationRef';
import { constants } from '@/settings';

import { BAND_PICTURES } from '../pictures';

export const WithWellbeingInfoBase = withLogic(function useWellbeingInfo(_properties: {
  navigation: AppNavigation;
}) {
  const i18n = useTranslator();
  return {
    title: i18n.t('wellbeing.score_info_title'),
    resultCategories: Object.values(constants.HEALTH_SCORES).map((band) => ({
      label: i18n.t(`wellbeing.label.${band}`),
      description: i18n.t(`wellbeing.description.${band}`).trim(),
      image: BAND_PICTURES[band],
    })),
  };
});
