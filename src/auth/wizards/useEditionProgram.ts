import { useEffect, useState } from 'react';

import { getPartnerSubdomain } from '@/app/core/selectors';
import { useAppDispatch, useAppSelector } from '@/app/state';
import { actions, selectors } from '@/session';

/**
 * Whether a wizard's first step can be shown: in an edition with a programme of its own that one is at
 * hand. Another programme's code, or a load that failed, may have put it aside; then it is loaded again.
 */
export function useEditionProgram(isFirstStep: boolean): boolean {
  const dispatch = useAppDispatch();
  const partnerSubdomain = useAppSelector(getPartnerSubdomain);
  const { enteredProgramName } = useAppSelector(selectors.getCompany);
  const [isReady, setReady] = useState(
    !isFirstStep || !partnerSubdomain || enteredProgramName === partnerSubdomain,
  );
  useEffect(() => {
    if (!isReady) void dispatch(actions.resetCompanyConfiguration()).then(() => setReady(true));
  }, [dispatch, isReady]);
  return isReady;
}
