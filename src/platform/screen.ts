import * as ScreenOrientation from 'expo-screen-orientation';
import * as SplashScreen from 'expo-splash-screen';

/** The window and what the phone covers of it, as the first screen finds them. */
export { initialWindowMetrics } from 'react-native-safe-area-context';

/** Keeps the splash screen until `hideSplash`, or a white one would follow it. */
export const holdSplash = (): void => void SplashScreen.preventAutoHideAsync().catch(() => {});
export const hideSplash = (): void => SplashScreen.hide();

export const lockToPortrait = (): void =>
  void ScreenOrientation.lockAsync(ScreenOrientation.OrientationLock.PORTRAIT_UP).catch(() => {});

/** Lets the screen follow the phone into landscape, as the video player wants it. */
export const followDevice = (): void =>
  void ScreenOrientation.lockAsync(ScreenOrientation.OrientationLock.DEFAULT).catch(() => {});
