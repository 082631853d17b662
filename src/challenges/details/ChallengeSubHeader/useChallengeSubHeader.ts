/*
 * Gathers the texts and flags that the sub header of a challenge shows. The challenge, its type
 * and the name of the points are read from the store by challengeId; getDateInfo and the helpers
 * of the challenge services turn them into finished values. The view therefore only has to lay
 * them out.
 */
import { useToday } from '@/core/hooks/useToday';
import { useTranslator } from '@/core/hooks/useTranslator';
import { selectors as core } from '@/core';
import { withLogic } from '@/core/logic';
import { navigateFrom, type AppNavigation } from '@/core/navigationRef';
import { ROUTES } from '@/core/routes';
import { useAppSelector } from '@/core/state';
import { parsers } from '@/core/utils';
import { selectors, services, type Id } from '@/challenges/model';
import type { FixedHeaderHandle } from '@/ui';

import { getDateInfo } from './dateInfo';

export interface ChallengeSubHeaderProps {
  challengeId: Id;
  navigation: AppNavigation;
  /** Gets the title, which follows the scrolling of the page. */
  setHeaderRef?: (title: FixedHeaderHandle) => void;
  /** Told when the title passes under the navigation bar, and when it comes back. */
  changeNavigationStyle?: (isPassed: boolean) => void;
}

const { getConnectedDeviceName, getTeamSizeIncorrectMessage, isTrackByDevice } = services.helper;

export const WithChallengeSubHeaderBase = withLogic(function useChallengeSubHeader({
  challengeId,
  navigation,
}: ChallengeSubHeaderProps) {
  const i18n = useTranslator();
  // The result is not needed here: getDateInfo takes no date and asks today() itself on each
  // render, so the days left are as fresh as the last render.
  useToday();
  const challenge = useAppSelector((state) => selectors.getChallenge(state, challengeId));
  const goalName = useAppSelector((state) => selectors.getChallengeType(state, challengeId));
  const pointsName = useAppSelector(core.getCustomPointsName) ?? '';
  // The challenge may not be in the store yet. The name then falls back to an empty text and the
  // date info to an object without fields, while the two helpers get undefined.
  return {
    challengeName: parsers.htmlDecode(challenge?.challengeName ?? ''),
    challengeDateInfo: challenge ? getDateInfo(challenge) : {},
    hasDisclaimer: isTrackByDevice(challenge) && !getConnectedDeviceName(challenge),
    disclaimerTitle: i18n.t('app_device_required.disclaimer.title', { goalName }),
    disclaimerSubtitle: i18n.t('connectingDeviceToast.danger.title'),
    teamSizeMessage: getTeamSizeIncorrectMessage(challenge, pointsName),
    openDevices: () => navigateFrom(navigation, ROUTES.appsDevices()),
  };
});
