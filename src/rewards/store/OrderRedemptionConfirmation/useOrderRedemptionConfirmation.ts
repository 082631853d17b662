import { useRef, useState } from 'react';

import { ALERT_TIMEOUT_LONG } from '@/core/constants';
import { useSubmit } from '@/core/hooks/useSubmit';
import { useTranslator } from '@/core/hooks/useTranslator';
import { withLogic } from '@/core/logic';
import type { ScreenProps } from '@/core/navigationRef';
import { addToast, TOAST_TYPES } from '@/core/requests';
import { useAppDispatch, useAppSelector } from '@/core/state';
import { tracker } from '@/core/tracker';
import { useTimers } from '@/core/utils/timers';

import * as actions from '../../actions';
import { REDEEM_STATES, SSO_REWARDS } from '../../constants';
import * as selectors from '../../selectors';
import type { Id, RewardOrder } from '../../types';
import { openPlacedOrder } from '../openPlacedOrder';
import { toSentAddress, type FormAddress } from '../OrderShippingAddress/address';
import { useOrderSignOn } from '../useOrderSignOn';

interface Props extends Pick<ScreenProps, 'navigation'> {
  title?: string;
  productId: Id;
  address?: FormAddress;
  /** Of the sign-on before the order. */
  token?: string;
}

/** The toast that tells why comes first. */
const SIGN_ON_DELAY = 1800;

export const WithOrderRedemptionConfirmationBase = withLogic(
  function useOrderRedemptionConfirmation(props: Props) {
    const { navigation, productId, address } = props;
    const i18n = useTranslator();
    const dispatch = useAppDispatch();
    const { reauthRequiredToRedeem } = useAppSelector(selectors.getRewards);
    const isExpired = useAppSelector(selectors.isRedemptionTokenExpired);
    const isPlacingOrder = useAppSelector(selectors.isPlacingOrder);
    const [currentStep, setStep] = useState<keyof typeof REDEEM_STATES>(REDEEM_STATES.submitOrder);
    const [orderToken, setOrderToken] = useState(props.token ?? '');

    const timers = useTimers();
    const signOnTimer = useRef(0);

    const tryAgain = (isSessionOver: boolean) => {
      setStep(REDEEM_STATES.submitOrder);
      if (isSessionOver) dispatch(addToast(TOAST_TYPES.DANGER, 'redemptionSessionExpired'));
    };
    const { isSending, send } = useSubmit<RewardOrder>(
      ({ id: orderId }) => {
        setStep(REDEEM_STATES.orderConfirmation);
        // The product's screen below opens the order as well, and closes this one with that.
        timers.setTimeout(() => openPlacedOrder(navigation, orderId), ALERT_TIMEOUT_LONG);
      },
      {
        onFailure() {
          dispatch(actions.clearRedeemProductError());
          // After a second sign-on there is no third one.
          const isSecond = currentStep === REDEEM_STATES.autoSubmit;
          if (isSecond || !isExpired || !reauthRequiredToRedeem) {
            // Of any other failure the member has been told.
            tryAgain(isSecond && isExpired);
            return;
          }
          setStep(REDEEM_STATES.sso);
          signOnTimer.current = timers.setTimeout(signOn, SIGN_ON_DELAY);
        },
      },
    );
    const submit = (step: keyof typeof REDEEM_STATES, token: string) => {
      if (isPlacingOrder) return;
      timers.clearTimeout(signOnTimer.current);
      send(() => {
        tracker.logEvent('rewards', { event: 'submit', id: productId });
        setStep(step);
        const sentAddress = address && toSentAddress(address);
        return dispatch(
          actions.redeemProduct({ token, address: sentAddress, productId, quantity: 1 }),
        );
      });
    };
    const { isGettingToken, signOn } = useOrderSignOn({
      context: SSO_REWARDS.reauthentication,
      isAwaited: () => currentStep === REDEEM_STATES.sso,
      onToken(token) {
        setOrderToken(token);
        submit(REDEEM_STATES.autoSubmit, token);
      },
      onFailure() {
        dispatch(actions.clearTemporaryRewardRedemptionTokenError());
        tryAgain(true);
      },
    });

    return {
      product: useAppSelector((state) => selectors.getProduct(state, productId)),
      externalRewardName: useAppSelector(selectors.externalRewardName),
      isLoading: isSending || isGettingToken || isPlacingOrder,
      orderText: i18n.t('order'),
      order: () => submit(REDEEM_STATES.submitting, orderToken),
      goBack: () => navigation.goBack(),
    };
  },
);
