import { t } from '@/i18n';

import { formatQuantity } from './quantity';

/** A decimal quantity of hours or minutes as a duration: 1.5 hours give "1 hr 30 min". */
export function getTimeString(quantity: number | string, unit: string): string {
  const [whole = '', fraction = ''] = String(quantity).split('.');
  const count = Number(whole);
  const rest = Math.floor((Number(fraction) * 60) / 10 ** fraction.length);
  if (unit === t('hoursShort')) {
    const minutes = `${rest} min`;
    return count ? `${count} ${t(count > 1 ? 'hoursShort' : 'hourShort')} ${minutes}` : minutes;
  }
  if (unit === 'min') {
    const seconds = `${rest} ${t('secondsShort')}`;
    return count ? `${count} min ${seconds}` : seconds;
  }
  return `${formatQuantity(quantity)} ${unit}`;
}
