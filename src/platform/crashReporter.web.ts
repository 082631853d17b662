import type { ComponentType } from 'react';
import type { CrashReporterOptions } from './crashReporter';

// The preview counts as an emulator, on which crash reports never start.
export const crashReporter = {
  start(_options: CrashReporterOptions): void {},
  followNavigation(_container: unknown): void {},
  wrap: <P extends Record<string, unknown>>(component: ComponentType<P>): ComponentType<P> =>
    component,
};
