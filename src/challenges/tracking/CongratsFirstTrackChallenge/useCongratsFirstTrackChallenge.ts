/*
 * Supplies the two pages of congratulations with their texts, the formatted points, the current
 * page and the actions of the buttons. Moving on only changes local state, while finishing closes
 * the screen and then marks the first tracking as seen for the current user.
 */
import { useState } from 'react';

import { selectors as core } from '@/core';
import { withLogic } from '@/core/logic';
import type { ScreenProps } from '@/core/navigationRef';
import { useAppDispatch, useAppSelector } from '@/core/state';
import { useTranslator } from '@/core/hooks/useTranslator';
import { formatPoints } from '@/core/utils/pointsHelper';
import { actions, type NumberOrText } from '@/challenges/model';
import { useCloseOnce } from '@/ui/useCloseOnce';

interface Props extends ScreenProps {
  pointsEarned?: NumberOrText;
}

export const WithCongratsFirstTrackChallengeBase = withLogic(
  function useCongratsFirstTrackChallenge({ navigation, pointsEarned }: Props) {
    const i18n = useTranslator();
    const dispatch = useAppDispatch();
    const userId = useAppSelector(core.getCurrentUserId);
    const pointsUnit = useAppSelector(core.getCustomPointsUnit) ?? '';
    const [screenIndex, setScreenIndex] = useState(0);
    const close = useCloseOnce(navigation);
    return {
      screenIndex,
      pointsEarned: formatPoints(pointsEarned, pointsUnit),
      labels: {
        titleFist: i18n.t('congrats_tracking_first'),
        subtitleFirst: i18n.t('keep_tracking'),
        youEarnedText: i18n.t('you_earned'),
        nextButtonLabel: i18n.t('next'),
        titleSecond: i18n.t('understanding_tracking'),
        cannotTrackText: i18n.t('cannot_track_this_day'),
        nothingTrackedText: i18n.t('nothing_tracked_this_day'),
        trackedSomethingText: i18n.t('tracked_something_this_day'),
        reachedGoalText: i18n.t('reached_goal_this_day'),
        closeButtonLabel: i18n.t('got_it'),
      },
      // Sets the page outright instead of adding one, so pressing twice cannot run past the second
      // page.
      next: () => setScreenIndex(1),
      /** Whoever leaves in another way has not read it to its end, and will see it again. */
      gotIt: () => {
        // Closing comes first and its result gates the rest, so a press that closes nothing
        // records nothing. Without a user id the screen still closes, but no status is stored.
        if (close() && userId !== null) {
          dispatch(actions.setFirstChallengeTrackedStatus(userId));
        }
      },
    };
  },
);
