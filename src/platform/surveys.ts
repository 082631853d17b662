import { requireOptionalNativeModule } from 'expo';

import { settings } from './settings';

interface SurveyService {
  initialize(key: string): void;
  setUserTraits(traits: Record<string, string>): void;
  invokeEvent(name: string): void;
}

const service = settings.surveysKey
  ? requireOptionalNativeModule<SurveyService>('SurveyService')
  : null;

/** The in-app survey service; silent without its key, and without its native module, which no package here has. */
export const surveys = {
  start(companyName: string | null, language: string): void {
    service?.initialize(settings.surveysKey);
    service?.setUserTraits({ company: companyName ?? '', language });
  },
  event: (name: string): void => service?.invokeEvent(name),
};
