import { requireOptionalNativeModule } from 'expo';

import { settings } from './settings';

interface PromoterScoreModule {
  configureWithClientID(clientId: string, accountToken: string): void;
  setEndUserExternalId(id: string): void;
  setEndUserProperties(properties: Record<string, string | number>): void;
  setCustomLanguage(language: string): void;
  showSurvey(): void;
}

const { promoterScoreClientId: clientId, promoterScoreToken: token } = settings;
const service =
  clientId && token ? requireOptionalNativeModule<PromoterScoreModule>('PromoterScore') : null;

/** The satisfaction survey's service; silent without its keys, and without its native module, which no package here has. */
export const promoterScore = {
  configure: (): void => service?.configureWithClientID(clientId, token),
  setUserId: (id: string): void => service?.setEndUserExternalId(id),
  setUserProperties: (properties: Record<string, string | number>): void =>
    service?.setEndUserProperties(properties),
  setLanguage: (language: string): void => service?.setCustomLanguage(language),
  show: (): void => service?.showSurvey(),
};
