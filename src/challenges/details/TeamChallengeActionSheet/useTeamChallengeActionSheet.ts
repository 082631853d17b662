import { useEffect } from 'react';

import { useTranslator } from '@/core/hooks/useTranslator';
import { withLogic } from '@/core/logic';
import { navigateFrom, type ScreenProps } from '@/core/navigationRef';
import { ROUTES } from '@/core/routes';
import { useAppDispatch, useAppSelector } from '@/core/state';
import { actions, selectors, type Id } from '@/challenges/model';

export const WithTeamChallengeActionSheetBase = withLogic(function useTeamChallengeActionSheet({
  challengeId,
  navigation,
}: ScreenProps & { challengeId: Id }) {
  const i18n = useTranslator();
  const dispatch = useAppDispatch();
  useEffect(() => void dispatch(actions.getChallenge(challengeId)), [dispatch, challengeId]);
  return {
    i18n,
    challenge: useAppSelector((state) => selectors.getChallenge(state, challengeId)),
    findTeam: () =>
      navigation.push(ROUTES.joinTeam(), {
        challengeId,
        isModal: false,
        isFeaturedChallenge: true,
      }),
    createTeam: () =>
      navigateFrom(navigation, ROUTES.teamEdit(), { challengeId, redirectAfterUpdate: true }),
  };
});
