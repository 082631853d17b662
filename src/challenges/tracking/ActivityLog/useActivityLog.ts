import { withLogic } from '@/core/logic';
import type { ScreenProps } from '@/core/navigationRef';
import { useTranslator } from '@/core/hooks/useTranslator';

export const WithActivityLogBase = withLogic(function useActivityLog(_: ScreenProps) {
  return {
    title: useTranslator().t('activityLog'),
  };
});
