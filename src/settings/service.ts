import axios from 'axios';

import { url } from '@/core/sessionRecord';

import type { PrivacySetting } from './types';

export const getPrivacySettings = (userId: number | string) =>
  axios.get<PrivacySetting[]>(url`users/${userId}/privacy_settings`);

export const getFeedbackMetadata = (partnerId: number | string) =>
  axios.get<unknown>(url`feedback/${partnerId}`);
