import { closeScreen } from '@/core/closeScreen';
import { navigateFrom, type ScreenProps } from '@/core/navigationRef';
import { ROUTES } from '@/core/routes';
import { useBackKey } from '@/core/hooks/useBackKey';

import type { Id } from './types';

export interface FromProfile {
  /** Whose profile the screen was opened from. */
  userId?: Id;
  areProfileEvents?: boolean;
}

/** The way back from a screen, which may have been opened from a member's profile. */
export function useWayBack(
  { navigation, route }: Pick<ScreenProps, 'navigation' | 'route'>,
  { userId, areProfileEvents = false }: FromProfile,
): () => void {
  const back = () => {
    if (!areProfileEvents) {
      navigation.goBack();
      return;
    }
    // The profile comes first, so that nothing else is seen between the two.
    navigateFrom(navigation, ROUTES.userProfile(), { id: userId });
    closeScreen({ navigation, route });
  };
  useBackKey(navigation, () => {
    if (areProfileEvents) back();
    return areProfileEvents;
  });
  return back;
}
