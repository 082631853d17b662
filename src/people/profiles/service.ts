import axios from 'axios';

import { url } from '@/core/sessionRecord';

import type { Id, UserDetails } from './types';

export const getUserData = (userId: Id) => axios.get<UserDetails>(url`users/${userId}`);
