import type { Ref } from 'react';
import { ScrollView as NativeScrollView, type ScrollViewProps } from 'react-native';

/** A scrolling page whose fields stay above the keyboard, and whose buttons answer while it shows. */
export const ScrollView = (props: ScrollViewProps & { ref?: Ref<NativeScrollView> }) => (
  <NativeScrollView
    keyboardShouldPersistTaps="handled"
    automaticallyAdjustKeyboardInsets
    {...props}
  />
);
