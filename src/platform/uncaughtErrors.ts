/**
 * Reads and replaces the process-wide error handler through the `ErrorUtils` object that React
 * Native puts on the global scope, looked up once at import.
 */
export type ErrorHandler = (error: Error, isFatal?: boolean) => void;

interface ErrorUtils {
  getGlobalHandler(): ErrorHandler;
  setGlobalHandler(handler: ErrorHandler): void;
}

const utils = (globalThis as unknown as { ErrorUtils: ErrorUtils }).ErrorUtils;

/** The process-wide handler for errors that nothing else catches. */
export const getGlobalHandler = (): ErrorHandler => utils.getGlobalHandler();
export const setGlobalHandler = (handler: ErrorHandler): void => utils.setGlobalHandler(handler);
