/*
 * Draws one challenge as a full banner with its texts laid over the picture. The hook supplies the
 * date text, the tag and the press handler; the rest is read straight from the challenge. The
 * texts are positioned absolutely at the lower left, in white, over the gradient that
 * TouchableItem is asked for.
 */
import { StyleSheet, View } from 'react-native';

import { components as cards } from '@/challenges/cards';
import { baseColors, commonPadding, spacing } from '@/theme';
import {
  ExploreItemDescription,
  ExploreItemMembers,
  ExploreItemMeta,
  ExploreItemTitle,
  TouchableItem,
} from '@/ui';

import { toPlainText } from '../plainText';

import { WithExploreTopChallengeBase } from './useExploreTopChallenge';

/**
 * Passed as the image height, so the banner asks for the same height whether or not the challenge
 * has a picture.
 */
const HEIGHT = 225;

/** The challenge that the company promotes, as a banner. */
export const ExploreTopChallenge = WithExploreTopChallengeBase(function ExploreTopChallenge(props) {
  // A challenge without an image URL passes false as the image rather than a source with an empty
  // uri; the grey background of the image area is set in both cases.
  const { challenge, navigation } = props;
  const { challengeId, challengeImageURL } = challenge;
  const { white } = baseColors;
  return (
    <TouchableItem
      navigation={navigation}
      accessibilityTag="ExploreTopChallenge"
      onPressSingle={props.openDetails}
      image={challengeImageURL ? { uri: challengeImageURL } : false}
      imageHeight={HEIGHT}
      isGradientFadedImage
      topChallengeGradient
      featuredTag={props.featuredTag}
      isLibraryPage
      mainContainerStyle={styles.banner}
      imageAreaStyle={[styles.picture, { backgroundColor: baseColors.grey20 }]}
    >
      <View style={styles.texts}>
        <ExploreItemMeta iconName="calendar-alt" text={props.challengeDateText} color={white} />
        <ExploreItemTitle text={challenge.challengeName} color={white} />
        <ExploreItemDescription
          text={toPlainText(challenge.challengeInstruction)}
          textStyles={{ color: white }}
        />
        <ExploreItemMembers
          members={challenge.participants}
          numParticipants={challenge.numChallengeParticipants}
          isChallenge
          whiteText
          noTopMargin
        />
        <cards.BonusChallengeMark challengeId={challengeId} hasBottomMargin={false} />
      </View>
    </TouchableItem>
  );
});

/**
 * The texts end a quarter of the width before the right edge: in a container 360 wide, that is 90.
 */
const styles = StyleSheet.create({
  banner: { marginHorizontal: commonPadding, marginVertical: spacing.s3 },
  picture: { marginRight: 0, borderRadius: spacing.s1 },
  texts: {
    position: 'absolute',
    left: spacing.s3,
    right: '25%',
    bottom: spacing.s3,
    gap: spacing.s0,
  },
});
