import { useFocusEffect } from '@react-navigation/native';
import { useCallback, useState } from 'react';

/** Draws nothing; runs the action it was first given whenever its screen comes into focus. */
export function OnAppear({ action }: { action: () => void }) {
  const [first] = useState(() => action);
  useFocusEffect(useCallback(() => first(), [first]));
  return null;
}
