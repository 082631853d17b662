import { closeScreen } from '@/core/closeScreen';
import { ENTITIES, TOAST_TYPES } from '@/core/constants';
import { withLogic } from '@/core/logic';
import type { ScreenProps } from '@/core/navigationRef';
import { addToast } from '@/core/requests';
import { useAppDispatch, useAppSelector } from '@/core/state';
import { useSubmit } from '@/core/hooks/useSubmit';
import { useTranslator } from '@/core/hooks/useTranslator';
import { actions, selectors, type Id } from '@/challenges/model';

import { usePicture } from '../usePicture';

interface EditChallengeImageProps extends ScreenProps {
  challengeId: Id;
}

export const EditChallengeImageBase = withLogic(function useEditChallengeImage({
  navigation,
  route,
  challengeId,
}: EditChallengeImageProps) {
  const dispatch = useAppDispatch();
  const challenge = useAppSelector((state) => selectors.getChallenge(state, challengeId));
  const { chosen, fileChanged } = usePicture();
  const { isSending, send } = useSubmit(() => closeScreen({ navigation, route }), {
    onFailure: () => dispatch(addToast(TOAST_TYPES.DANGER)),
  });
  return {
    i18n: useTranslator(),
    entityType: challenge?.isSolo === 1 ? ENTITIES.goal : ENTITIES.challenge,
    pictureFull: chosen.pictureFull ?? challenge?.challengeImageURL,
    fileChanged,
    isUpdating: isSending,
    submit: () =>
      send(() => dispatch(actions.updateChallenge({ ...challenge, challengeId, ...chosen }))),
  };
});
