/*
 * Prepares what a content slide shows and does when pressed. Picture, video flag, duration and
 * featured state are computed from the item by the content services, and the texts come from the
 * translator and the custom points unit. The view receives them beside the caller's own props.
 */
import type { DimensionValue } from 'react-native';

import { useTranslator } from '@/core/hooks/useTranslator';
import { withLogic } from '@/core/logic';
import type { AppNavigation } from '@/core/navigationRef';
import { ROUTES } from '@/core/routes';
import { getCustomPointsUnit } from '@/core/selectors';
import { useAppSelector } from '@/core/state';
import type { TouchableItemProps } from '@/ui/TouchableItem';

import { getBonusLabel, hasReward } from '../marks/reward';
import { getImage, isFeatured, isVideoItem, secondsIntoTime } from '../services';
import type { ContentItem, Id } from '../types';

type Styles = Pick<
  TouchableItemProps,
  | 'imageStyle'
  | 'imageContainerStyle'
  | 'innerContainerStyle'
  | 'isGradientFadedImage'
  | 'topChallengeGradient'
>;

export interface CarouselItemProps extends Styles {
  item: ContentItem;
  navigation: AppNavigation;
  /** Called before the item opens. */
  callback?: (id: Id) => void;
  /**
   * Left out, both dimensions fall back to the theme's explore size in the view.
   */
  imageWidth?: DimensionValue;
  imageHeight?: DimensionValue;
  /** Large, with the title over the picture. */
  isLibraryPage?: boolean;
  /** Leaves the play button and the length out. */
  isDisabledVideoControlContent?: boolean;
  detailsContainer?: TouchableItemProps['innerContainerStyle'];
}

export const WithCarouselItemBase = withLogic(function useCarouselItem(props: CarouselItemProps) {
  const { item, navigation, callback } = props;
  const i18n = useTranslator();
  const unit = useAppSelector(getCustomPointsUnit) ?? '';
  const isVideo = isVideoItem(item);
  // The verb follows the kind of item, watching for a video and reading for the rest. It is used
  // only when the item has a reward; otherwise `earnLabelText` is undefined and the line is not
  // drawn.
  const earn = i18n.t(isVideo ? 'watchToEarn' : 'readToEarn');
  return {
    image: getImage(item),
    isVideo,
    videoDuration: secondsIntoTime(item.reading_time),
    isFeatured: isFeatured(item),
    featuredText: i18n.t('promoted').toUpperCase(),
    earnLabelText: hasReward(item) ? `${earn} ${getBonusLabel(item, unit)}` : undefined,
    // The callback runs to its end before navigation starts, so an error thrown in it would keep
    // the item from opening.
    onPressSingle() {
      callback?.(item.id);
      navigation.navigate(ROUTES.contentDetails(), { id: item.id });
    },
  };
});
