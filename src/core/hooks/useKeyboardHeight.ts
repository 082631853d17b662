import { useEffect, useState } from 'react';
import { Keyboard } from 'react-native';

import { Platform } from '@/platform/os';

// iOS tells in time to move along with the keyboard, Android when it has moved.
const EVENTS = {
  ios: ['keyboardWillShow', 'keyboardWillHide'],
  android: ['keyboardDidShow', 'keyboardDidHide'],
} as const;

/** How much of the window the keyboard covers; always nothing on the other system. */
export function useKeyboardHeight(os: keyof typeof EVENTS): number {
  const [height, setHeight] = useState(0);
  useEffect(() => {
    if (Platform.OS !== os) return;
    const [shown, hidden] = EVENTS[os];
    const subscriptions = [
      Keyboard.addListener(shown, (event) => setHeight(event.endCoordinates.height)),
      Keyboard.addListener(hidden, () => setHeight(0)),
    ];
    return () => subscriptions.forEach((subscription) => subscription.remove());
  }, [os]);
  return height;
}
