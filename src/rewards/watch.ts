import { getBaseUrl, global } from '@/core/sessionRecord';
import { Platform } from '@/platform/os';
import { sendToWatch } from '@/platform/watch';

/** Gives a paired watch app the session that it reads the member's progress with. */
export function sendAuthTokenAndSubdomainToWatch(): void {
  if (Platform.OS !== 'ios') return;
  const message = { 'tavlin-token': global.token, baseURL: getBaseUrl('') };
  void sendToWatch(message).catch(() => {});
}
