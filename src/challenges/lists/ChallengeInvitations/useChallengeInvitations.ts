import { useMemo } from 'react';

import { useTranslator } from '@/core/hooks/useTranslator';
import { withLogic } from '@/core/logic';
import type { AppNavigation } from '@/core/navigationRef';
import { useAppSelector } from '@/core/state';
import { selectors } from '@/challenges/model';

import type { InvitationEntry } from './useChallengeInvitationItem';

/** One entry for each colleague who has invited the member, also to the same challenge. */
export const WithChallengeInvitationsBase = withLogic(function useChallengeInvitations(_: {
  navigation: AppNavigation;
}) {
  const i18n = useTranslator();
  const challenges = useAppSelector(selectors.getActiveInvites);
  const invitationsArray = useMemo(
    () =>
      challenges.flatMap((challenge): InvitationEntry[] =>
        (challenge.invitation?.invitedBy ?? []).map((invitation) => ({ invitation, challenge })),
      ),
    [challenges],
  );
  return { title: i18n.t('invites'), invitationsArray };
});
