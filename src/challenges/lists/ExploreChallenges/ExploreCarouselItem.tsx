/*
 * Draws one challenge as a carousel card, with the picture above its texts. The caller passes just
 * an id; the hook supplies the record along with the name, instruction, date line, picture and tag
 * made ready for display. The explore tab and the challenges screen both use it, and memo spares a
 * card whose id and navigation are unchanged when its carousel is drawn again.
 */
import { memo } from 'react';
import { StyleSheet, View } from 'react-native';

import { components as cards } from '@/challenges/cards';
import { commonPadding, exploreImageHeight, exploreImageWidth, spacing } from '@/theme';
import {
  ExploreItemDescription,
  ExploreItemMembers,
  ExploreItemMeta,
  ExploreItemTitle,
  TouchableItem,
} from '@/ui';

import { ChallengeImage } from '../ChallengeImage';

import { WithExploreCarouselItemBase } from './useExploreCarouselItem';

/** A challenge to join, as a card. */
export const ExploreCarouselItem = memo(
  WithExploreCarouselItemBase(function ExploreCarouselItem(props) {
    const { challenge, challengeId, navigation } = props;
    // Without a record for the id the card draws nothing. Returning early is allowed here because
    // the hooks have already run in the wrapper.
    if (!challenge) return null;
    // Only the members and their number are read straight from the record; the texts come from the
    // hook.
    return (
      <TouchableItem
        navigation={navigation}
        accessibilityTag="ExploreCarouselItem"
        onPressSingle={props.openDetails}
        hasShadow={false}
        imageWidth={exploreImageWidth}
        imageHeight={exploreImageHeight}
        featuredTag={props.featuredTag}
        isLibraryPage
        imageInnerComponent={
          <ChallengeImage
            challengeId={challengeId}
            image={props.challengeImage}
            imageStyle={styles.image}
            imageHeight={exploreImageHeight}
            isCarouselItem
          />
        }
        mainContainerStyle={styles.card}
      >
        <View style={styles.texts}>
          <ExploreItemMeta iconName="calendar-alt" text={props.challengeDateText} />
          <ExploreItemTitle text={props.challengeName} />
          <ExploreItemDescription text={props.challengeInstruction} />
          <ExploreItemMembers
            members={challenge.participants}
            numParticipants={challenge.numChallengeParticipants}
            isChallenge
          />
          <cards.BonusChallengeMark challengeId={challengeId} containerClassName={styles.bonus} />
        </View>
      </TouchableItem>
    );
  }),
);

/**
 * The card is as wide as its picture, so long texts wrap beneath it. The left margin both indents
 * the first card and separates it from the next.
 */
const styles = StyleSheet.create({
  card: { width: exploreImageWidth, marginLeft: commonPadding },
  image: { borderRadius: spacing.s1 },
  bonus: { marginTop: spacing.s1 },
  texts: { marginTop: spacing.s2 },
});
