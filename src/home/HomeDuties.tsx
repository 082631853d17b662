import type { ScreenProps } from '@/core/navigationRef';
import { useIncomingLinks } from '@/access';
import { AlertComponent } from '@/ui';

/**
 * What the signed-in app relies on the home tab for. It stands beside the tabs, so that it goes on when the
 * home feed fails or another tab opens first.
 */
export function HomeDuties({ navigation }: Pick<ScreenProps, 'navigation'>) {
  useIncomingLinks(navigation);
  return <AlertComponent />;
}
