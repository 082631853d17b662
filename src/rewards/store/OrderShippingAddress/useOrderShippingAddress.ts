import { useEffect, useState } from 'react';

import { selectors as core } from '@/core';
import { useRequestEnd } from '@/core/hooks/useRequestEnd';
import { useTranslator } from '@/core/hooks/useTranslator';
import { withLogic } from '@/core/logic';
import type { ScreenProps } from '@/core/navigationRef';
import { ROUTES } from '@/core/routes';
import { useAppDispatch, useAppSelector } from '@/core/state';
import { selectors as session } from '@/session';
import type { SelectOption } from '@/ui';

import * as actions from '../../actions';
import { SHIPPING_FIELDS } from '../../constants';
import * as selectors from '../../selectors';
import type { Id } from '../../types';

import { displayFieldOf, EMPTY_ADDRESS, toFormAddress, type FormAddress } from './address';

interface Props extends Pick<ScreenProps, 'navigation'> {
  title?: string;
  productId: Id;
  /** Of a sign-on, for the order. */
  token?: string;
}

export interface Field {
  id: string;
  label: string;
  isRequired: boolean;
  /** Of a picker; other fields take text. */
  options?: SelectOption[];
  /** Where the keyboard's return key leads. */
  nextId?: string;
}

export const WithOrderShippingAddressBase = withLogic(function useOrderShippingAddress({
  navigation,
  productId,
  token = '',
}: Props) {
  const i18n = useTranslator();
  const dispatch = useAppDispatch();
  const product = useAppSelector((state) => selectors.getProduct(state, productId));
  const country = useAppSelector((state) => selectors.getProductCountry(state, productId));
  const regions = useAppSelector((state) => selectors.getProductRegions(state, productId));
  const saved = useAppSelector(selectors.getShippingAddress);
  const isLoading = Boolean(useAppSelector(selectors.isLoadingShippingAddress));
  const user = useAppSelector(core.getCurrentUser);
  const sso = useAppSelector(session.getSsoDetails);

  const [address, setAddress] = useState<FormAddress>(() => ({
    ...EMPTY_ADDRESS,
    ...toFormAddress(saved, { country, regions }),
    [SHIPPING_FIELDS.CONTACT_NAME]: [
      sso.firstName || user.firstNameDisplay,
      sso.lastName || user.lastNameDisplay,
    ]
      .filter(Boolean)
      .join(' '),
  }));
  const [errors, setErrors] = useState<Record<string, string>>({});
  useEffect(() => {
    void dispatch(actions.gettingShippingAddress());
  }, [dispatch]);
  useRequestEnd(isLoading, () =>
    setAddress((current) => ({ ...current, ...toFormAddress(saved, { country, regions }) })),
  );

  const { FIRST_NAME, LAST_NAME, ADDRESS1, ADDRESS2, CITY, REGION, COUNTRY, POSTAL_CODE, PHONE } =
    SHIPPING_FIELDS;
  const field = (id: string, label: string, more: Partial<Field> = {}): Field => {
    return { id, label, isRequired: true, ...more };
  };
  const fields: Field[] = [
    field(FIRST_NAME, i18n.t('registration_field_firstName'), { nextId: LAST_NAME }),
    field(LAST_NAME, i18n.t('registration_field_lastName'), { nextId: ADDRESS1 }),
    field(ADDRESS1, i18n.t('streetLine', { num: 1 }), { nextId: ADDRESS2 }),
    field(ADDRESS2, i18n.t('streetLine', { num: 2 }), { nextId: CITY, isRequired: false }),
    field(CITY, i18n.t('cityName')),
    field(REGION, i18n.t('stateProvince'), { options: regions }),
    field(COUNTRY, i18n.t('countryName'), { options: country ? [country] : [] }),
    field(POSTAL_CODE, i18n.t('postcodePostalcodeZip'), { nextId: PHONE }),
    field(PHONE, i18n.t('phoneNumber')),
  ];
  return {
    product,
    externalRewardName: useAppSelector(selectors.externalRewardName),
    hint: i18n.t('enterShippingAddress'),
    nextText: i18n.t('next'),
    isLoading,
    fields,
    address,
    errors,
    updateInputValue: (id: string) => (text: string) =>
      setAddress((current) => ({ ...current, [id]: text })),
    updateSelectValue: (id: string, option: SelectOption) =>
      setAddress((current) => ({
        ...current,
        [id]: option.id,
        [displayFieldOf(id)]: option.label ?? '',
      })),
    onNext() {
      const missing = fields.filter(({ id, isRequired }) => isRequired && !address[id]);
      const text = i18n.t('edit_profile_unspecified_value');
      setErrors(Object.fromEntries(missing.map(({ id }) => [id, text])));
      if (missing.length) {
        dispatch(actions.validateShippingAddress());
        return;
      }
      const title = i18n.t('redemptionConfirmation');
      const params = { title, productId, address, token };
      navigation.push(ROUTES.orderRedemptionConfirmation(), params);
    },
  };
});
