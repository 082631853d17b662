import { StackActions } from '@react-navigation/native';

import { navigationRef } from '@/core/navigationRef';
import { ROUTES } from '@/core/routes';
import type { Id } from '@/challenges/model';

/** Opens a challenge above whatever the member has opened meanwhile, unless it is the challenge itself. */
export function openDetails(challengeId: Id): void {
  if (!navigationRef.isReady()) return;
  const open = navigationRef.getCurrentRoute();
  const name = ROUTES.challengeDetails();
  if (open?.name === name && String(open.params?.challengeId) === String(challengeId)) return;
  navigationRef.dispatch(StackActions.push(name, { isModal: true, challengeId }));
}
