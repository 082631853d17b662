import dayjs from 'dayjs';
import { useEffect } from 'react';

import { selectors as core } from '@/core';
import { DATE_FORMATS } from '@/core/constants';
import { useEffectEvent } from '@/core/hooks/useEffectEvent';
import { useTranslator } from '@/core/hooks/useTranslator';
import { withLogic } from '@/core/logic';
import { navigateFrom, type ScreenProps } from '@/core/navigationRef';
import { ROUTES } from '@/core/routes';
import { useAppDispatch, useAppSelector } from '@/core/state';
import { useFirstLoaded } from '@/core/utils/firstLoading';
import { htmlDecode, removeAllHtmlTags } from '@/core/utils/parsers';
import { systemLinks } from '@/platform/links';

import * as actions from '../../actions';
import { GET_REWARDS_ORDER } from '../../actionTypes';
import * as selectors from '../../selectors';
import type { Credential, Id } from '../../types';

interface Props extends Pick<ScreenProps, 'navigation'> {
  orderId: Id;
  /** It has just been placed. */
  fromRedemption?: boolean;
}

const SCHEME_END = '//';

/** An address without its scheme. */
const getShortLink = (address: string): string => address.split(SCHEME_END)[1] || address;

interface ShownCredential {
  label: string;
  text: string;
  open?: () => void;
}

function toShown({ label = '', value, type }: Credential): ShownCredential[] {
  if (!value) return [];
  if (type !== 'url') return [{ label, text: value }];
  const open = () => void systemLinks.open(value).catch(() => {});
  return [{ label, text: getShortLink(value), open }];
}

export const WithOrderDetailsBase = withLogic(function useOrderDetails({
  navigation,
  orderId,
  fromRedemption = false,
}: Props) {
  const i18n = useTranslator();
  const dispatch = useAppDispatch();
  const order = useAppSelector((state) => selectors.getOrder(state, orderId));
  const currencyName = useAppSelector(selectors.externalRewardName);
  const { email = '' } = useAppSelector(core.getCurrentUser);
  const isLoading = useAppSelector((state) => core.isLoading(state, GET_REWARDS_ORDER.NAME));
  const hasLoaded = useFirstLoaded(isLoading);
  const load = () => void dispatch(actions.getRewardsOrder(orderId));
  const loadFirst = useEffectEvent(load);
  useEffect(() => void loadFirst(), []);

  const created = order?.timestampCreated;
  return {
    order,
    hasFailed: !order && hasLoaded && !isLoading,
    load,
    title: i18n.t(fromRedemption ? 'orderComplete' : 'orderSummary'),
    timeCreated: created
      ? i18n.t('orderedOnDateText', {
          orderCreatedTime: dayjs
            .unix(Number(created))
            .format(DATE_FORMATS.monthFullDayShortYearFull),
        })
      : '',
    credentials: (order?.credentials ?? []).flatMap(toShown),
    redeemedText: fromRedemption ? i18n.t('orderSuccessfulyyItemForConfirmation', { email }) : '',
    shouldRenderCheckSection: fromRedemption,
    pointsRedeemed: `${order?.pointsRedeemed ?? 0} ${currencyName}`,
    redeemForText: i18n.t('amountExchanged'),
    statusText: i18n.t('orderStatus'),
    orderDetailsText: i18n.t('orderDetails'),
    hasInstruction: order?.instruction !== undefined,
    instruction: htmlDecode(removeAllHtmlTags(order?.instruction ?? '')),
    doneText: i18n.t('done'),
    /** Ends the redemption: the next order is a new one. */
    onDone() {
      dispatch(actions.clearRedeemRewardOrderId());
      navigateFrom(navigation, ROUTES.rewards());
    },
  };
});
