/** The app's general-purpose operations, in one place. */
import { hmacSha256, md5 } from '@/platform/digests';
import { DeviceInfo } from '@/platform/device';

export * as accessibilityHelper from './accessibilityHelper';
export * as color from './color';
export * as componentHelper from './componentHelper';
export * as entitiesHelper from './entitiesHelper';
export * as languageHelper from './languageHelper';
export * as normalize from './normalize';
export * as numbers from './numbers';
export * as parsers from './parsers';
export * as pointsHelper from './pointsHelper';
export * as reducerHelper from './reducerHelper';
export * as validation from './validation';

export { getNumberOfLastDays } from './days';
export { doublePress } from './doublePress';
export { firebaseEventNamesHelper } from './eventNames';
export { fetchBlob } from './fetchBlob';
export { getFirstLoadingWrapper, useFirstLoaded } from './firstLoading';
export { fileToBase64, getImageProp, groupPlaceholder } from './images';
export {
  getAlertMessage,
  getInapropriateErrors,
  openInapropriateContentAlert,
  type InappropriateKind,
} from './inappropriateContent';
export { getLinkURL, openUrl } from './links';
export { pubSub, useTopic } from './pubSub';
export { decodeURI, encodeQueryData, parseQueryString } from './query';
export { getTimeString } from './time';
export { timeout, useTimers, type Timers } from './timers';
export { getToastMessage } from './toastMessage';
export { translate, withI18n } from './translate';
export { getUserName, type NamedUser } from './userName';
export { openWebView } from './webView';

export { NetInfo } from '../netInfo';
export { AppRatingService, openAppStoreUrl, showUpgradeAppModal } from '../prompts';
export { createActionTypes, getRequestId } from '../requests';
export { getBaseUrl } from '../sessionRecord';
export { Storage } from '../storage';
export { getTimezone, getTimezoneHeader } from '../timezone';
export { tracker } from '../tracker';
export { getAppVersion, getFullAppVersion } from '../version';
export { Platform } from '@/platform/os';
export { surveys as SurvicateService } from '@/platform/surveys';
export { DeviceInfo };

export const { getUniqueId } = DeviceInfo;
export const crypto = { hmacsha256: hmacSha256, md5 };
