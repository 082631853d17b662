import { launchParameters } from './launchParameters.web';
import { previewDialog } from './previewDialog.web';

// A phone hands links on the app's own schemes back to the app. Here an address on such a scheme is
// given to the listeners, and pages that the app opened (a sign-in, a mailed link) post theirs.
const OWN_SCHEMES = ['tavlinlabs:', 'tavlinfernwise:', 'quarnwellbeing:'];

const listeners = new Set<(url: string) => void>();
const isOwn = (url: string) => OWN_SCHEMES.some((scheme) => url.startsWith(scheme));
const deliver = (url: string) => listeners.forEach((listener) => listener(url));

window.addEventListener('message', (event: MessageEvent<{ appLink?: unknown } | null>) => {
  const link = event.data?.appLink;
  if (typeof link === 'string') deliver(link);
});

/** "?link=…" starts the app as if it had been opened by that link. */
const initial = launchParameters.get('link');

export const systemLinks = {
  canOpen: async (url: string): Promise<boolean> => isOwn(url) || /^(https?|mailto|tel):/.test(url),
  open: async (url: string): Promise<void> => {
    if (isOwn(url)) setTimeout(() => deliver(url), 0);
    else window.open(url, '_blank');
  },
  async openSettings(): Promise<void> {
    const isAllowed = await previewDialog('The phone opens its settings here.', [
      { label: 'Allow camera and photos', value: true },
      { label: 'Close', value: false },
    ]);
    if (!isAllowed) return;
    sessionStorage.setItem('preview.permission.camera', 'granted');
    sessionStorage.setItem('preview.permission.library', 'granted');
  },
  listen: (): void => {},
  getInitial: async (): Promise<string | null> => initial,
  onLink: (listener: (url: string) => void): (() => void) => {
    listeners.add(listener);
    return () => listeners.delete(listener);
  },
};
