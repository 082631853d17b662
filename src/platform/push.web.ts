import { launchParameters } from './launchParameters.web';
import { previewDialog } from './previewDialog.web';
import type { PushHandlers, PushNotification, PushPayload } from './push';

// "?push={…}" starts the preview as if a tapped notification with that payload had opened it.
const launching = launchParameters.get('push');

let handlers: PushHandlers | undefined;
let count = 0;

/** What the phone does with a push that arrives while the app is in use. */
async function receive(payload: PushPayload): Promise<void> {
  const push = { id: `preview-${(count += 1)}`, payload };
  if (!handlers?.onReceived(push)) return;
  const isOpened = await previewDialog('The phone shows a notification here.', [
    { label: 'Open', value: true },
    { label: 'Close', value: false },
  ]);
  if (isOpened) handlers.onOpened(push);
}

/** `postMessage({ push: {…} })` delivers one with that payload; with `isOpened` the member has tapped it. */
type Message = { push?: PushPayload; isOpened?: boolean } | null;

window.addEventListener('message', ({ data }: MessageEvent<Message>) => {
  if (!data?.push) return;
  if (data.isOpened) handlers?.onOpened({ id: `preview-${(count += 1)}`, payload: data.push });
  else void receive(data.push);
});

export const push = {
  listen(given: PushHandlers): void {
    handlers = given;
  },
  async createChannel(_id: string, _name: string): Promise<void> {},
  async register(): Promise<void> {
    handlers?.onToken('preview-push-token');
  },
  async unregister(): Promise<void> {},
  getInitial: (): PushNotification | null =>
    launching ? { id: 'preview-launch', payload: JSON.parse(launching) as PushPayload } : null,
  async setBadge(_count: number): Promise<void> {},
};
