import axios from 'axios';

import { getBaseUrl } from '@/app/session';

import type { StreamItem } from './types';

export const getStream = (id: string | number) =>
  axios.get<StreamItem>(getBaseUrl(`stream_items/${encodeURIComponent(id)}`));
