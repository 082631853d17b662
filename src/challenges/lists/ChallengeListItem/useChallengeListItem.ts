/*
 * Prepares what a challenge row shows beyond the record itself: an icon, a date line and the
 * handler that opens the details. It keeps no state of its own.
 */
import type { StyleProp, ViewStyle } from 'react-native';

import { withLogic } from '@/core/logic';
import { navigateFrom, type AppNavigation } from '@/core/navigationRef';
import { ROUTES } from '@/core/routes';
import { useToday } from '@/core/hooks/useToday';
import { useTranslator } from '@/core/hooks/useTranslator';
import { services, type Challenge } from '@/challenges/model';

export interface ChallengeListItemProps {
  challenge: Challenge;
  navigation: AppNavigation;
  /**
   * Left out, it counts as true; the component sets that default, and this hook does not read it.
   */
  showParticipants?: boolean;
  /** Of the texts. */
  innerCardStyle?: StyleProp<ViewStyle>;
  /** Of the whole row. */
  innerContainerStyle?: StyleProp<ViewStyle>;
}

export const WithChallengeListItemBase = withLogic(function useChallengeListItem({
  challenge,
  navigation,
}: ChallengeListItemProps) {
  // The date line counts days and is written in the member's language.
  useToday();
  useTranslator();
  const { challengeId } = challenge;
  return {
    challengeIconName: challenge.isEnded ? 'flag-checkered' : 'calendar-alt',
    challengeDateText: services.helper.challengeDateText(challenge),
    // The route carries the id and the modal flag, not the record.
    openDetails: () =>
      navigateFrom(navigation, ROUTES.challengeDetails(), { challengeId, isModal: true }),
  };
});
