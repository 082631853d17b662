import type { ComponentProps } from 'react';
import type { DimensionValue, ImageStyle, StyleProp } from 'react-native';

import { withLogic } from '@/core/logic';
import type { Id } from '@/challenges/model';
import type { Image } from '@/ui';

type PictureProps = ComponentProps<typeof Image>;

export interface ChallengeImageProps {
  image?: PictureProps['source'];
  /** Of the picture and of the box around it: rounded corners, a height. */
  imageStyle?: StyleProp<ImageStyle>;
  imageHeight?: DimensionValue;
  imageWidth?: DimensionValue;
  resizeMode?: PictureProps['contentFit'];
  // Where the picture stands; these change nothing in it.
  challengeId?: Id;
  itemDetails?: object;
  isCarouselItem?: boolean;
}

export const WithChallengeImage = withLogic(function useChallengeImage({
  imageHeight = '100%',
  imageWidth = '100%',
  resizeMode = 'cover',
}: ChallengeImageProps) {
  return { imageSize: { height: imageHeight, width: imageWidth }, resizeMode };
});
