/*
 * Shows a cover picture, or a prompt where there is none, with a button that opens the chooser of
 * ImageUploadGeneral. The logic hook derives the texts and flags, and the view reads them from its
 * props beside the owner's own. The picture is not kept here: a choice goes out through
 * fileChanged, and the area changes only when the owner passes a new picture back in.
 */
import { Image as Bitmap, type ImageSource } from 'expo-image';
import { useRef } from 'react';
import { StyleSheet, View } from 'react-native';

import { withLogic } from '@/core/logic';
import type { AppNavigation } from '@/core/navigationRef';
import { useTranslator } from '@/core/hooks/useTranslator';
import { baseColors, detailsImageSize, layoutStyle, spacing } from '@/theme';

import { Button } from './Button';
import { Icon } from './Icon';
import {
  ImageUploadGeneral,
  type ImageUploadGeneralProps,
  type ImageUploadHandle,
} from './ImageUploadGeneral';
import { Text } from './Text';

export interface ImageUploaderProps extends Pick<
  ImageUploadGeneralProps,
  'fileChanged' | 'picture' | 'hasDeleteOption' | 'isDeletedPictureEmpty'
> {
  /**
   * Becomes part of a translation key, "team" giving core.entities.team, so a further kind needs a
   * text of its own there.
   */
  entityType: 'challenge' | 'competition' | 'goal' | 'team' | 'community' | 'event';
  navigation: AppNavigation;
  suggestedImages?: (ImageSource | number)[];
  /** Given, the button speaks of a change, as it does beside a picture. */
  label?: string;
  isEditing?: boolean;
  isAdminCreated?: boolean;
}

/**
 * Only the presence of label counts, as its words are not shown. With a label or a picture the
 * button reads changeCover; with neither, or with both empty, uploadCover.
 */
export const WithImageUploaderBase = withLogic(function useImageUploader(
  props: ImageUploaderProps,
) {
  const { entityType, label, picture, suggestedImages, isAdminCreated, isEditing } = props;
  const i18n = useTranslator();
  // The entity's name is translated first and then set into the prompt's sentence. The button is
  // hidden only when both isAdminCreated and isEditing hold, so it still shows while such an
  // entity is being created.
  return {
    text: i18n.t('core.uploadPhotoText', { entityType: i18n.t(`core.entities.${entityType}`) }),
    buttonLabel: i18n.t(label || picture ? 'changeCover' : 'uploadCover'),
    hasSuggested: Boolean(suggestedImages?.length),
    // What an administrator has set up keeps its picture.
    isHiddenImagePickerButton: Boolean(isAdminCreated && isEditing),
  };
});

const SUGGESTED_TITLE = 'Suggested Photos';

/** The cover picture of what is being created or edited, with the button that changes it. */
export const ImageUploader = WithImageUploaderBase(function ImageUploader(props) {
  const { fileChanged, navigation, picture, hasDeleteOption, isDeletedPictureEmpty } = props;
  const { text, buttonLabel, hasSuggested, isHiddenImagePickerButton, suggestedImages } = props;
  // Empty until the chooser's effect has run after mounting, and emptied again when it goes, hence
  // the optional call on press. A ref is enough because nothing drawn depends on the handle.
  const chooser = useRef<ImageUploadHandle>(null);
  return (
    <ImageUploadGeneral
      {...{ fileChanged, navigation, picture, hasDeleteOption, isDeletedPictureEmpty }}
      onRef={(handle) => {
        chooser.current = handle;
      }}
    >
      <View style={[styles.area, { backgroundColor: baseColors.grey85 }]}>
        {picture ? <Bitmap source={{ uri: picture }} style={styles.picture} /> : null}
        <View style={styles.layer}>
          <View
            aria-hidden={Boolean(picture)}
            style={picture ? layoutStyle.opacityNone : layoutStyle.flexColumnCenter}
          >
            <Icon name="camera" type="light" size={spacing.s8} color={baseColors.black} />
            <Text style={styles.prompt}>{text}</Text>
          </View>
          {!isHiddenImagePickerButton && (
            <Button
              isMedium
              label={buttonLabel}
              onPress={() => chooser.current?.showPicker()}
              testID="imageUploader:id/button"
            />
          )}
        </View>
      </View>
      {hasSuggested && (
        <View>
          <Text size="mdBold" style={styles.title}>
            {SUGGESTED_TITLE}
          </Text>
          <View style={styles.suggestions}>
            {suggestedImages?.map((source, index) => (
              <Bitmap key={index} source={source} style={styles.suggestion} />
            ))}
          </View>
        </View>
      )}
    </ImageUploadGeneral>
  );
});

/**
 * The layer lies over the picture because it is absolute and comes later in the tree. Suggestions
 * are squares a third of the width wide, so a fourth one starts a new row.
 */
const styles = StyleSheet.create({
  area: { width: '100%', height: detailsImageSize },
  picture: { width: '100%', height: '100%' },
  layer: { ...StyleSheet.absoluteFill, alignItems: 'center', justifyContent: 'center' },
  prompt: { margin: spacing.s3, textAlign: 'center' },
  title: { padding: spacing.s3 },
  suggestions: { flexDirection: 'row', flexWrap: 'wrap' },
  suggestion: { width: '33.33%', aspectRatio: 1 },
});
