import { usePages } from '@/core/hooks/usePages';
import { useAppDispatch, useAppSelector } from '@/core/state';

import * as actions from '../actions';
import * as selectors from '../selectors';

/**
 * The pages of the catalogue for a list that shows some of its products. `isHeld` tells that the screen below
 * has loaded the first one.
 */
export function useProductPages(shown: number, isHeld = false) {
  const dispatch = useAppDispatch();
  const products = useAppSelector(selectors.getProducts);
  const held = useAppSelector(selectors.getProductsCurrentAmount);
  const total = useAppSelector(selectors.getProductsAmount);
  const { isLoading, isLoadingMore, hasFailed, ...pages } = usePages(
    async (offset) => {
      if (isHeld && !offset) return products;
      const page = await dispatch(actions.getRewardsProducts({ offset }, offset === 0));
      return page?.data;
    },
    { shown, held, total },
  );
  const isBusy = isLoading || isLoadingMore;
  return {
    ...pages,
    isLoading: isBusy,
    hasFailed,
    /** Everything has come, and nothing of it is for this list. */
    isEmpty: !shown && !isBusy && !hasFailed && pages.isWhole,
  };
}
