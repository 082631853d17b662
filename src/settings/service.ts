import axios from 'axios';

import { getBaseUrl } from '@/core/sessionRecord';
import type { CurrentUser } from '@/core/types';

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

type Id = number | string;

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

export interface EmailPreferencesAnswer {
  privacySettings?: { email?: EmailPreference[] }[];
  userEmail?: string;
}

export const getNotificationsSettings = () =>
  axios.get<{ notificationSettings?: { settings?: NotificationSetting[] }[] }>(
    at('notificationsSettings'),
  );
export const setNotificationsSetting = (notificationSettingTypeId: Id, value: boolean) =>
  axios.put<unknown>(at('notificationsSettings'), [{ notificationSettingTypeId, value }]);

export const getUserPrivacySettings = (type: string) =>
  axios.get<EmailPreferencesAnswer>(at('userPrivacySettings', type));
export const setUserPrivacySetting = (type: string, privacySettingTypeId: Id, value: boolean) =>
  axios.put<unknown>(at('userPrivacySettings'), { type, privacySettingTypeId, value });

const unsubscription = (token: string) =>
  `${at('userUnsubscribeSettings')}?token=${encodeURIComponent(token)}`;
export const getUnsubscribeSettings = (token: string) =>
  axios.get<EmailPreferencesAnswer>(unsubscription(token));
export const setUnsubscribeSetting = (privacySettingTypeId: Id, value: boolean, token: string) =>
  axios.put<unknown>(unsubscription(token), { privacySettingTypeId, value });

const privacyOf = (userId: Id, slug?: string) =>
  at('currentUserPrivacySettings', ...(slug ? [slug] : [])).replace('{id}', () =>
    encodeURIComponent(userId),
  );
export const getCurrentUserPrivacySettings = (userId: Id, slug?: string) =>
  axios.get<UserPrivacySetting[]>(privacyOf(userId, slug));
export const setCurrentUserPrivacySetting = (userId: Id, privacyTypeSlug: string, value: boolean) =>
  axios.put<unknown>(privacyOf(userId, privacyTypeSlug), { privacyTypeSlug, value });

export const getFeedbackMetadata = (partnerId: Id) =>
  axios.get<FeedbackOption[]>(at('feedback', partnerId));
export const postFeedback = (
  feedback: string,
  client: string,
  partner_id?: Id | null,
  feedback_id?: Id,
) => axios.post<unknown>(at('feedback'), { feedback, client, partner_id, feedback_id });
export const sendUserFeedback = (body: FeedbackLogEntry) =>
  axios.post<unknown>(at('userFeedback'), body);

export const getUserBiometrics = () => axios.get<BiometricsAnswer>(at('userBiometrics'));
export const saveUserBiometrics = (body: BiometricsRequest) =>
  axios.put<BiometricsAnswer>(at('userBiometrics'), body);

export const getUserSettings = () => axios.get<PersonalSettingsAnswer>(at('userPersonalSettings'));
export const savePersonal = (body: PersonalSettingsRequest) =>
  axios.put<PersonalSettingsAnswer>(at('userPersonalSettings'), body);

export const getCompanyTasks = (companyId: Id) =>
  axios.get<unknown[]>(at('companyTasks', companyId));
export const getCompanyFeatures = (companyId: Id) =>
  axios.get<CompanyFeature[]>(at('companies', companyId, 'features'));

/** Takes the picture as the base64 text of a JPEG. */
export const updateAvatar = (body: { imageFileData: string }) =>
  axios.post<CurrentUser>(at('profileImage'), body);
export const deleteAvatar = () => axios.delete<unknown>(at('profileImage'));
