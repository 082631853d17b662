import { bindActionCreators, type ActionCreatorsMapObject } from '@reduxjs/toolkit';
import { useMemo } from 'react';

import { addToast } from '@/core/requests';
import { useAppDispatch, type AppDispatch, type AppThunk } from '@/core/state';
import { actions } from '@/session';

const creators = { ...actions, addToast };
type Creators = typeof creators;

/** The session's actions, each of which dispatches itself. */
export type BoundActions = {
  [K in keyof Creators]: (
    ...given: Parameters<Creators[K]>
  ) => ReturnType<Creators[K]> extends AppThunk<infer Result> ? Result : unknown;
};

export const bindActions = (dispatch: AppDispatch): BoundActions =>
  bindActionCreators(creators as ActionCreatorsMapObject, dispatch) as BoundActions;

export function useBoundActions(): BoundActions {
  const dispatch = useAppDispatch();
  return useMemo(() => bindActions(dispatch), [dispatch]);
}
