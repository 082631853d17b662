import { t } from '@/i18n';

import type { Challenge } from '../types';

import { isCompetition, isGoalType, isPersonal, type Given } from './kinds';
import { isAfterDeadline, isMember } from './states';

export interface MenuOption {
  title: string;
  onPress: () => void;
}

/** What the member may do with a challenge that has not ended. */
export function getChallengeOptions<Option extends object>(
  onInvite: () => void,
  onChangeCover: () => void,
  isExtendedRole: boolean,
  role: string | undefined,
  challenge: Given<Challenge>,
  leaveOption: Option,
  deleteOption: Option,
): (MenuOption | Option)[] {
  if (!challenge?.challengeType || !role || isAfterDeadline(challenge)) return [];
  const { isSolo, isCreator, isRecommended, adminChallengeId } = challenge;
  const isOwner = isExtendedRole || Boolean(isCreator);
  const isShared = isCompetition(challenge) || (isGoalType(challenge) && !isPersonal(challenge));
  const canChangeCover = isExtendedRole || (!isPersonal(challenge) && Boolean(isCreator));
  const canDelete = isShared ? isOwner : isExtendedRole || isMember(challenge);
  const options: [boolean, MenuOption | Option][] = [
    [
      isSolo === 0 && isMember(challenge),
      { title: t('inviteOthersToChallenge'), onPress: onInvite },
    ],
    [
      canChangeCover && !isRecommended && !adminChallengeId,
      { title: t('changeCover'), onPress: onChangeCover },
    ],
    [isShared && isMember(challenge), leaveOption],
    [canDelete, deleteOption],
  ];
  return options.filter(([isOffered]) => isOffered).map(([, option]) => option);
}
