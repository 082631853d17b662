import axios from 'axios';

import { getBaseUrl } from '@/app/session';

export const getRewards = () => axios.get<Record<string, unknown>>(getBaseUrl('rewards'));
