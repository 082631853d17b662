import axios from 'axios';

import { MAX_COUNT } from '@/core/constants';
import { getBaseUrl } from '@/core/sessionRecord';

import type { ResourceLinksAnswer, ResourceLinksParams } from './types';

export const getResourceLinks = (params?: ResourceLinksParams) =>
  axios.get<ResourceLinksAnswer>(getBaseUrl('resource_links'), {
    params: { offset: 0, maxCount: MAX_COUNT, ...params },
  });
