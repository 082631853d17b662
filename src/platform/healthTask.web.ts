export interface HealthBackgroundTaskOptions {
  token: string;
  url: string;
  vendorId: number | string;
  vendorName: string;
  deviceId: string;
}

// A sign like those in a phone's status bar: the preview would upload health data now.
const sign = document.createElement('div');
sign.textContent = '♥';
sign.title = 'Health data is uploaded in the background';
sign.setAttribute('role', 'img');
sign.setAttribute('aria-label', sign.title);
sign.style.cssText =
  'position:fixed;top:1px;right:4px;z-index:9998;color:#d64545;font:10px/12px system-ui;pointer-events:none';

/** No browser runs anything for a closed page: the preview shows whether a phone would. */
export const healthTask = {
  define(_run: (options: HealthBackgroundTaskOptions) => Promise<boolean>): void {},
  initTavlinBackgroundTask: async (_options: HealthBackgroundTaskOptions): Promise<void> =>
    void document.body.append(sign),
  clearTavlinBackgroundTask: async (): Promise<void> => sign.remove(),
};
