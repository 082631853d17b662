import { useEffect, useLayoutEffect } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';

import { useEffectEvent } from '@/core/hooks/useEffectEvent';
import { baseColors, commonPadding, spacing } from '@/theme';
import { CirclesSpinner } from '@/ui';
import { renderCustomButton, renderTextButton } from '@/ui/navigationHeader';

import type { ShippingAddress } from '../../types';
import { OrderAddressItem } from '../OrderAddressItem';
import { getOrderBar } from '../orderBar';
import { OrderHeader } from '../OrderHeader';

import { WithOrderRedemptionConfirmationBase } from './useOrderRedemptionConfirmation';

/** The last look at an order that is shipped. */
export const OrderRedemptionConfirmation = WithOrderRedemptionConfirmationBase(
  function OrderRedemptionConfirmation(props) {
    const { navigation, title = '', orderText, address } = props;
    const order = useEffectEvent(props.order);
    useLayoutEffect(() => navigation.setOptions({ ...getOrderBar(), title }), [navigation, title]);
    useEffect(() => {
      const { white } = baseColors;
      const close = () => navigation.goBack();
      renderCustomButton(navigation, 'times', false, spacing.s5, close, white);
      renderTextButton(navigation, orderText, true, white, () => order());
    }, [navigation, orderText]);
    return (
      <View style={styles.screen}>
        <ScrollView
          showsVerticalScrollIndicator={false}
          style={{ backgroundColor: baseColors.white }}
          contentContainerStyle={styles.page}
        >
          <OrderHeader product={props.product} externalRewardName={props.externalRewardName} />
          {address && (
            <OrderAddressItem address={address as ShippingAddress} onEdit={props.goBack} />
          )}
        </ScrollView>
        <CirclesSpinner isVisible={props.isLoading} />
      </View>
    );
  },
);

const styles = StyleSheet.create({
  screen: { flex: 1 },
  page: { gap: spacing.s3, paddingHorizontal: commonPadding, paddingBottom: spacing.s5 },
});
