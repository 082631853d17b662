import { t } from '@/i18n';

import { ARROWS } from '../constants';
import type { TourData } from '../types';

import { createSlots } from './slots';

const { REFS, fill } = createSlots('addedFriend');

/** Says, at the first friend in the list, how friends are removed. */
export const FriendsAndFamilyTour = {
  REFS,
  fill,
  data: (): TourData => ({
    steps: [
      {
        title: t('friendsAndFamily.managingTour.title'),
        text: t('friendsAndFamily.managingTour.body'),
        target: REFS.addedFriend,
        arrow: ARROWS.DOWN,
        hasSubtitle: false,
        hasCloseButton: false,
        hasGotItButton: true,
      },
    ],
  }),
};
