import { WARNING_POINTS_NUMBER } from '@/core/constants';
import type { NumberOrText } from '@/challenges/model';

import { readQuantity } from '@/core/utils/quantity';

/** Whether a quantity is worth so many points that the member has to confirm it. */
export const isOverTracked = (quantity: NumberOrText, unitPoints?: NumberOrText): boolean =>
  readQuantity(String(quantity)) * Number(unitPoints) >= WARNING_POINTS_NUMBER;

interface DayRow {
  checked: boolean;
  value: string;
}

export const shouldShowWarning = (row: DayRow, unitPoints?: NumberOrText): boolean =>
  row.checked && isOverTracked(row.value, unitPoints);
