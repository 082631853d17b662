import type * as SentryModule from '@sentry/react-native';
import type { ComponentType } from 'react';

import { settings } from './settings';

export interface CrashReporterOptions {
  environment: string;
  tracedOrigins: string[];
  sampleRate: number;
}

type Sentry = typeof SentryModule;
// Loaded only in builds that have a key: the package costs as much start-up time as the first screen.
const load = (): Sentry => require('@sentry/react-native') as Sentry;

const isEnabled = settings.crashReportsUrl !== '';
let navigation: ReturnType<Sentry['reactNavigationIntegration']> | undefined;

/** Crash and performance reports to the outside service; silent without its address. */
export const crashReporter = {
  start({ environment, tracedOrigins, sampleRate }: CrashReporterOptions): void {
    if (!isEnabled) return;
    const sentry = load();
    navigation = sentry.reactNavigationIntegration();
    sentry.init({
      dsn: settings.crashReportsUrl,
      environment,
      tracesSampleRate: sampleRate,
      tracePropagationTargets: tracedOrigins,
      integrations: [navigation],
      sendDefaultPii: false,
    });
  },
  followNavigation(container: unknown): void {
    navigation?.registerNavigationContainer(container);
  },
  wrap<P extends Record<string, unknown>>(component: ComponentType<P>): ComponentType<P> {
    return isEnabled ? load().wrap(component) : component;
  },
};
