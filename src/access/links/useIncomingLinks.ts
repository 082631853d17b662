import { useEffect } from 'react';

import { appWokeUp, resetStackToProperRoute } from '@/core/links';
import type { AppNavigation } from '@/core/navigationRef';
import { useAppDispatch } from '@/core/state';
import { systemLinks } from '@/platform/links';

import { getLinkContext } from './linkActions';

// The system names the launching link as long as the app runs, and it must not open once more after a
// later sign-in.
let isLaunchLinkTaken = false;

async function takeLaunchLink(): Promise<string | null> {
  if (isLaunchLinkTaken) return null;
  isLaunchLinkTaken = true;
  return systemLinks.getInitial().catch(() => null);
}

/**
 * Hands the link that launched the app, and every later one, to the link router. The first screen of
 * the signed-out stack and the home tab's duties call it, so that one of them always listens.
 */
export function useIncomingLinks(navigation: AppNavigation): void {
  const dispatch = useAppDispatch();
  useEffect(() => {
    const context = () => [navigation, ...dispatch(getLinkContext())] as const;
    void takeLaunchLink().then((link) => {
      if (link) void resetStackToProperRoute(link, ...context());
    });
    return systemLinks.onLink((url) => void appWokeUp({ url }, ...context()));
  }, [dispatch, navigation]);
}
