import { useFocusEffect } from '@react-navigation/native';
import { useCallback, useEffect, useRef, useState } from 'react';

import { getPartnerSubdomain } from '@/core/selectors';
import { useAppDispatch, useAppSelector, type AppState } from '@/core/state';
import { actions, selectors } from '@/session';

/** An edition's own programme is not at hand: another one's code was entered, or its load failed. */
function isProgramAside(state: AppState): boolean {
  const partnerSubdomain = getPartnerSubdomain(state);
  const { enteredProgramName } = selectors.getCompany(state);
  if (partnerSubdomain === '' || enteredProgramName === partnerSubdomain) return false;
  // A sign-in that is under way, or a sign-on that has just come back, needs the programme at hand.
  return !selectors.isLogining(state) && !selectors.isCheckingSamlStatus(state);
}

interface Options {
  /** Looks also when the member comes back to the step. */
  isEachVisit?: boolean;
  /** For a step that is no use without the programme. */
  onFailure?: () => void;
}

/**
 * Whether a wizard's first step can be shown. The programme of an edition that has one is loaded again
 * when another is there as the step opens.
 */
export function useEditionProgram(isFirstStep: boolean, options: Options): boolean {
  const { isEachVisit } = options;
  const onFailure = useRef(options.onFailure);
  const dispatch = useAppDispatch();
  const isAside = useAppSelector(isProgramAside);
  const [isReady, setReady] = useState(!isFirstStep || !isAside);
  useEffect(() => {
    if (isReady) return;
    const load = async () => {
      dispatch(actions.clearCompanyConfigurationError());
      await dispatch(actions.resetCompanyConfiguration());
      const hasFailed = dispatch((_, getState) => isProgramAside(getState()));
      if (hasFailed && onFailure.current) onFailure.current();
      else setReady(true);
    };
    void load();
  }, [dispatch, isReady]);
  useFocusEffect(
    useCallback(() => {
      const isLeft = dispatch((_, getState) => isProgramAside(getState()));
      if (isFirstStep && isEachVisit && isLeft) setReady(false);
    }, [dispatch, isFirstStep, isEachVisit]),
  );
  return isReady;
}
