import { useTranslator } from '@/core/hooks/useTranslator';
import { withLogic } from '@/core/logic';
import { getUserName } from '@/core/utils/userName';

import type { ShippingAddress } from '../../types';

interface Props {
  address: ShippingAddress;
  onEdit?: () => void;
}

export const WithOrderAddressItemBase = withLogic(function useOrderAddressItem({ address }: Props) {
  const i18n = useTranslator();
  const { address1, address2, city, region, country, postalCode } = address;
  const town = [city, region].filter(Boolean).join(', ');
  return {
    caption: i18n.t('shipToAddress'),
    editText: i18n.t('edit'),
    name: getUserName(address),
    lines: [address1, address2, town, country, postalCode].filter((line) => Boolean(line)),
  };
});
