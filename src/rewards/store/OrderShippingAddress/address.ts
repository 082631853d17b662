import type { SelectOption } from '@/ui';

import { SHIPPING_FIELDS } from '../../constants';
import type { ShippingAddress } from '../../types';

/** With the names of the chosen country and region, which stay on the phone. */
export type FormAddress = Record<string, unknown>;

interface Delivery {
  country?: SelectOption;
  regions: SelectOption[];
}

export const EMPTY_ADDRESS: FormAddress = Object.fromEntries(
  Object.values(SHIPPING_FIELDS).map((field) => [field, '']),
);

/** The field that shows what a picker's field holds. */
export const displayFieldOf = (field: string): string =>
  `display${field.charAt(0).toUpperCase()}${field.slice(1)}`;

/** A saved address for the form: a country or a region where the product isn't sent to is left out. */
export function toFormAddress(saved: ShippingAddress, { country, regions }: Delivery): FormAddress {
  const choices: Record<string, SelectOption[]> = {
    [SHIPPING_FIELDS.COUNTRY]: country ? [country] : [],
    [SHIPPING_FIELDS.REGION]: regions,
  };
  const address: FormAddress = {};
  for (const [field, value] of Object.entries(saved)) {
    if (field === SHIPPING_FIELDS.CONTACT_NAME && !value) continue;
    const options = choices[field];
    if (!options) {
      address[field] = value || '';
      continue;
    }
    const option = options.find(({ id }) => id === value);
    address[field] = option?.id ?? '';
    address[displayFieldOf(field)] = option?.label ?? '';
  }
  return address;
}

const SHOWN_ONLY = [SHIPPING_FIELDS.COUNTRY, SHIPPING_FIELDS.REGION].map(displayFieldOf);

/** What is sent of it. */
export const toSentAddress = (address: FormAddress): ShippingAddress =>
  Object.fromEntries(Object.entries(address).filter(([field]) => !SHOWN_ONLY.includes(field)));
