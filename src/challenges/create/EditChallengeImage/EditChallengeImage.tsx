import { useEffect } from 'react';
import { StyleSheet, View } from 'react-native';

import { baseColors } from '@/theme';
import { BlockingLoading, ImageUploader, renderCloseModalImage } from '@/ui';

import { useNextButton } from '../headerButtons';

import { EditChallengeImageBase } from './useEditChallengeImage';

/** Gives a goal or challenge another picture. */
export const EditChallengeImage = EditChallengeImageBase(function EditChallengeImage(props) {
  const { i18n, navigation } = props;
  useNextButton(navigation, i18n.t('submit'), props.submit);
  useEffect(() => renderCloseModalImage(navigation), [navigation]);
  return (
    <View style={[styles.screen, { backgroundColor: baseColors.white }]}>
      <ImageUploader
        entityType={props.entityType}
        picture={props.pictureFull}
        fileChanged={props.fileChanged}
        hasDeleteOption={false}
        navigation={navigation}
      />
      <BlockingLoading isLoading={props.isUpdating} />
    </View>
  );
});

const styles = StyleSheet.create({ screen: { flex: 1 } });
