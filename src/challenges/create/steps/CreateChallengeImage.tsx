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
import { usePicture } from '../usePicture';

export const CreateChallengeImageBase = withLogic(function useCreateChallengeImage({
  onPress,
}: StepProps) {
  const isGoal = useBuilt().solo === 1;
  const { chosen, fileChanged } = usePicture();
  return {
    i18n: useTranslator(),
    entityType: isGoal ? ENTITIES.goal : ENTITIES.challenge,
    pictureFull: chosen.pictureFull ?? undefined,
    fileChanged,
    next: () => onPress({ id: constants.CREATE_CHALLENGE_ITEM_IDS.image, data: chosen }),
  };
});

/** A picture, for whoever wants one. */
export const CreateChallengeImage = CreateChallengeImageBase(function CreateChallengeImage(props) {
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
