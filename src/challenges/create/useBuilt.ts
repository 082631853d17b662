import { useState } from 'react';

import { useAppSelector } from '@/core/state';
import { selectors, type NewChallenge } from '@/challenges/model';

/**
 * The challenge being built, as the earlier steps have left it to this one. The wizard empties the record
 * while its steps are still on their way out, and they go on showing what they have.
 */
export function useBuilt(): NewChallenge {
  const [built] = useState(useAppSelector(selectors.getNewChallenge));
  return built;
}
