import { useAppDispatch, useAppSelector } from '@/core/state';
import { ListLoading, LoadingFailed } from '@/ui';

import { getEAP } from '../actions';
import { getTask, isEAPLoading, isEAPUnanswered } from '../selectors';

/** Stands for who helps as long as the phone doesn't know it: they are being asked for, or can be again. */
export function MissingProvider() {
  const dispatch = useAppDispatch();
  const isKnown = useAppSelector((state) => Object.keys(getTask(state)).length > 0);
  const isLoading = useAppSelector(isEAPLoading);
  const hasFailed = useAppSelector(isEAPUnanswered);
  if (isKnown) return null;
  if (isLoading) return <ListLoading />;
  return hasFailed ? <LoadingFailed onRetry={() => void dispatch(getEAP())} /> : null;
}
