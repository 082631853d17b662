import { request } from '@/core/request';
import type { AppThunk } from '@/core/state';
import { normalizeArray } from '@/core/utils/normalize';

import { GET_RESOURCE_LINKS } from './actionTypes';
import * as service from './service';
import type { ResourceLink, ResourceLinksAnswer, ResourceLinksParams } from './types';

const listOf = ({ data }: ResourceLinksAnswer) => (data ?? []).flat();

/** Loads a page of links, in place of those that are held or behind them; answers what has come. */
export const getResourceLinks =
  (params?: ResourceLinksParams, isReplace = true): AppThunk<Promise<ResourceLink[] | undefined>> =>
  async (dispatch) => {
    const answer = await dispatch(
      request(GET_RESOURCE_LINKS, () => service.getResourceLinks(params), {
        toPayload: (data) => ({
          ...normalizeArray(listOf(data)),
          count: data.total,
          isReplace,
        }),
      }),
    );
    return answer && listOf(answer);
  };
