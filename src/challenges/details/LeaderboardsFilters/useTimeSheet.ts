import { useTranslator } from '@/core/hooks/useTranslator';
import { navigateFrom, type AppNavigation } from '@/core/navigationRef';
import { ROUTES } from '@/core/routes';
import { useAppSelector } from '@/core/state';
import { selectors } from '@/challenges/model';
import type { SelectOption } from '@/ui';

import { findIn, isSame, type Option } from './choice';

/** The choice of a period; gives the way to open it. */
export function useTimeSheet(
  navigation: AppNavigation,
  selected: Option | undefined,
  onChosen: (time?: Option) => void,
): () => void {
  const i18n = useTranslator();
  const options = useAppSelector(selectors.getFormattedTimeFilters) as Option[];
  return () =>
    navigateFrom(navigation, ROUTES.selectModal(), {
      options,
      selected,
      title: i18n.t('chooseTimePeriod'),
      subtitle: i18n.t('youCanFilterOneAtTime'),
      singleSelect: true,
      isDoneUsed: true,
      backButtonVisible: true,
      onPressCallback(option?: SelectOption) {
        if (!option || isSame(option as Option, selected)) return;
        onChosen(findIn(options, option));
      },
    });
}
