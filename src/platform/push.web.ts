import { launchParameters } from './launchParameters.web';
import type { PushPayload, PushHandlers } from './push';

// "?push={…}" starts the preview as if a tapped notification with that payload had opened it.
const launching = launchParameters.get('push');

let handlers: PushHandlers | undefined;

export const push = {
  listen(given: PushHandlers): void {
    handlers = given;
  },
  async createChannel(_id: string, _name: string): Promise<void> {},
  async register(): Promise<void> {
    handlers?.onToken('preview-push-token');
  },
  async unregister(): Promise<void> {},
  getInitial: (): PushPayload | null => (launching ? (JSON.parse(launching) as PushPayload) : null),
  async setBadge(_count: number): Promise<void> {},
};
