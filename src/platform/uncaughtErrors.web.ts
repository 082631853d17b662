export type ErrorHandler = (error: Error, isFatal?: boolean) => void;

// The browser reports an uncaught error itself; there is no process to end.
let current: ErrorHandler = () => {};

const asError = (reason: unknown) => (reason instanceof Error ? reason : new Error(String(reason)));

window.addEventListener('error', (event) => {
  if (event.error) current(asError(event.error), true);
});
window.addEventListener('unhandledrejection', (event) => current(asError(event.reason), false));

export const getGlobalHandler = (): ErrorHandler => current;
export const setGlobalHandler = (handler: ErrorHandler): void => {
  current = handler;
};
