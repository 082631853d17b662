import { View } from 'react-native';

import { useKeyboardHeight } from '@/core/hooks/useKeyboardHeight';

/**
 * Room for the keyboard at the foot of a native modal, whose window lies above the app's and reaches from edge to
 * edge on either system.
 */
export function ModalKeyboardSpacer() {
  const height = useKeyboardHeight('ios') + useKeyboardHeight('android');
  return <View style={{ height }} />;
}
