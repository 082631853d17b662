import type * as SentryModule from '@sentry/react-native';
import type { ComponentType } from 'react';

import { settings } from './settings';

export interface CrashReporterOptions {
  environment: string;
  tracedOrigins: string[];
  sampleRate: number;
}

// Loaded only in builds that have a key: the package costs as much start-up time as the first screen.
const sentry = settings.crashReportsUrl
  ? (require('@sentry/react-native') as typeof SentryModule)
  : undefined;
/** There from the start, since the first screen may be drawn before the reports start. */
const navigation = sentry?.reactNavigationIntegration();

/** Crash and performance reports to the outside service; silent without its address. */
export const crashReporter = {
  start({ environment, tracedOrigins, sampleRate }: CrashReporterOptions): void {
    if (!navigation) return;
    sentry?.init({
      dsn: settings.crashReportsUrl,
      environment,
      tracesSampleRate: sampleRate,
      tracePropagationTargets: tracedOrigins,
      integrations: [navigation],
      sendDefaultPii: false,
    });
  },
  followNavigation: (container: unknown): void =>
    navigation?.registerNavigationContainer(container),
  wrap: <P extends Record<string, unknown>>(component: ComponentType<P>): ComponentType<P> =>
    sentry ? sentry.wrap(component) : component,
};
