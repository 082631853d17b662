import { Linking } from 'react-native';

const listeners = new Set<(url: string) => void>();

/** Hands the app a link that came another way than through the system. */
export const deliver = (url: string): void => listeners.forEach((listener) => listener(url));

/** Links between the app and the system it runs on. */
export const systemLinks = {
  /** Android keeps from the app which others take mail and calls, and opens them all the same. */
  canOpen: async (url: string): Promise<boolean> =>
    /^(mailto|tel):/i.test(url) || Linking.canOpenURL(url),
  open: async (url: string): Promise<void> => {
    await Linking.openURL(url);
  },
  openSettings: (): Promise<void> => Linking.openSettings(),
  getInitial: (): Promise<string | null> => Linking.getInitialURL(),
  /** Calls back with every link that the system delivers; returns the way to stop. */
  onLink: (listener: (url: string) => void): (() => void) => {
    const subscription = Linking.addEventListener('url', ({ url }) => listener(url));
    listeners.add(listener);
    return () => {
      subscription.remove();
      listeners.delete(listener);
    };
  },
};
