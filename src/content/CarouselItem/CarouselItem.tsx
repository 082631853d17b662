/*
 * Shows a content item as a pressable slide in one of two layouts. `WithCarouselItemBase` derives
 * the picture, video data, labels and press handler from the item, and the view passes them to
 * `TouchableItem`. `isLibraryPage` picks between details with tags, bookmark and bonus, and a
 * large white title with an earn line. `memo` skips a render while the incoming props are
 * shallowly equal, so parents gain from passing stable styles and callbacks.
 */
import { memo } from 'react';
import { StyleSheet, View } from 'react-native';

import type { ViewProps } from '@/core/logic';
import { baseColors, exploreImageHeight, exploreImageWidth, spacing } from '@/theme';
import { ExploreItemMeta, ExploreItemTitle, FeaturedTag, Text, TouchableItem } from '@/ui';

import { BonusMark, Bookmark, PlayButton, VideoBadge } from '../marks';

import { WithCarouselItemBase } from './useCarouselItem';

/**
 * Holds the caller's props and the values derived by the logic, so both detail layouts can be
 * given the slide's props unchanged.
 */
type Props = ViewProps<typeof WithCarouselItemBase>;

/**
 * The tags' wrapper is drawn even without tags: its `flex: 1` takes up the free width and keeps
 * the bookmark at the right edge. Testing the first tag avoids an icon with no text after it.
 */
const Details = ({ item, detailsContainer }: Props) => (
  <View style={[styles.details, detailsContainer]}>
    <View style={styles.line}>
      <View style={styles.tags}>
        {item.tagsArr?.[0] ? (
          <ExploreItemMeta iconName="tags" textArray={item.tagsArr} isCarouselItem />
        ) : null}
      </View>
      <Bookmark item={item} />
    </View>
    <ExploreItemTitle text={item.title} color={baseColors.black} />
    <BonusMark item={item} />
  </View>
);

/**
 * With `pointerEvents="none"` a touch on the text goes through to what lies beneath, which matters
 * when `detailsContainer` places it over the picture.
 */
const LargeDetails = ({ item, detailsContainer, earnLabelText }: Props) => (
  <View pointerEvents="none" style={detailsContainer}>
    <ExploreItemTitle text={item.title} color={baseColors.white} style={styles.largeTitle} />
    {earnLabelText ? (
      <Text size="smRegular" color={baseColors.white} style={styles.earn}>
        {earnLabelText}
      </Text>
    ) : null}
  </View>
);

/** A library item as a slide. */
export const CarouselItem = memo(
  WithCarouselItemBase(function CarouselItem(props) {
    const { image, isVideo, isLibraryPage, videoDuration } = props;
    // The default size applies only where the caller leaves a dimension undefined.
    const { imageWidth = exploreImageWidth, imageHeight = exploreImageHeight } = props;
    return (
      <TouchableItem
        navigation={props.navigation}
        image={image ? { uri: image } : undefined}
        imageWidth={imageWidth}
        imageHeight={imageHeight}
        hasShadow={false}
        isLibraryPage={isLibraryPage}
        isGradientFadedImage={props.isGradientFadedImage}
        topChallengeGradient={props.topChallengeGradient}
        imageStyle={props.imageStyle}
        imageContainerStyle={[styles.picture, props.imageContainerStyle]}
        innerContainerStyle={props.innerContainerStyle}
        featuredTag={
          props.isFeatured && (
            <FeaturedTag
              showTag
              text={props.featuredText}
              containerStyle={!isLibraryPage && styles.tag}
            />
          )
        }
        onImageContent={
          isVideo &&
          !props.isDisabledVideoControlContent && (
            <View style={styles.play}>
              <PlayButton />
              <VideoBadge duration={videoDuration} />
            </View>
          )
        }
        accessibilityTag={`content/${props.item.id}`}
        onPressSingle={props.onPressSingle}
      >
        {isLibraryPage ? <LargeDetails {...props} /> : <Details {...props} />}
      </TouchableItem>
    );
  }),
);

/**
 * The tag and the play overlay are positioned absolutely, so they lie on the picture without
 * changing its size. Title and earn line share the width of 290 and so wrap at the same edge.
 */
const styles = StyleSheet.create({
  picture: { backgroundColor: baseColors.grey80 },
  tag: { position: 'absolute', top: spacing.s1, left: spacing.s1, zIndex: 1 },
  play: { ...StyleSheet.absoluteFill, alignItems: 'center', justifyContent: 'center' },
  details: { gap: spacing.s0, paddingTop: spacing.s1, paddingRight: spacing.s3 },
  line: { flexDirection: 'row', alignItems: 'flex-start', gap: spacing.s1 },
  tags: { flex: 1 },
  largeTitle: { width: 290, fontSize: 22, lineHeight: 28 },
  earn: { width: 290, marginTop: spacing.s0, opacity: 0.75 },
});
