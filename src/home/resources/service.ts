import { http } from '@/core/http';

import { MAX_COUNT } from '@/core/constants';
import { getBaseUrl } from '@/core/sessionRecord';

import type { ResourceLinksAnswer, ResourceLinksParams } from './types';

export const getResourceLinks = (params?: ResourceLinksParams) =>
  http.get<ResourceLinksAnswer>(getBaseUrl('resource_links'), {
    params: { offset: 0, maxCount: MAX_COUNT, ...params },
  });
