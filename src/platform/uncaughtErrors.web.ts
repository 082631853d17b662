import { previewDialog } from './previewDialog.web';
import type { ErrorHandler } from './uncaughtErrors';

let hasEnded = false;

// A phone ends the app on such an error. The page stays, and says so.
let current: ErrorHandler = (_error, isFatal) => {
  if (!isFatal || hasEnded) return;
  hasEnded = true;
  const choices = [{ label: 'Start it again', value: undefined }];
  void previewDialog('The app has stopped.', choices).then(() => window.location.reload());
};

// Promises that nobody waits for are not reported: a phone doesn't either.
window.addEventListener('error', ({ error }: ErrorEvent) => {
  if (error) current(error instanceof Error ? error : new Error(String(error)), true);
});

export const getGlobalHandler = (): ErrorHandler => current;
export const setGlobalHandler = (handler: ErrorHandler): void => {
  current = handler;
};
