import { useEffect } from 'react';

import { selectors as core } from '@/core';
import { useTranslator } from '@/core/hooks/useTranslator';
import { withLogic } from '@/core/logic';
import type { AppNavigation } from '@/core/navigationRef';
import { useAppDispatch, useAppSelector } from '@/core/state';
import type { SelectOption } from '@/ui';

import * as actions from '../actions';
import { getFilterName } from '../filterName';
import * as selectors from '../selectors';
import type { AudienceOption, OrderOption } from '../types';

export interface StreamFilterProps {
  navigation: AppNavigation;
  filterOptions: SelectOption[];
  /** Chooses the order; else whose posts show. */
  filtersByTimeAdded?: boolean;
  /** The labels are translation keys. */
  translateOptions?: boolean;
}

export const WithStreamFilterBase = withLogic(function useStreamFilter({
  filtersByTimeAdded = false,
}: StreamFilterProps) {
  const i18n = useTranslator();
  const dispatch = useAppDispatch();
  const user = useAppSelector(core.getCurrentUser);
  const isFernwise = useAppSelector(core.isFernwise);
  const filter = useAppSelector(selectors.getFilter);
  const order = useAppSelector(selectors.getDisableStreamsWeights);

  // What was chosen at an earlier run.
  useEffect(() => {
    void dispatch(actions.getFilter());
    void dispatch(actions.getDisableStreamsWeights());
  }, [dispatch]);

  return {
    selected: filtersByTimeAdded ? order : filter,
    text: filtersByTimeAdded ? i18n.t(order.label) : getFilterName(filter, user, isFernwise),
    onChange: (option: SelectOption | SelectOption[]) =>
      dispatch(
        filtersByTimeAdded
          ? actions.setDisableStreamsWeights(option as OrderOption)
          : actions.setFilter(option as AudienceOption),
      ),
  };
});
