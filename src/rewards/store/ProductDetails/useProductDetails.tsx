import { useEffect, useRef } from 'react';

import { selectors as core } from '@/core';
import { useEffectEvent } from '@/core/hooks/useEffectEvent';
import { useTranslator } from '@/core/hooks/useTranslator';
import { withLogic } from '@/core/logic';
import { navigateFrom, type ScreenProps } from '@/core/navigationRef';
import { ROUTES } from '@/core/routes';
import { useAppDispatch, useAppSelector } from '@/core/state';
import { tracker } from '@/core/tracker';
import { useFirstLoaded } from '@/core/utils/firstLoading';
import { htmlDecode } from '@/core/utils/parsers';
import type { InfoModalParams } from '@/ui';

import * as actions from '../../actions';
import { GET_REWARDS_PRODUCT } from '../../actionTypes';
import { SSO_REWARDS } from '../../constants';
import * as selectors from '../../selectors';
import { subtract } from '../../services';
import type { Id } from '../../types';
import { openPlacedOrder } from '../openPlacedOrder';
import { OrderHeader } from '../OrderHeader';
import { getPriceText } from '../priceText';
import { useOrderSignOn } from '../useOrderSignOn';

interface Props extends Pick<ScreenProps, 'navigation'> {
  productId: Id;
}

/** Opens each order that is placed while the screen lies in the stack, whichever screen has sent it. */
function useNewOrders(navigation: Props['navigation']) {
  const orderId = useAppSelector(selectors.getCurrentOrderId);
  const known = useRef(orderId);
  useEffect(() => {
    if (orderId === known.current) return;
    known.current = orderId;
    if (orderId) openPlacedOrder(navigation, orderId);
  }, [orderId, navigation]);
}

export const WithProductDetailsBase = withLogic(function useProductDetails({
  navigation,
  productId,
}: Props) {
  const i18n = useTranslator();
  const dispatch = useAppDispatch();
  const product = useAppSelector((state) => selectors.getProduct(state, productId));
  const rewards = useAppSelector(selectors.getRewards);
  const currencyName = useAppSelector(selectors.externalRewardName);
  const heldToken = useAppSelector(selectors.getRedemptionToken);
  const isPlacingOrder = useAppSelector(selectors.isPlacingOrder);
  const isLoadingProduct = useAppSelector((state) =>
    core.isLoading(state, GET_REWARDS_PRODUCT.NAME),
  );
  const hasLoaded = useFirstLoaded(isLoadingProduct);
  const load = () => void dispatch(actions.getRewardsProduct(productId));
  const loadFirst = useEffectEvent(load);
  useEffect(() => void loadFirst(), []);
  useNewOrders(navigation);

  const order = (token: string) => {
    tracker.logEvent('rewards', { event: 'submit', id: productId });
    void dispatch(actions.redeemProduct({ token, productId, quantity: 1 }));
  };
  const openOrderStep = (token: string) => {
    if (!product) return;
    if (product.requireAddress) {
      const title = i18n.t('shippingAddress');
      navigation.push(ROUTES.orderShippingAddress(), { title, productId, token });
      return;
    }
    const params: InfoModalParams = {
      renderText: () => <OrderHeader product={product} externalRewardName={currencyName} />,
      isButtonVisible: false,
      buttons: [
        { text: i18n.t('placeOrder'), onPress: () => order(token), isBoldText: true },
        { text: i18n.t('button_cancel') },
      ],
    };
    navigateFrom(navigation, ROUTES.infoModal(), { ...params });
  };
  const { isGettingToken, signOn } = useOrderSignOn({
    context: SSO_REWARDS.authentication,
    onToken: openOrderStep,
    onFailure: () => dispatch(actions.clearTemporaryRewardRedemptionTokenError()),
  });

  const price = Number(product?.pointsRequired) || 0;
  const numRedeemable = Number(rewards.numRedeemable) || 0;
  const { learnUrl } = rewards;
  return {
    product,
    hasFailed: !product && hasLoaded && !isLoadingProduct,
    load,
    /** An order, or what one needs, is on its way. */
    isLoading: isGettingToken || isPlacingOrder,
    isEnoughPoints: numRedeemable >= price,
    needPointsText: i18n.t('needPointsToRedeem', {
      points: subtract(price, numRedeemable),
      rewardName: currencyName,
    }),
    filledPercentage: price ? (numRedeemable * 100) / price : 100,
    rewardText: product ? getPriceText(product, currencyName) : '',
    continueText: i18n.t('continue'),
    learnText: learnUrl ? i18n.t('learnEarnMore') : '',
    onLearn: () => navigation.push(ROUTES.rewardsLearn(), { url: learnUrl }),
    description: htmlDecode(product?.description ?? ''),
    disclaimer: htmlDecode(product?.disclaimer ?? ''),
    descriptionLabels: { terms: i18n.t('terms'), disclaimer: i18n.t('disclaimer') },
    redeem() {
      if (!rewards.reauthRequiredToRedeem) {
        tracker.logEvent('rewards', { event: 'redeem', id: productId });
        openOrderStep(heldToken);
        return;
      }
      tracker.logEvent('rewards', { event: 'reauth' });
      dispatch(actions.clearTemporaryRewardRedemptionTokenError());
      dispatch(actions.saveProductId(productId));
      signOn();
    },
  };
});
