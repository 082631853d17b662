import { Linking } from 'react-native';

const listeners = new Set<(url: string) => void>();
/** Came before there was a screen to take it. */
let early: string | undefined;

/** Hands the app a link, whichever way it came. */
export function deliver(url: string): void {
  if (!listeners.size) early = url;
  listeners.forEach((listener) => listener(url));
}

/** Links between the app and the system it runs on. */
export const systemLinks = {
  /** Android keeps from the app which others take mail and calls, and opens them all the same. */
  canOpen: async (url: string): Promise<boolean> =>
    /^(mailto|tel):/i.test(url) || Linking.canOpenURL(url),
  open: async (url: string): Promise<void> => {
    await Linking.openURL(url);
  },
  openSettings: (): Promise<void> => Linking.openSettings(),
  /**
   * Takes the system's links from now on. iOS may have started the app without the member, and then delivers the
   * link that they open it by while there is no screen yet, and only once.
   */
  listen: (): void => void Linking.addEventListener('url', ({ url }) => deliver(url)),
  /** The link that opened the app. */
  getInitial: async (): Promise<string | null> => early ?? Linking.getInitialURL(),
  /** Calls back with every later link; returns the way to stop. */
  onLink: (listener: (url: string) => void): (() => void) => {
    listeners.add(listener);
    return () => listeners.delete(listener);
  },
};
