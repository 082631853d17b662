import { useCallback, useEffect, useState, type ReactNode } from 'react';

import { useEffectEvent } from '@/core/hooks/useEffectEvent';
import { useAppDispatch, useAppSelector } from '@/core/state';
import { actions, selectors } from '@/challenges/model';
import { ListLoading, LoadingFailed } from '@/ui';

/** What is chosen out of the activity catalogue; it comes with the sign-in, which may have failed to bring it. */
export function Catalogue({ children }: { children: ReactNode }) {
  const dispatch = useAppDispatch();
  const isThere = useAppSelector(
    (state) => selectors.getActivityUnitsForChallengeCreation(state).length > 0,
  );
  const [isLoading, setLoading] = useState(!isThere);
  const load = useCallback(async () => {
    setLoading(true);
    await dispatch(actions.getActivityUnits());
    setLoading(false);
  }, [dispatch]);
  const open = useEffectEvent(() => {
    if (!isThere) void load();
  });
  useEffect(() => void open(), []);
  if (isThere) return children;
  return isLoading ? <ListLoading /> : <LoadingFailed onRetry={() => void load()} />;
}
