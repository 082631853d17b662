import { StyleSheet } from 'react-native';

import { components as challenges } from '@/challenges/lists';
import { ENTITIES } from '@/core/constants';
import { withLogic } from '@/core/logic';
import { getImageProp } from '@/core/utils/images';
import { imageSize } from '@/theme';
import { Image } from '@/ui';

import type { RelatedItem, StreamItem } from '../types';

const WithFeedItemImageBase = withLogic(function useFeedItemImage({
  stream,
}: {
  stream: StreamItem;
}) {
  const details = (stream.relatedItemDetails ?? {}) as RelatedItem;
  const images: Record<string, string | undefined> = {
    [ENTITIES.group]: details.groupImageURL,
    [ENTITIES.challenge]: details.challengeImageURL,
    [ENTITIES.event]: details.eventImageURL,
  };
  return {
    details,
    isChallenge: stream.relationTypeSlug === ENTITIES.challenge,
    challengeId: details.challengeId,
    entityImageSource: getImageProp(images[stream.relationTypeSlug ?? '']) as { uri?: string },
  };
});

/** The picture of what a post is about; a challenge's carries its labels. */
export const FeedItemImage = WithFeedItemImageBase(function FeedItemImage(props) {
  const { isChallenge, challengeId, entityImageSource, details } = props;
  if (!isChallenge) {
    return <Image source={entityImageSource} contentFit="cover" isFadeIn style={styles.picture} />;
  }
  return (
    <challenges.ChallengeImage
      challengeId={challengeId}
      image={entityImageSource}
      itemDetails={details}
      isCarouselItem
      imageHeight={imageSize.lg}
      imageStyle={styles.picture}
      resizeMode="cover"
    />
  );
});

const styles = StyleSheet.create({ picture: { width: '100%', height: imageSize.lg } });
