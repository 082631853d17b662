import { useEffect } from 'react';

import { navigateFrom, type AppNavigation } from '@/core/navigationRef';
import { ROUTES } from '@/core/routes';
import { useAppDispatch, useAppSelector, type AppThunk } from '@/core/state';

import { getEAP } from '../actions';
import { getTask } from '../selectors';

/** The page before has loaded who helps, unless this one was opened by itself. */
const loadMissing = (): AppThunk => (dispatch, getState) => {
  if (!Object.keys(getTask(getState())).length) void dispatch(getEAP());
};

/** Has the provider's record on the phone; the answer opens their privacy policy. */
export function useProvider(navigation: AppNavigation): () => void {
  const dispatch = useAppDispatch();
  const task = useAppSelector(getTask);
  useEffect(() => dispatch(loadMissing()), [dispatch]);
  return () => navigateFrom(navigation, ROUTES.EAPPrivacyPolicy(), { task });
}
