import { Linking } from 'react-native';

/** Links between the app and the system it runs on. */
export const systemLinks = {
  canOpen: (url: string): Promise<boolean> => Linking.canOpenURL(url),
  open: async (url: string): Promise<void> => {
    await Linking.openURL(url);
  },
  openSettings: (): Promise<void> => Linking.openSettings(),
  getInitial: (): Promise<string | null> => Linking.getInitialURL(),
  /** Calls back with every link that the system delivers; returns the way to stop. */
  onLink: (listener: (url: string) => void): (() => void) => {
    const subscription = Linking.addEventListener('url', ({ url }) => listener(url));
    return () => subscription.remove();
  },
};
