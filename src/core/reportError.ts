import { tracker } from './tracker';

/** Reports a fault of the app itself that has cost the member a step, but not the app. */
export function reportError(error: unknown): void {
  console.error(error);
  const { message, stack } = (error ?? {}) as Partial<Error>;
  tracker.logError(JSON.stringify({ message: message ?? String(error), stack }));
}

/** Runs a step that nothing after it may depend on: its failure is reported and goes no further. */
export async function attempt(step: () => unknown): Promise<void> {
  try {
    await step();
  } catch (error) {
    reportError(error);
  }
}
