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

/**
 * Whether a screen has seen a load of its data end; later loads change nothing. `wasLoading` tells of a load
 * that others have begun before.
 */
export function useFirstLoaded(isLoading: boolean | undefined, wasLoading = isLoading): boolean {
  const [state, setState] = useState({ isLoading: Boolean(wasLoading), isFirstLoaded: false });
  const change = getFirstLoadingWrapper({ isLoading }, state);
  if (change) setState({ ...state, ...change });
  return change?.isFirstLoaded ?? state.isFirstLoaded;
}
