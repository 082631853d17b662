import { useState } from 'react';

import type { NewChallenge } from '@/challenges/model';

type Picture = Pick<NewChallenge, 'picture' | 'pictureFull'>;

// Named, so that a picture chosen on an earlier visit of the step doesn't stay.
const NONE: Picture = { picture: undefined, pictureFull: undefined };

/** What the member has chosen since the screen opened; a deletion leaves null. */
export function usePicture() {
  const [chosen, setChosen] = useState(NONE);
  return {
    chosen,
    fileChanged: (picture: string | null = null, pictureFull: string | null = null) =>
      setChosen({ picture, pictureFull }),
  };
}
