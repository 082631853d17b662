import { withLogic } from '@/core/logic';
import type { AppNavigation } from '@/core/navigationRef';
import { ROUTES } from '@/core/routes';

import type { EarnPartner } from '../../types';
import { STATUS_ICONS } from '../statusIcons';

/** Lines of the text under the name. */
export const NUMBER_OF_LINES = 3;
export const CARD_IMAGE_SIZE = 80;

export interface EarnPartnersItemProps {
  partner: EarnPartner;
  navigation: AppNavigation;
  /** A compact card in place of a row. */
  isCard?: boolean;
  /** Leaves out the row's chevron. */
  isIconHidden?: boolean;
}

export const WithEarnPartnersItemBase = withLogic(function useEarnPartnersItem({
  partner,
  navigation,
}: EarnPartnersItemProps) {
  const statusImageProps = STATUS_ICONS.get(partner.status ?? '');
  return {
    item: partner,
    statusImageProps,
    isStatusIconHidden: !statusImageProps,
    openDetails: () =>
      navigation.push(ROUTES.earnPartnersDetails(), { partnerId: partner.earnPartnerId }),
  };
});
