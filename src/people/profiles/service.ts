/*
 * Fetches one member's details, which the reducer then files under their `userId`.
 */
import { http } from '@/core/http';

import { url } from '@/core/sessionRecord';

import type { Id, UserDetails } from './types';

export const getUserData = (userId: Id) => http.get<UserDetails>(url`users/${userId}`);
