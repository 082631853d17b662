/*
 * Wizard step in which a picture is picked for the goal or challenge being built. The record comes
 * from useBuilt, usePicture keeps the current choice in local state, and both ways out carry that
 * same object: next hands it to onPress, while useHandOver stores it when the member steps back.
 */
import { StyleSheet, View } from 'react-native';

import { ENTITIES } from '@/core/constants';
import { withLogic } from '@/core/logic';
import { useTranslator } from '@/core/hooks/useTranslator';
import { constants } from '@/challenges/model';
import { baseColors } from '@/theme';
import { ImageUploader } from '@/ui';

import { useNextButton } from '../headerButtons';
import type { StepProps } from '../nextScreens';
import { useBuilt } from '../useBuilt';
import { useHandOver } from '../useHandOver';
import { usePicture } from '../usePicture';

export const CreateChallengeImageBase = withLogic(function useCreateChallengeImage({
  navigation,
  onPress,
}: StepProps) {
  const built = useBuilt();
  const { chosen, fileChanged } = usePicture(built);
  useHandOver(navigation, chosen);
  return {
    i18n: useTranslator(),
    entityType: built.solo === 1 ? ENTITIES.goal : ENTITIES.challenge,
    pictureFull: chosen.pictureFull ?? undefined,
    fileChanged,
    // A picture isn't required: chosen goes on even while its entries are undefined, or null after
    // a deletion.
    next: () => onPress({ id: constants.CREATE_CHALLENGE_ITEM_IDS.image, data: chosen }),
  };
});

/** A picture, for whoever wants one. */
export const CreateChallengeImage = CreateChallengeImageBase(function CreateChallengeImage(props) {
  // The logic returns neither navigation nor onPress, yet the view can read navigation, since
  // withLogic gives it the step's own props beside the result.
  useNextButton(props.navigation, props.i18n.t('next'), props.next);
  return (
    <View style={[styles.screen, { backgroundColor: baseColors.white }]}>
      <ImageUploader
        entityType={props.entityType}
        picture={props.pictureFull}
        fileChanged={props.fileChanged}
        navigation={props.navigation}
      />
    </View>
  );
});

const styles = StyleSheet.create({ screen: { flex: 1 } });
