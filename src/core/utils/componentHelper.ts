type Properties = Record<string, unknown>;

/**
 * Tells the outcome of a request whose loading flag went off between two drawings: a screen's stored
 * error decides. Screens that see one request use `useRequestEnd`.
 */
export function onActionComplete(
  current: Properties,
  previous: Properties,
  onSuccess: () => void,
  onError?: () => void,
  loadingName = 'isLoading',
  errorName = 'error',
): void {
  if (!previous[loadingName] || current[loadingName]) return;
  if (current[errorName]) onError?.();
  else onSuccess();
}

interface BrowserScreen {
  close?: () => void;
  lastLocation?: { pathname?: string };
  history?: { push: (path: string) => void };
}

/** Leaves a screen of the web front end, for the page before it or a fallback. */
export function goBack({ close, lastLocation, history }: BrowserScreen, fallback?: string): void {
  const path = lastLocation?.pathname ?? fallback;
  if (close) close();
  else if (path) history?.push(path);
}
