import type { StyleProp, ViewStyle } from 'react-native';

import { useTranslator } from '@/core/hooks/useTranslator';
import { withLogic } from '@/core/logic';

export interface HighestProgressIndicatorProps {
  style?: StyleProp<ViewStyle>;
}

export const WithHighestProgressIndicatorBase = withLogic(function useHighestProgressIndicator(
  _props: HighestProgressIndicatorProps,
) {
  const i18n = useTranslator();
  return { text: i18n.t('highestLevelIndicatorNew') };
});
