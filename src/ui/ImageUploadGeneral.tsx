import { useEffect, type ReactNode } from 'react';

import { UPLOAD_IMAGE_QUALITY, UPLOAD_IMAGE_SIZE } from '@/core/constants';
import { withLogic } from '@/core/logic';
import type { AppNavigation } from '@/core/navigationRef';
import { useTranslator } from '@/core/hooks/useTranslator';
import { useLatest } from '@/core/hooks/useLatest';

import { ActionSheet, type ActionSheetOption } from './ActionSheet';
import { ImagePicker } from './imagePicker';

export interface ImageUploadHandle {
  /** Offers the camera, the photo library and, where there is a picture, its deletion. */
  showPicker(): void;
}

export interface ImageUploadGeneralProps {
  /** Gets a new picture as base64 text and as an address to show; a deletion gives neither. */
  fileChanged: (base64?: string, address?: string) => void;
  children?: ReactNode;
  /** Gets the chooser as it is first shown, and nothing as it goes. */
  onRef?: (chooser: ImageUploadHandle | null) => void;
  navigation?: AppNavigation;
  picture?: string;
  hasDeleteOption?: boolean;
  /** Reports a deletion as an empty text. */
  isDeletedPictureEmpty?: boolean;
}

type OpenImagePicker = (isCamera?: boolean) => void;

export const WithImageUploadGeneralBase = withLogic(function useImageUploadGeneral(
  props: ImageUploadGeneralProps,
) {
  const { picture = '', hasDeleteOption = true, isDeletedPictureEmpty, fileChanged } = props;
  const i18n = useTranslator();
  return {
    getOptions(openImagePicker: OpenImagePicker): ActionSheetOption[] {
      const options = [
        { title: i18n.t('takePhoto'), onPress: () => openImagePicker(true) },
        { title: i18n.t('choosePhoto'), onPress: () => openImagePicker() },
      ];
      if (!picture || !hasDeleteOption) return options;
      const onPress = () => fileChanged(isDeletedPictureEmpty ? '' : undefined, undefined);
      return [...options, { title: i18n.t('deletePhoto'), onPress }];
    },
  };
});

const DELETE_INDEX = 2;

/** Lets the member take, choose or delete a picture; what shows it and asks for it is its owner's. */
export const ImageUploadGeneral = WithImageUploadGeneralBase(function ImageUploadGeneral(props) {
  const latest = useLatest(props);

  useEffect(() => {
    const openImagePicker: OpenImagePicker = (isCamera = false) =>
      ImagePicker.open(
        isCamera,
        ({ type, base64 }) => {
          if (!base64) return;
          const address = `data:${type || 'image/jpeg'};base64,${base64}`;
          latest.current.fileChanged(base64, address);
        },
        {
          maxHeight: UPLOAD_IMAGE_SIZE,
          maxWidth: UPLOAD_IMAGE_SIZE,
          quality: UPLOAD_IMAGE_QUALITY,
        },
        latest.current.navigation,
      );
    const showPicker = () => {
      const options = latest.current.getOptions(openImagePicker);
      const destructive = options[DELETE_INDEX] && DELETE_INDEX;
      ActionSheet.open(options, destructive, null, latest.current.navigation);
    };
    const { onRef } = latest.current;
    onRef?.({ showPicker });
    return () => onRef?.(null);
  }, [latest]);

  return props.children;
});
