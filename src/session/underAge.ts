import { Alert } from '@/core/alert';
import { t } from '@/i18n';

const ALERT_DELAY = 1000;

/** Tells that the partner's service is for adults, once the form has come to rest. */
export function openAgeAlert(onPress?: () => void): void {
  setTimeout(
    () => Alert.alert?.('', t('mytrelwick.underAge.error'), [{ text: t('ok'), onPress }]),
    ALERT_DELAY,
  );
}
