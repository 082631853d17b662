import { analytics } from '@/platform/analytics';

/** Analytics events. Callers pass ids, never names, addresses, tokens or what people wrote. */
export const tracker = {
  logEvent: (name: string, params?: Record<string, unknown>): void => analytics.log(name, params),
  logError: (text: string): void => analytics.log('error', { text }),
  setCurrentScreen: (name: string): void => analytics.log('screen_view', { name }),
  setUserId: (id: string): void => analytics.setUserId(id),
  setUserProperties: (properties: Record<string, unknown>): void =>
    analytics.setUserProperties(properties),
};
