/*
 * Holds the HTTP calls of the settings, one function for each request. Addresses are put together
 * from API_ENDPOINTS by `at`, which encodes the parts that follow the path. The functions hand
 * back what `http` or `getList` returns and handle no errors, so that is left to the caller.
 */
import { getList, http } from '@/core/http';

import { getBaseUrl } from '@/core/sessionRecord';
import type { CurrentUser, Id } from '@/core/types';

import type {
  BiometricsAnswer,
  BiometricsRequest,
  CompanyFeature,
  EmailPreference,
  FeedbackLogEntry,
  FeedbackOption,
  NotificationSetting,
  PersonalSettingsAnswer,
  PersonalSettingsRequest,
  UserPrivacySetting,
} from './types';

export const API_ENDPOINTS = Object.freeze({
  notificationsSettings: 'users/settings/notifications',
  userPrivacySettings: 'users/settings/privacy',
  /** Needs no session: the token of an e-mail's link stands for the member. */
  userUnsubscribeSettings: 'users/settings/email_unsubscription',
  currentUserPrivacySettings: 'users/{id}/privacy_settings',
  userBiometrics: 'users/biometrics',
  userPersonalSettings: 'users/settings/personal',
  profileImage: 'users/profile/image',
  companyTasks: 'tasks/company_tasks',
  companies: 'companies',
  feedback: 'feedback',
  trackActivity: 'activity_logs',
  userFeedback: 'feedback_log',
} as const);

/** The address of an endpoint and what follows it. */
const at = (path: keyof typeof API_ENDPOINTS, ...parts: Id[]): string =>
  getBaseUrl([API_ENDPOINTS[path], ...parts.map(encodeURIComponent)].join('/'));

/**
 * The answer both for a signed-in member and for an unsubscribe link. Any part may be absent, so
 * readers have to allow for gaps at each level.
 */
export interface EmailPreferencesAnswer {
  privacySettings?: { email?: EmailPreference[] }[];
  userEmail?: string;
}

export const getNotificationsSettings = () =>
  http.get<{ notificationSettings?: { settings?: NotificationSetting[] }[] }>(
    at('notificationsSettings'),
  );
/**
 * The body is a list, even for a single setting.
 */
export const setNotificationsSetting = (notificationSettingTypeId: Id, value: boolean) =>
  http.put<unknown>(at('notificationsSettings'), [{ notificationSettingTypeId, value }]);

export const getUserPrivacySettings = (type: string) =>
  http.get<EmailPreferencesAnswer>(at('userPrivacySettings', type));
/**
 * The type goes into the body here, whereas the read above has it in the path.
 */
export const setUserPrivacySetting = (type: string, privacySettingTypeId: Id, value: boolean) =>
  http.put<unknown>(at('userPrivacySettings'), { type, privacySettingTypeId, value });

/**
 * Encoded because a `+` or `&` in the token would otherwise change the query.
 */
const unsubscription = (token: string) =>
  `${at('userUnsubscribeSettings')}?token=${encodeURIComponent(token)}`;
export const getUnsubscribeSettings = (token: string) =>
  http.get<EmailPreferencesAnswer>(unsubscription(token));
export const setUnsubscribeSetting = (privacySettingTypeId: Id, value: boolean, token: string) =>
  http.put<unknown>(unsubscription(token), { privacySettingTypeId, value });

/**
 * The id belongs in the middle of the path, where `at` can't append it, so it replaces the
 * placeholder afterwards and is encoded here. User 7 with the slug main_leaderboard gives
 * users/7/privacy_settings/main_leaderboard; without a slug the address is that of the whole list.
 */
const privacyOf = (userId: Id, slug?: string) =>
  at('currentUserPrivacySettings', ...(slug ? [slug] : [])).replace('{id}', () =>
    encodeURIComponent(userId),
  );
export const getCurrentUserPrivacySettings = (userId: Id, slug?: string) =>
  http.get<UserPrivacySetting[]>(privacyOf(userId, slug));
export const setCurrentUserPrivacySetting = (userId: Id, privacyTypeSlug: string, value: boolean) =>
  http.put<unknown>(privacyOf(userId, privacyTypeSlug), { privacyTypeSlug, value });

export const getFeedbackMetadata = (partnerId: Id) =>
  getList<FeedbackOption>(at('feedback', partnerId));
/**
 * The parameter names become the keys of the body, so renaming one changes what is sent.
 */
export const postFeedback = (
  feedback: string,
  client: string,
  partner_id?: Id | null,
  feedback_id?: Id,
) => http.post<unknown>(at('feedback'), { feedback, client, partner_id, feedback_id });
export const sendUserFeedback = (body: FeedbackLogEntry) =>
  http.post<unknown>(at('userFeedback'), body);

export const getUserBiometrics = () => http.get<BiometricsAnswer>(at('userBiometrics'));
/**
 * Typed to answer in the same shape as the read, so one handler can take in both.
 */
export const saveUserBiometrics = (body: BiometricsRequest) =>
  http.put<BiometricsAnswer>(at('userBiometrics'), body);

export const getUserSettings = () => http.get<PersonalSettingsAnswer>(at('userPersonalSettings'));
export const savePersonal = (body: PersonalSettingsRequest) =>
  http.put<PersonalSettingsAnswer>(at('userPersonalSettings'), body);

export const getCompanyTasks = (companyId: Id) => getList<unknown>(at('companyTasks', companyId));
/**
 * The id stands between two fixed parts: company 5 gives companies/5/features.
 */
export const getCompanyFeatures = (companyId: Id) =>
  getList<CompanyFeature>(at('companies', companyId, 'features'));

/** Takes the picture as the base64 text of a JPEG. */
export const updateAvatar = (body: { imageFileData: string }) =>
  http.post<CurrentUser>(at('profileImage'), body);
export const deleteAvatar = () => http.delete<unknown>(at('profileImage'));
