import axios from 'axios';

import { getBaseUrl } from '@/app/session';

import type { PrivacySetting } from './types';

export const getPrivacySettings = (userId: number | string) =>
  axios.get<PrivacySetting[]>(getBaseUrl(`users/${encodeURIComponent(userId)}/privacy_settings`));

export const getFeedbackMetadata = (partnerId: number | string) =>
  axios.get<unknown>(getBaseUrl(`feedback/${encodeURIComponent(partnerId)}`));
