import { global } from '@/app/session';
import { Platform } from '@/platform/os';
import { sendToWatch } from '@/platform/watch';

/** Gives a paired watch app the session that it reads the member's progress with. */
export function sendAuthTokenAndSubdomainToWatch(): void {
  if (Platform.OS !== 'ios') return;
  const { systemEnvironment, systemSubdomain, token } = global;
  const baseURL = systemEnvironment.TAVLIN_BASE_URL.replace(
    '{subdomain}',
    systemSubdomain || 'login',
  );
  void sendToWatch({ 'tavlin-token': token, baseURL }).catch(() => {});
}
