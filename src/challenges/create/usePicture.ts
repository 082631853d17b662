import { useState } from 'react';

import type { NewChallenge } from '@/challenges/model';

type Picture = Pick<NewChallenge, 'picture' | 'pictureFull'>;

/** What the member has chosen, now or on an earlier visit; a deletion leaves null. */
export function usePicture({ picture, pictureFull }: Picture = {}) {
  const [chosen, setChosen] = useState<Picture>({ picture, pictureFull });
  return {
    chosen,
    fileChanged: (picture: string | null = null, pictureFull: string | null = null) =>
      setChosen({ picture, pictureFull }),
  };
}
