import { useCallback, useEffect, useMemo, useRef } from 'react';

import { useTranslator } from '@/core/hooks/useTranslator';
import { withLogic } from '@/core/logic';
import type { AppNavigation } from '@/core/navigationRef';
import { useAppSelector } from '@/core/state';
import { selectors } from '@/challenges/model';

import type { InvitationEntry } from './useChallengeInvitationItem';

/** How soon a second tap may follow the one that has answered an invitation. */
const REST = 400;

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

  // The next card slides under the finger as soon as one has gone.
  const { length } = invitationsArray;
  const last = useRef({ length, time: 0 });
  useEffect(() => {
    last.current = { length, time: length < last.current.length ? Date.now() : 0 };
  }, [length]);
  const isMeant = useCallback(() => Date.now() - last.current.time > REST, []);

  return { title: i18n.t('invites'), invitationsArray, isMeant };
});
