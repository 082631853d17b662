import { useState } from 'react';

export interface FirstLoading {
  isLoading: boolean;
  isFirstLoaded: boolean;
}

/** What the first load of a screen's data changes in its state, if anything. */
export function getFirstLoadingWrapper(
  properties: Record<string, unknown>,
  state: FirstLoading,
  loadingName = 'isLoading',
): Partial<FirstLoading> | null {
  const isLoading = Boolean(properties[loadingName]);
  if (isLoading && !state.isLoading) return { isLoading };
  if (state.isFirstLoaded || isLoading || !state.isLoading) return null;
  return { isFirstLoaded: true, isLoading: false };
}

/** Whether a screen has seen a load of its data end; later loads change nothing. */
export function useFirstLoaded(isLoading: boolean | undefined): boolean {
  const [state, setState] = useState({ isLoading: Boolean(isLoading), isFirstLoaded: false });
  const change = getFirstLoadingWrapper({ isLoading }, state);
  if (change) setState({ ...state, ...change });
  return change?.isFirstLoaded ?? state.isFirstLoaded;
}
