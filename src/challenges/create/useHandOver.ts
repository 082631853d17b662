import { useEffect } from 'react';

import { useEffectEvent } from '@/core/hooks/useEffectEvent';
import type { AppNavigation } from '@/core/navigationRef';
import { useAppDispatch } from '@/core/state';
import { actions, type NewChallenge } from '@/challenges/model';

/**
 * Leaves what a step holds to the challenge being built as the member steps back, so that they find it again
 * on their way forward.
 */
export function useHandOver(navigation: AppNavigation, entries: NewChallenge): void {
  const dispatch = useAppDispatch();
  const handOver = useEffectEvent(() => dispatch(actions.updateNewChallenge(entries)));
  useEffect(() => navigation.addListener('beforeRemove', () => void handOver()), [navigation]);
}
