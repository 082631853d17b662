import { useIsFocused } from '@react-navigation/native';
import { useEffect, useRef, useState } from 'react';

import type { AppNavigation } from '@/core/navigationRef';
import { useAppSelector } from '@/core/state';
import { constants, selectors as tours, services } from '@/tours';

const { FRIENDS_AND_FAMILY_TOUR } = constants.TOURS;

/** Shows how a friend is removed, as soon as there is one to point at and nothing else is going on. */
export function useFriendsTour(navigation: AppNavigation, isQuiet: boolean) {
  const isFinishedFriendsAndFamilyTour = useAppSelector((state) =>
    tours.isFinishedTour(state, FRIENDS_AND_FAMILY_TOUR),
  );
  const [isShownFriendsAndFamilyTour, setShown] = useState(false);
  const isFirst = useRef(true);
  // The invitations may arrive while another screen or tab covers the friend to point at.
  const isFocused = useIsFocused();
  const isAbleToShowTour =
    isFocused && isQuiet && !isFinishedFriendsAndFamilyTour && !isShownFriendsAndFamilyTour;
  useEffect(() => {
    // What is held from an earlier visit is about to be loaded again.
    const isDue = isAbleToShowTour && !isFirst.current;
    isFirst.current = false;
    if (!isDue) return;
    setShown(true);
    services.TourService.showTour(FRIENDS_AND_FAMILY_TOUR, navigation);
  }, [isAbleToShowTour, navigation]);
  return { isTourOpen: !isFinishedFriendsAndFamilyTour };
}
