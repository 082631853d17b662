import { request } from '@/core/request';
import type { AppThunk } from '@/core/state';
import { normalizeArray } from '@/core/utils/normalize';

import * as types from '../actionTypes';
import * as service from '../service';
import type { Id, LinkRequest } from '../types';

/** With the flag, the platform may answer what it has asked the partners before. */
export const getEarnPartners = (isCached = false) =>
  request(
    types.GET_EARNPARTNERS_PARTNERS,
    () => service.getEarnPartners({ cache: isCached ? 1 : 0 }),
    {
      toPayload: (partners) => ({
        ...normalizeArray(partners, 'earnPartnerId'),
        total: partners.length,
        isReplace: true,
      }),
    },
  );

export const getEarnPartner = (partnerId: Id) =>
  request(types.GET_EARNPARTNERS_PARTNER, () => service.getEarnPartner(partnerId));

export const getEarnPartnerCategories = () =>
  request(types.GET_EARNPARTNERS_CATEGORIES, service.getEarnPartnerCategories);

/** Changes a link; the partner's record then tells what the platform has made of it. */
const changeLink =
  (
    { earnPartnerId }: LinkRequest,
    call: () => Promise<{ data: object }>,
  ): AppThunk<Promise<object | undefined>> =>
  async (dispatch) => {
    const options = { errorToast: { title: '' } };
    const answer = await dispatch(request(types.UPDATE_EARNPARTNERS_LINK, call, options));
    if (answer !== undefined) await dispatch(getEarnPartner(earnPartnerId));
    return answer;
  };

export const linkNewEarnPartnerLink = (link: LinkRequest) =>
  changeLink(link, () => service.postEarnPartnerLink(link));

export const unlinkEarnPartnerLink = (link: LinkRequest) =>
  changeLink(link, () => service.deleteEarnPartnerLink(link));

/** Links another membership number in place of the one that the partner has. */
export const updateEarnPartnerLink = (link: LinkRequest) =>
  changeLink(link, async () => {
    await service.deleteEarnPartnerLink(link);
    return service.postEarnPartnerLink(link);
  });
